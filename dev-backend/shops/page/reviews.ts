import type {Asked} from '@dev-backend/asked';
import {diceOf, inTurn} from '@dev-backend/pictures/dice';
import {menuOf} from '@dev-backend/shops/products';
import type {TownVendor} from '@dev-backend/shops/town';
import {say, type Words} from '@dev-backend/words';

import type {Review} from '@/records/vendorReviews';

type Choice = readonly [Words, ...Words[]];

const NAMES: Choice = [
  ['Noora', 'نورة'],
  ['Khalid', 'خالد'],
  ['Priya', 'بريا'],
  ['Omar', 'عمر'],
  ['Sara', 'سارة'],
  ['Daniel', 'دانيال'],
  ['Maryam', 'مريم'],
  ['Yousef', 'يوسف'],
  ['Layla', 'ليلى'],
  ['Hamad', 'حمد'],
  ['Aisha', 'عائشة'],
];

const PLEASED = {
  emoji: ['😋', '😍', '😄', '😊', '😎'],
  colour: '#D9F4DF',
  comments: [
    [
      'Came ten minutes early, and exactly as ordered.',
      'وصل قبل الموعد بعشر دقائق وكما طلبته تماماً.',
    ],
    [
      'Our third order this month. It has never let us down.',
      'طلبنا الثالث هذا الشهر، ولم يخيّب ظننا مرة.',
    ],
    ['Packed with care and worth the price.', 'تغليف بعناية ويستحق سعره.'],
    ['They read my note and followed it. That is rare!', 'قرؤوا ملاحظتي والتزموا بها، وهذا نادر!'],
    ['Ordered for the whole family and everybody was happy.', 'طلبت للعائلة كلها وأعجب الجميع.'],
    ['Better than in the pictures.', 'أفضل مما يبدو في الصور.'],
    [
      'Very good. I only wish there were more to choose from.',
      'ممتاز، وأتمنى فقط لو كانت الخيارات أكثر.',
    ],
  ],
  chips: [
    ['Great quality', 'جودة عالية'],
    ['Good value', 'سعر مناسب'],
    ['Well packed', 'تغليف جيد'],
    ['On time', 'في الموعد'],
  ],
} as const;

const LET_DOWN = {
  emoji: ['😕', '😐', '😞'],
  colour: '#FDE3E1',
  comments: [
    [
      'One item was missing. Customer care refunded it quickly.',
      'نقص صنف واحد، وأعادت خدمة العملاء ثمنه بسرعة.',
    ],
    ['It took much longer than promised.', 'تأخر كثيراً عن الموعد المحدد.'],
    [
      'Fine, but smaller than I expected for the price.',
      'لا بأس به، لكنه أصغر مما توقعت مقابل السعر.',
    ],
  ],
  chips: [
    ['Late', 'متأخر'],
    ['Pricey', 'سعر مرتفع'],
    ['Poorly packed', 'تغليف سيئ'],
  ],
} as const;

/** Nobody has rated it yet. */
const UNRATED_VENDOR = 1004;
const DAY_MS = 86_400_000;

/** All ratings of a vendor, the latest first. Their average lies near the one on its card. */
export function reviewsOf(vendor: TownVendor, asked: Asked): Review[] {
  const {world} = asked;
  const {between, pick} = diceOf(`reviews ${vendor.id}`);
  const menu = menuOf(world, vendor);
  const count = vendor.id === UNRATED_VENDOR ? 0 : Math.floor(between(45, 140));
  let owed = 0;
  return Array.from({length: count}, (_, index) => {
    // Stars are taken off in lumps, as customers do, until the card's rating comes out.
    owed += 5 - vendor.rating;
    const lump = pick([0, 1, 1, 1, 2, 3, 4]);
    const off = lump <= owed + 1 ? lump : 0;
    owed -= off;
    const mood = off <= 1 ? PLEASED : LET_DOWN;
    const moment = new Date(Date.now() - index * 1.3 * DAY_MS).toISOString();
    const first = Math.floor(between(0, menu.length));
    const chips: readonly Words[] = mood.chips;
    return {
      id: String(vendor.id * 1000 + index),
      first_name: say(inTurn(NAMES, String(vendor.id + index * 4)), asked),
      rating: 5 - off,
      date: index % 4 === 3 ? moment.slice(0, 10) : moment,
      emoji: pick<string>(mood.emoji),
      comment: between(0, 1) < 0.6 ? say(pick<Words>(mood.comments), asked) : undefined,
      chips: chips
        .filter(() => between(0, 1) < 0.35)
        .map(label => ({label: say(label, asked), is_positive: off <= 1, bg_color: mood.colour})),
      items: menu.slice(first, first + pick([1, 2, 3])).map(({name}) => say(name, asked)),
    };
  });
}
