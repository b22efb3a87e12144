import type {BannerShape, Subject} from './address';
import {bannerLook, type Look} from './colours';
import {backdrop} from './grounds';
import {fit, write} from './lettering';
import {line, type Place, type Sheet, slab} from './pen';
import {group, type Scene} from './scenes';

/** For English; in Arabic all that is not centred changes sides. */
type Layout = {
  art: Place;
  /** Start edge (or middle, when centred), middle height and width of the words. */
  words: readonly [x: number, y: number, width: number];
  title: readonly [size: number, lines: number];
  /** Size of the line and of the button's text. */
  small: number;
  centred?: boolean;
  /** Start edge and top of a button that does not stand below the words. */
  button?: readonly [x: number, top: number];
};

export const LAYOUTS: Record<BannerShape | 'advert', Layout> = {
  hero: {art: [590, 375, 350], words: [36, 384, 380], title: [46, 1], small: 25},
  wide: {art: [552, 188, 310], words: [36, 186, 350], title: [52, 2], small: 24},
  slim: {art: [596, 120, 216], words: [32, 120, 430], title: [44, 1], small: 22},
  strip: {art: [676, 60, 116], words: [28, 60, 380], title: [34, 1], small: 20, button: [430, 38]},
  band: {art: [668, 70, 124], words: [32, 70, 560], title: [40, 1], small: 22},
  shelf: {art: [620, 104, 190], words: [36, 92, 470], title: [48, 1], small: 26},
  deals: {art: [640, 84, 150], words: [32, 84, 500], title: [48, 1], small: 26},
  square: {art: [343, 470, 370], words: [343, 165, 590], title: [66, 1], small: 28, centred: true},
  tall: {art: [270, 580, 420], words: [270, 195, 460], title: [62, 2], small: 28, centred: true},
  // A tall phone crops the sides of these two.
  story: {art: [315, 750, 470], words: [315, 300, 470], title: [72, 2], small: 30, centred: true},
  advert: {art: [375, 740, 520], words: [375, 260, 510], title: [80, 2], small: 36, centred: true},
};

/** `way` is 1 from left to right, -1 from right to left, 0 about the middle. */
function button(
  {pen}: Sheet,
  {action, mirrored}: Subject,
  look: Look,
  [x, top, size]: Place,
  way: number,
) {
  const label = fit(pen, action, 'Bold', size, size * 7, 1);
  const width = pen.measureText(action).width + size * 2.4;
  const [middle, y] = [x + (way * width) / 2, top + size * 1.1];
  const onward = mirrored ? -1 : 1;
  slab(pen, look.accent, [middle, top, width, size * 2.2], size * 1.1);
  write(pen, label, look.onAccent, middle - onward * size * 0.35, y - label.height / 2, 'center');
  const tip = middle + onward * (width / 2 - size * 0.75);
  const [tail, half] = [tip - onward * size * 0.26, size * 0.26];
  line(pen, look.onAccent, size / 8, [
    [tail, y - half],
    [tip, y],
    [tail, y + half],
  ]);
}

export const banner =
  (layout: Layout): Scene =>
  (sheet, subject) => {
    const {pen, width} = sheet;
    const {
      art,
      words: [start, middle, room],
      small,
      centred,
    } = layout;
    const look = bannerLook(subject.seed);
    const side = (x: number) => (subject.mirrored ? width - x : x);
    const place: Place = [side(art[0]), art[1], art[2]];
    backdrop(sheet, subject.seed, place);
    group(sheet, subject.motif, place);

    const way = centred ? 0 : subject.mirrored ? -1 : 1;
    const align = (['right', 'center', 'left'] as const)[way + 1] ?? 'center';
    const [size, lines] = layout.title;
    const title = fit(pen, subject.title, 'Black', size, room, lines);
    const below = fit(pen, subject.line, 'Medium', small, room, lines);
    const gap = small * 0.35;
    const buttonRoom = subject.action && !layout.button ? small * 3 : 0;
    const height = title.height + (subject.line ? gap + below.height : 0) + buttonRoom;
    const top = middle - height / 2;
    write(pen, title, look.ink, side(start), top, align);
    write(pen, below, `${look.ink}e0`, side(start), top + title.height + gap, align);
    if (subject.action) {
      const [x, y] = layout.button ?? [start, top + height - small * 2.2];
      button(sheet, subject, look, [side(x), y, small], way);
    }
  };
