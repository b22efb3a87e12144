// What a customer's sentence asks of the town's shops.

import type {Scene} from '@dev-backend/listing/scene';
import {menuOf, type TownProduct} from '@dev-backend/shops/products';
import {type TownVendor, vendorsIn} from '@dev-backend/shops/town';
import type {World} from '@dev-backend/world';

import {searchable} from '@/utils/searchable';

/** What a wish is wrapped in. */
const FILLERS = new Set(
  searchable(`i i'm i'd im am we want need like would could can you have eat drink order buy find search show get
    give bring add me us for some any a an the please near nearby by here around town something craving looking of
    from at in with and to my is are there where what which menu one two three four five
    أضف أريد أبي أبغى أبغي أرغب أبحث ابحث عن أرني أعطني اطلب أطلب أود نريد هات لي لنا من فضلك لو سمحت قريب قريبة قريبا قرب بالقرب
    مني هنا في على مع بعض شيء قائمة واحد واحدة اثنين اثنان ثلاثة أربعة خمسة أين
    ما ال`).split(/\s+/),
);

/** For whom, when, how dear. Few wares are called that, so that it counts only while something fits it. */
const CIRCUMSTANCES = new Set(
  searchable(`wife husband mother father mom mum dad friend friends kids people guests today tomorrow tonight now
    morning evening night lunch dinner meal snack cheap cheapest best good tasty quick
    رخيص رخيصة أرخص أفضل أحسن لذيذ لذيذة سريع سريعة اليوم غدا للغد الليلة الآن غداء للغداء عشاء للعشاء وجبة
    لزوجتي لزوجي لأمي لأبي لصديقي لصديقتي لأطفالي لأشخاص لضيوف`).split(/\s+/),
);

const plain = (text: string) =>
  ` ${searchable(text)
    .split(/[\s,.;:!?،؟؛]+/)
    .join(' ')} `;

export const wordsOf = (text: string) =>
  plain(text)
    .split(' ')
    .filter(word => word.length > 1 && !FILLERS.has(word) && !/^\d+$/.test(word));

/** The search that finds anything, with what it finds: "burgers" is a burger, too. */
export function firstFound<Found>(words: string[], find: (text: string) => Found[]) {
  const spellings = [words, words.filter(word => !CIRCUMSTANCES.has(word))].flatMap(said => [
    said,
    said.map(word => word.replace(/(?<=..)e?s$/, '')),
  ]);
  for (const text of new Set(spellings.map(spelling => spelling.join(' ')))) {
    const found = text ? find(text) : [];
    if (found.length > 0) {
      return {text, found};
    }
  }
  return undefined;
}

/** The shop that a sentence names, and what else it says. */
export function namedVendor(world: World, text: string) {
  const asked = plain(text);
  for (const vendor of Object.values(vendorsIn(world))) {
    const name = vendor.name.map(plain).find(one => one.length > 5 && asked.includes(one));
    if (name) {
      return {vendor, words: wordsOf(asked.replace(name, ' '))};
    }
  }
  return undefined;
}

/** The less, the better: by its whole name, by words of it, of its shelf, of its kitchen. */
function fitOf({name, category}: TownProduct, {kind}: TownVendor, text: string) {
  const words = plain(text).trim().split(' ');
  const [names, shelf, cuisine] = [name, category.name, kind.cuisine].map(one =>
    plain(one.join(' ')),
  );
  const isIn = (texts: string) => words.every(word => texts.includes(` ${word} `));
  return [
    name.some(one => plain(one) === plain(text)),
    isIn(`${names}`),
    isIn(`${names}${shelf}`),
    isIn(`${names}${shelf}${cuisine}`),
  ].indexOf(true);
}

type Offer = {ware: TownProduct; vendor: TownVendor};

/** One offer of each ware, from as many open shops as possible, the best first. */
export function findInTown(scenes: Scene[], text: string): Offer[] {
  const offers = scenes.flatMap(({world, vendors}) =>
    vendors
      .filter(({is_open}) => is_open)
      .flatMap(vendor =>
        menuOf(world, vendor)
          .filter(({stock}) => stock !== 0)
          .map(ware => ({ware, vendor, fit: fitOf(ware, vendor, text)})),
      ),
  );
  const chosen = new Map<string, Offer>();
  const countOf = (vendor: TownVendor) =>
    [...chosen.values()].filter(one => one.vendor === vendor).length;
  const fitting = offers.filter(({fit}) => fit >= 0).sort((one, other) => one.fit - other.fit);
  for (const offer of fitting) {
    // "Lemonade, Large" is a lemonade.
    const [name = ''] = offer.ware.name[0].split(',');
    const same = chosen.get(name);
    if (!same || countOf(offer.vendor) < countOf(same.vendor) - 1) {
      chosen.set(name, offer);
    }
  }
  return [...chosen.values()];
}
