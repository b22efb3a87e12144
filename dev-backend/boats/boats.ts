import type {Asked} from '@dev-backend/asked';
import {scenePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';

import type {boat, boatAddon} from '@/records/boat';
import type {Sent} from '@/records/shape';

export type TownBoat = {
  id: number;
  slug: string;
  name: Words;
  line: Words;
  motif: string;
  /** For an hour. */
  price: number;
  guests: number;
};

const NAMES = `⛵ Dhow Najma / سنبوك نجمة @ Wooden dhow with cushions under a sail / سنبوك خشبي بوسائد تحت الشراع @ 320 @ 20
🛥️ Blue Heron / البلشون الأزرق @ Motor yacht with two cabins and a bathing platform / يخت بمقصورتين ومنصة للسباحة @ 780 @ 12
🚤 Swift / السنونو @ Fast boat for islands and snorkelling / قارب سريع للجزر والغطس @ 260 @ 8
🎣 Old Captain / القبطان العجوز @ Fishing boat with rods and bait on board / قارب صيد بالقصبات والطعم @ 210 @ 6
🛶 Mangrove Glider / زائر القرم @ Electric boat, silent between the mangroves / قارب كهربائي صامت بين أشجار القرم @ 180 @ 10
🌅 Pearl of the Gulf / لؤلؤة الخليج @ Large yacht with a roof deck for celebrations / يخت كبير بسطح علوي للاحتفالات @ 1250 @ 30`;

const FIRST_ID = 5001;

function readBoat(line: string, index: number): TownBoat {
  const [title = '', words = '', price, guests] = line.split(' @ ');
  const [symbol = '', english = '', arabic = ''] = title.split(/ \/ |(?<=^\S+) /);
  const [text = '', arabicText = ''] = words.split(' / ');
  return {
    id: FIRST_ID + index,
    slug: english.toLowerCase().replaceAll(/\s+/g, '-'),
    name: [english, arabic],
    line: [text, arabicText],
    motif: `${symbol} 🌊`,
    price: Number(price),
    guests: Number(guests),
  };
}

export const BOATS: TownBoat[] = NAMES.split('\n').map(readBoat);

export const findBoat = (slug: unknown) => BOATS.find(one => one.slug === slug);

/** Hours, and their price in percent of as many single ones. */
export const PACKAGES = [
  {id: 1, hours: 2, share: 1, name: ['Two hours', 'ساعتان']},
  {id: 2, hours: 4, share: 0.9, name: ['Half a day', 'نصف يوم']},
  {id: 3, hours: 8, share: 0.8, name: ['The whole day', 'يوم كامل']},
] as const;

/** Of one package. */
export const priceOf = ({price}: TownBoat, {hours, share}: (typeof PACKAGES)[number]) =>
  Math.round(price * hours * share);

export const findPackage = (id: unknown) => PACKAGES.find(one => String(one.id) === String(id));

const PICTURES = 4;
const AMENITIES: [icon: string, words: Words][] = [
  ['check-line', ['Captain on board', 'قبطان على متن القارب']],
  ['restaurant-line', ['Water and ice', 'ماء وثلج']],
  ['check-line', ['Life jackets for all ages', 'سترات نجاة لكل الأعمار']],
  ['volume-up-line', ['Speakers', 'مكبرات صوت']],
];
const FAQ: [title: Words, content: Words][] = [
  [
    ['Where do we meet?', 'أين نلتقي؟'],
    [
      'At pier 4 of the Old Harbour, ten minutes before the start.',
      'عند الرصيف 4 في المرفأ القديم، قبل الانطلاق بعشر دقائق.',
    ],
  ],
  [
    ['What if the sea is rough?', 'ماذا لو كان البحر هائجاً؟'],
    [
      'The captain decides in the morning. You then choose another day or get your money back.',
      'يقرر القبطان في الصباح، وعندها تختار يوماً آخر أو تسترد نقودك.',
    ],
  ],
  [
    ['May we bring our own food?', 'هل يمكننا إحضار طعامنا؟'],
    ['Yes. Please leave charcoal at home.', 'نعم، ويرجى ترك الفحم في المنزل.'],
  ],
];

const factsOf = (asked: Asked, boat: TownBoat) => ({
  id: boat.id,
  slug: boat.slug,
  title: say(boat.name, asked),
  price: priceOf(boat, PACKAGES[0]),
  image: scenePicture(asked, 'square', boat.motif, `boat ${boat.id}`),
});

export function boatOf(asked: Asked, one: TownBoat): Sent<typeof boat> {
  const inArabic = one.guests > 10 ? 'ضيفاً' : 'ضيوف';
  const guests = say([`Up to ${one.guests} guests`, `حتى ${one.guests} ${inArabic}`], asked);
  return {
    ...factsOf(asked, one),
    // Some addresses come inside a record.
    images: Array.from({length: PICTURES}, (_, view) => {
      const url = scenePicture(asked, 'cover', one.motif, `boat ${one.id + view * 17}`);
      return view % 2 ? {url} : url;
    }),
    description: `<p>${say(one.line, asked)}. ${guests}.</p>`,
    amenities: [
      {icon: 'user-line', name: guests},
      ...AMENITIES.map(([icon, words]) => ({icon, name: say(words, asked)})),
    ],
    faq: FAQ.map(([title, content]) => ({
      title: say(title, asked),
      content: say(content, asked),
    })),
    address: say(['Pier 4, Old Harbour', 'الرصيف 4، المرفأ القديم'], asked),
    map_image: scenePicture(asked, 'cover', '🗺️ ⚓', 'pier'),
    other_boats: BOATS.filter(other => other !== one)
      .slice(0, 4)
      .map(other => factsOf(asked, other)),
  };
}

type Addon = Omit<Sent<typeof boatAddon>, 'name'> & {key: string; words: Words; price: number};

/** Ticked, counted in steps, or taken by the hour. */
export const ADDONS: Addon[] = [
  {key: 'grill', words: ['Grill with fresh fish', 'شواء مع سمك طازج'], price: 180},
  {
    key: 'masks',
    words: ['Snorkelling sets', 'أطقم غطس'],
    price: 25,
    per_qty: 1,
    max_quantity: 10,
  },
  {
    key: 'drinks',
    words: ['Box of soft drinks', 'صندوق مشروبات'],
    price: 18,
    per_qty: 2,
    max_quantity: 12,
  },
  {key: 'jetski', words: ['Jet ski', 'دراجة مائية'], price: 220, per_hour: true, max_hour: 3},
  {key: 'guide', words: ['Diving guide', 'مرشد غوص'], price: 150, per_hour: true, max_hour: 2},
];

export const addonsOf = (asked: Pick<Asked, 'language'>): Sent<typeof boatAddon>[] =>
  ADDONS.map(({words, price, per_qty, max_quantity, per_hour, max_hour}) => ({
    name: say(words, asked),
    price,
    per_qty,
    max_quantity,
    per_hour,
    max_hour,
  }));

/** Add-ons travel by their name, whatever its language. */
export const findAddon = (name: unknown) =>
  ADDONS.find(({words}) => words.some(word => word === name));
