type Glyph = {path: string; isSolid?: true};

const RING = 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18z';
const DISC = 'M12 22a10 10 0 1 0 0-20 10 10 0 0 0 0 20z';
const SPEAKER = 'M4 9.5v5h3.5l4.5 4v-13l-4.5 4z';
const CALENDAR = 'M4 6h16v14H4zM4 10.5h16M8.5 3.5v4M15.5 3.5v4';
const NOTE = 'M3 6.5h18v11H3zM12 14.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5z';
const STAR = 'M12 3l2.7 5.9 6.4.7-4.8 4.3 1.4 6.3L12 17l-5.7 3.2 1.4-6.3-4.8-4.3 6.4-.7z';

const line = (path: string): Glyph => ({path});
/** What the path draws twice stays empty. */
const solid = (path: string): Glyph => ({path, isSolid: true});

/**
 * One family on a grid of 24, drawn with a round pen. Names leave out "ri-", "-line" and
 * numbers; a name with "-fill" takes the plain drawing if it has none of its own.
 */
export const GLYPHS: Partial<Record<string, Glyph>> = {
  'arrow-left': line('M19 12H5M11 6l-6 6 6 6'),
  'arrow-right': line('M5 12h14M13 6l6 6-6 6'),
  'arrow-right-up': line('M7 17L17 7M9 7h8v8'),
  'arrow-left-up': line('M17 17L7 7M15 7H7v8'),
  'arrow-left-right': line('M7 4.5L3.5 8 7 11.5M3.5 8h17M17 12.5l3.5 3.5-3.5 3.5M20.5 16h-17'),
  'arrow-left-s': line('M14.5 6l-6 6 6 6'),
  'arrow-right-s': line('M9.5 6l6 6-6 6'),
  'arrow-up-s': line('M6 14.5l6-6 6 6'),
  'arrow-down-s': line('M6 9.5l6 6 6-6'),
  'arrow-drop-down': solid('M7 10h10l-5 5.5z'),
  'play-fill': solid('M8 5l11 7-11 7z'),
  expand: line('M14 4h6v6M10 20H4v-6M20 4l-6 6M4 20l6-6'),
  sparkling: solid(
    'M10 6l2 5.5 5.5 2-5.5 2-2 5.5-2-5.5-5.5-2 5.5-2zM18 2l1 3 3 1-3 1-1 3-1-3-3-1 3-1z',
  ),
  add: line('M12 5v14M5 12h14'),
  subtract: line('M5 12h14'),
  close: line('M6 6l12 12M18 6L6 18'),
  'close-circle-fill': solid(
    `${DISC}M15.5 7.1l1.4 1.4-3.5 3.5 3.5 3.5-1.4 1.4-3.5-3.5-3.5 3.5-1.4-1.4 3.5-3.5-3.5-3.5 1.4-1.4 3.5 3.5z`,
  ),
  check: line('M5 12.5l4.5 4.5L19 7.5'),
  'checkbox-circle': line(`${RING}M8 12.3l2.8 2.8L16 9.7`),
  'checkbox-circle-fill': solid(`${DISC}M10.9 16.4l6.5-6.5-1.4-1.4-5.1 5.1-2.5-2.5L7 12.5z`),
  'radio-button': line(`${RING}M12 14.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5z`),
  adjust: line(
    'M4 8h9M17 8h3M4 16h3M11 16h9M15 10a2 2 0 1 0 0-4 2 2 0 0 0 0 4zM9 18a2 2 0 1 0 0-4 2 2 0 0 0 0 4z',
  ),
  sort: line('M8 19V5M4.5 8.5L8 5l3.5 3.5M16 5v14M12.5 15.5L16 19l3.5-3.5'),
  'view-cards': line('M5 4.5h14v6H5zM5 13.5h14v6H5z'),
  'view-list': line('M4 5h4v4H4zM4 15h4v4H4zM12 7h8M12 17h8'),
  timeline: line('M12 20a7 7 0 1 0 0-14 7 7 0 0 0 0 14zM12 9.5V13l2.5 1.5M9.5 3h5'),
  menu: line('M4 7h16M4 12h16M4 17h16'),
  more: solid(
    'M12 7a1.75 1.75 0 1 0 0-3.5 1.75 1.75 0 0 0 0 3.5zM12 13.75a1.75 1.75 0 1 0 0-3.5 1.75 1.75 0 0 0 0 3.5zM12 20.5a1.75 1.75 0 1 0 0-3.5 1.75 1.75 0 0 0 0 3.5z',
  ),
  search: line('M11 18a7 7 0 1 0 0-14 7 7 0 0 0 0 14zM16 16l4.5 4.5'),
  camera: line('M4 7.5h3.5L9 5h6l1.5 2.5H20v11H4zM12 16a3 3 0 1 0 0-6 3 3 0 0 0 0 6z'),
  mic: line('M9 6a3 3 0 0 1 6 0v5a3 3 0 0 1-6 0zM5.5 11a6.5 6.5 0 0 0 13 0M12 17.5V21'),
  stop: solid(
    'M8.5 6h7A2.5 2.5 0 0 1 18 8.5v7a2.5 2.5 0 0 1-2.5 2.5h-7A2.5 2.5 0 0 1 6 15.5v-7A2.5 2.5 0 0 1 8.5 6z',
  ),
  loader: line(
    'M12 3.5v4M12 16.5v4M3.5 12h4M16.5 12h4M6 6l2.8 2.8M15.2 15.2L18 18M18 6l-2.8 2.8M8.8 15.2L6 18',
  ),
  'arrow-up': line('M12 19V5M6 11l6-6 6 6'),
  magic: line('M4 20L14.5 9.5M17 3.5v3M15.5 5h3M19.5 9v2.4M18.3 10.2h2.4M10 4v2.4M8.8 5.2h2.4'),
  rocket: line(
    'M9 15l-2.5-2.5C8 7.5 12 3.5 20 4c.5 8-3.5 12-8.5 13.5zM15 9v.01M7 12.5H4l3-4.5M11.5 17v3l4.5-3M5 19l2-2',
  ),
  tools: line(
    'M14 6.5a4 4 0 0 1 5.5-2.5L17 6.5 17.5 9l2.5-.5a4 4 0 0 1-5.5 3L7 19a1.8 1.8 0 0 1-2.5-2.5L12.5 9',
  ),
  lightbulb: line('M9 17v-1.5a6 6 0 1 1 6 0V17zM9.5 20.5h5'),
  'thumb-up': line(
    'M4 10.5h3.5V20H4zM7.5 11L11 3.5a2.3 2.3 0 0 1 2.5 2.8L13 9.5h5.2a1.8 1.8 0 0 1 1.8 2.2l-1.5 6.8a1.9 1.9 0 0 1-1.9 1.5H7.5',
  ),
  'thumb-up-fill': solid(
    'M3.5 10h3v10.5h-3zM8 10.5L10.8 3a2.8 2.8 0 0 1 3.3 3.4L13.6 9h4.700a2.3 2.3 0 0 1 2.3 2.8L19 18.6a2.4 2.4 0 0 1-2.4 1.9H8z',
  ),
  'mic-off': line(
    'M9 9v2a3 3 0 0 0 5 2.2M15 10V6a3 3 0 0 0-5.7-1.3M5.5 11a6.5 6.5 0 0 0 10.5 5.1M18.5 11a6.5 6.5 0 0 1-.7 2.9M12 17.5V21M4 4l16 16',
  ),
  voice: line('M4 10.5v3M8 7v10M12 4v16M16 7.5v9M20 10.5v3'),
  pencil: line('M4 20l1-4.2L15.8 5A2.26 2.26 0 0 1 19 8.2L8.2 19zM13.8 7l3.2 3.2'),
  'delete-bin': line('M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5'),
  'file-copy': line('M8 8h12v13H8zM16 8V3H4v13h4'),
  restart: line('M19.5 13a7.5 7.5 0 1 1-2-6.3L20 9M20 4v5h-5'),
  'share-box': line('M12 5H5v14h14v-7M20 4l-9 9M15 4h5v5'),
  'send-plane': line('M4 4l17 8-17 8 2.5-8zM6.5 12H12'),
  heart: line(
    'M12 20.5C7 17 3.5 13.5 3.5 9.3A4.6 4.6 0 0 1 12 6.8a4.6 4.6 0 0 1 8.5 2.5C20.5 13.5 17 17 12 20.5z',
  ),
  'heart-fill': solid(
    'M12 21.7C6.6 18 2.5 14.3 2.5 9.3A5.6 5.6 0 0 1 12 5.3a5.6 5.6 0 0 1 9.5 4C21.5 14.3 17.4 18 12 21.7z',
  ),
  star: line(STAR),
  'star-fill': solid(STAR),
  information: line(`${RING}M12 11v5M12 8v.01`),
  alert: line('M12 4L2.8 20h18.4zM12 10.5V15M12 17.3v.01'),
  question: line(`${RING}M9.6 9.6a2.4 2.4 0 1 1 3.5 2.1c-.7.4-1.1.9-1.1 1.8M12 16.5v.01`),
  'wifi-off': line(
    'M4 4l16 16M2.5 9.3a14 14 0 0 1 4-2.5M10.5 5.6a14 14 0 0 1 11 3.7M5.8 12.9a9.5 9.5 0 0 1 3.4-2M14.6 10.9a9.5 9.5 0 0 1 3.6 2M9 16.4a5 5 0 0 1 6 0M12 19.8v.01',
  ),
  time: line(`${RING}M12 7v5l3 2`),
  earth: line(`${RING}M3 12h18M12 3c5 5 5 13 0 18-5-5-5-13 0-18z`),
  user: line('M12 11a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM4.5 21a7.5 7.5 0 0 1 15 0'),
  'user-add': line(
    'M10 11a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM3 21a7 7 0 0 1 9.5-6.5M18 14v7M14.5 17.5h7',
  ),
  chat: line('M4 5h16v11.5h-8.5L7 20v-3.5H4zM8 9.2h8M8 12.6h5'),
  phone: line(
    'M5 3.5h3.6l1.8 4.6-2.3 1.7a12.5 12.5 0 0 0 6.1 6.1l1.7-2.3 4.6 1.8V19a1.7 1.7 0 0 1-1.8 1.7A15.8 15.8 0 0 1 3.3 5.3 1.7 1.7 0 0 1 5 3.5z',
  ),
  'customer-service': line(
    'M4 14v-2a8 8 0 0 1 16 0v2M4 13.5h3V19H4zM20 13.5h-3V19h3zM18.5 19c0 1.5-2 2.5-5 2.5',
  ),
  'shopping-bag': line('M5 8h14l1 12.5H4zM8.5 11V7a3.5 3.5 0 0 1 7 0v4'),
  'list-check': line(
    'M3.5 6.5L5 8l2.5-3M3.5 12.5L5 14l2.5-3M3.5 18.5L5 20l2.5-3M11.5 7H20M11.5 13H20M11.5 19H20',
  ),
  gift: line(
    'M4.5 11.5h15v9h-15zM3 7.5h18v4H3zM12 7.5v13M12 7.5s-1-4.5-3.6-4.5a2.2 2.2 0 0 0 0 4.5zM12 7.5S13 3 15.6 3a2.2 2.2 0 0 1 0 4.5z',
  ),
  coupon: line('M3 6h18v3.8a2.3 2.3 0 0 0 0 4.4V18H3v-3.8a2.3 2.3 0 0 0 0-4.4zM14 9.5v5'),
  percent: line(
    'M18 6L6 18M7.5 9.7a2.2 2.2 0 1 0 0-4.4 2.2 2.2 0 0 0 0 4.4zM16.5 18.7a2.2 2.2 0 1 0 0-4.4 2.2 2.2 0 0 0 0 4.4z',
  ),
  'price-tag': line('M4 4h8l8.5 8.5-8 8L4 12zM8.5 8.5v.01'),
  treasure: solid('M7 3.5h10l5 6-10 11.5L2 9.5zM6 8.7v1.6h12V8.7z'),
  'map-pin': line(
    'M12 21.5s-7-6-7-11.5a7 7 0 0 1 14 0c0 5.5-7 11.5-7 11.5zM12 12.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5z',
  ),
  navigation: solid('M12 2.5l8 18.5-8-4-8 4z'),
  restaurant: line('M7 3v18M4 3v5a3 3 0 0 0 6 0V3M17 21v-7h-3V8.5C14 5 15.2 3 17 3z'),
  ticket: line('M4 7h16v3a2 2 0 0 0 0 4v3H4v-3a2 2 0 0 0 0-4zM14 7v2M14 11.5v1M14 15v2'),
  compass: line(`${RING}M15.5 8.5l-2 5-5 2 2-5z`),
  'hotel-bed': line(
    'M3 5v14M3 16h18M21 19v-6a3 3 0 0 0-3-3h-7v6M7 13.2a1.7 1.7 0 1 0 0-3.4 1.7 1.7 0 0 0 0 3.4z',
  ),
  fire: line(
    'M12 3c.5 3.5 6 5.5 6 11.2a6 6 0 0 1-12 0c0-2 .8-3.5 2-4.7.3 1.3 1 2 2 2.3C9.7 8.5 10.4 5.5 12 3z',
  ),
  'volume-up': line(`${SPEAKER}M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a7.7 7.7 0 0 1 0 11`),
  'volume-mute': line(`${SPEAKER}M16 9.5l5 5M21 9.5l-5 5`),
  notification: line('M4.5 16.5L6 14.5v-4a6 6 0 0 1 12 0v4l1.5 2zM10 20a2.2 2.2 0 0 0 4 0'),
  wallet: line(
    'M18 8V5H6.5a2.5 2.5 0 0 0 0 5M4 7.5V17a2.5 2.5 0 0 0 2.5 2.5H20V10H6.5M16 14.8v.01',
  ),
  'file-text': line('M6 3.5h8.5L19 8v12.5H6zM14 3.5v5h5M9 12.5h6.5M9 16.3h6.5'),
  flag: line('M5.5 21V4.5c4.2-2 7.3 2 12.5 0v9c-5.2 2-8.3-2-12.5 0'),
  server: line('M4 4.5h16v6H4zM4 13.5h16v6H4zM7.5 7.5v.01M7.5 16.5v.01'),
  home: line('M4 10.5L12 4l8 6.5V20h-5.5v-5.5h-5V20H4z'),
  store: line(
    'M5 12v8h14v-8M3.5 9.5L5 4h14l1.5 5.5a2.85 2.85 0 0 1-5.7 0 2.85 2.85 0 0 1-5.6 0 2.85 2.85 0 0 1-5.7 0zM9.5 20v-5h5v5',
  ),
  'vip-crown': line('M5 19.5h14M5 16L3.5 7.5l4.7 3L12 5l3.8 5.5 4.7-3L19 16z'),
  mail: line('M3.5 5.5h17v13h-17zM4 6.5l8 6.5 8-6.5'),
  car: line(
    'M5 10.5L6.8 5.5h10.4l1.8 5M3.5 10.5h17V17h-17zM6 17v2.5M18 17v2.5M7 13.8v.01M17 13.8v.01',
  ),
  'e-bike': line(
    'M5.5 19.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5zM18.5 19.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5zM8 17h5.5c1-3 2.8-4 3.6-4.2L15 6h-2.5M3.5 12.5h7L12 17M4.5 9.5h5',
  ),
  cash: line(`${NOTE}M6.5 12v.01M17.5 12v.01`),
  'money-off': line(`${NOTE}M4.5 20.5l15-17`),
  'hand-coin': line(
    'M3 13.5h3V20H3zM6 14.5c2.5-1.5 4-1 5.5 0H14a1.3 1.3 0 0 1 0 2.6h-3M6 19l6 1.5 8.5-4c.5-1.5-1-2-2-1.6l-3.3 1.2M14 10.5a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7z',
  ),
  dashboard: line('M5.6 19a9 9 0 1 1 12.8 0zM12 14l4-5'),
  calendar: line(CALENDAR),
  'event-busy': line(`${CALENDAR}M10 13.2l4 4M14 13.2l-4 4`),
  'event-available': line(`${CALENDAR}M9.3 15.2l2 2 3.7-3.7`),
  'event-repeat': line(`${CALENDAR}M9 15.2h6M13 13.2l2 2-2 2`),
  flight: line(
    'M12 3c1 0 1.5 1.4 1.5 3v4l7 4.5v2l-7-2.2V18l2.3 1.8V21L12 20l-3.8 1v-1.2l2.3-1.8v-3.7l-7 2.2v-2l7-4.5V6c0-1.6.5-3 1.5-3z',
  ),
  'connecting-airports': line('M3 12h5.5M15.5 12H21M12 15.5a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7z'),
  luggage: line('M6.5 7.5h11V19h-11zM9.5 7.5v-4h5v4M10 11v4.5M14 11v4.5M9 19v2M15 19v2'),
  backpack: line('M6 20.5V11a6 6 0 0 1 12 0v9.5zM9.8 5.4V3h4.4v2.4M9 20.5V15h6v5.5M10 11h4'),
  lock: line('M5 10.5h14V20H5zM8 10.5V8a4 4 0 0 1 8 0v2.5M12 14v2.5'),
  'bank-card': line('M3 5.5h18v13H3zM3 10h18M14.5 15H18'),
  route: line(
    'M6 20a2.2 2.2 0 1 0 0-4.4A2.2 2.2 0 0 0 6 20zM18 8.4A2.2 2.2 0 1 0 18 4a2.2 2.2 0 0 0 0 4.4zM8.2 18H16a3 3 0 0 0 0-6H8a3 3 0 0 1 0-6h7.8',
  ),
  'arrow-up-down': line('M8 19V5M4.5 8.5L8 5l3.5 3.5M16 5v14M12.5 15.5L16 19l3.5-3.5'),
  attachment: line(
    'M19 11.5l-7 7a4.6 4.6 0 0 1-6.5-6.5l7.5-7.5a3 3 0 0 1 4.3 4.3l-7.3 7.3a1.4 1.4 0 0 1-2-2l6.5-6.5',
  ),
  'check-double': line('M2 12.5l4.5 4.5L16 7.5M12 16l1 1 9.5-9.5'),
  'arrow-up-circle-fill': solid(`${DISC}M12 6.5l-5 5 1.4 1.4 2.6-2.6v7.2h2v-7.2l2.6 2.6 1.4-1.4z`),
  vidicon: line('M3 6.5h12.5v11H3zM15.5 10.5L21 7.5v9l-5.5-3'),
  gallery: line('M4 5h16v14H4zM4 16l5-5 4 4 2.5-2.5L20 17M15.5 9h.01'),
  download: line('M12 4v11M8 11.5l4 4 4-4M5 12v8h14v-8'),
  upload: line('M12 15V4M8 7.5L12 3.5l4 4M5 12v8h14v-8'),
  microsoft: solid('M4 4h7v7H4zM13 4h7v7h-7zM4 13h7v7H4zM13 13h7v7h-7z'),
};

/** What other icon sets call the same drawing. */
const ALIASES: Partial<Record<string, string>> = {
  'arrow-back': 'arrow-left',
  'arrow-forward': 'arrow-right',
  'chevron-down': 'arrow-down-s',
  'chevron-left': 'arrow-left-s',
  'chevron-right': 'arrow-right-s',
  edit: 'pencil',
  'information-outline': 'information',
  'keyboard-backspace': 'arrow-left',
  message: 'chat',
  minus: 'subtract',
  paid: 'cash',
  plus: 'add',
  schedule: 'time',
  'swap-vert': 'arrow-up-down',
  'trash-can-outline': 'delete-bin',
};

export function glyphNamed(name: string): Glyph | undefined {
  const plain = name
    .replace(/^ri-/, '')
    .replace(/-line$/, '')
    .replace(/-\d+(?=-|$)/, '');
  return GLYPHS[ALIASES[plain] ?? plain] ?? GLYPHS[plain.replace(/-fill$/, '')];
}
