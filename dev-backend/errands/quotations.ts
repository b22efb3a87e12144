import {menuOf, promotionFields, type TownProduct} from '@dev-backend/shops/products';
import {chance, type TownVendor, vendorsIn} from '@dev-backend/shops/town';
import {RATION_SHOP} from '@dev-backend/tamween/rations';
import {distance} from '@dev-backend/town/areas';
import type {World} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';
import type {Point} from '@/records/common';
import {searchable} from '@/utils/searchable';

import type {WantedItem} from './errands';

export type TownQuotation = {
  id: number;
  vendor_id: number;
  items: {
    /** The same in every quotation of the errand. */
    id: number;
    /** None for what the rider buys elsewhere on the way. */
    product_id?: number;
    item_desc: string;
    quantity: number;
    unit_price: number;
  }[];
  delivery_charge: number;
  service_charge: number;
};

const {GROCERY, PHARMACY, MARKET, FLOWERS} = PlatformType;
const SHOPS: PlatformType[] = [GROCERY, PHARMACY, MARKET, FLOWERS];
const MOST_QUOTATIONS = 3;
const ELSEWHERE = {from: 8, to: 30};

const ARABIC = /\p{Script=Arabic}/u;

const wordsOf = (text: string) =>
  searchable(text)
    .split(/[^\p{L}]+/u)
    .map(word => word.replace(/^ال(?=..)/, '').replace(/s$/, ''))
    .filter(word => word.length > 2);

/** What an item is, without its measure: the milk of "2 bottles of milk, cold" and of "حليب طازج". */
function kindOf(item_desc: string) {
  const words = wordsOf(item_desc.split(/[,،(]/)[0] ?? '');
  return ARABIC.test(item_desc) ? words[0] : words.at(-1);
}

/** The ware of that kind that shares most words with the item. */
function wareFor(menu: TownProduct[], {item_desc}: WantedItem): TownProduct | undefined {
  const kind = kindOf(item_desc);
  const wanted = wordsOf(item_desc);
  const hits = (words: string[]) => words.filter(word => wanted.includes(word)).length;
  const [best] = menu
    .filter(ware => ware.price > 0 && ware.stock !== 0)
    .map(ware => ({ware, words: wordsOf(ware.name.join(' '))}))
    .filter(({words}) => kind !== undefined && words.includes(kind))
    .sort((one, other) => hits(other.words) - hits(one.words));
  return best?.ware;
}

/**
 * What the shops near a place offer for a list. The first quotation has everything, if need be from
 * elsewhere; the others leave out what they do not sell.
 */
export function quoteItems(
  world: World,
  errand: number,
  items: WantedItem[],
  place: Point,
): TownQuotation[] {
  const shops = Object.values(vendorsIn(world))
    .filter(({id, is_open, platform}) => is_open && SHOPS.includes(platform) && id !== RATION_SHOP)
    .map(vendor => {
      const menu = menuOf(world, vendor);
      const wares = items.map(item => wareFor(menu, item));
      return {vendor, wares, hits: wares.filter(Boolean).length};
    })
    .sort(
      (one, other) =>
        other.hits - one.hits || distance(one.vendor, place) - distance(other.vendor, place),
    );
  const able = shops.filter(({hits}, index) => index === 0 || hits > 0);
  return able.slice(0, MOST_QUOTATIONS).map(({vendor, wares}, index) => ({
    id: errand * 10 + index + 1,
    vendor_id: vendor.id,
    items: items.flatMap(({item_desc, quantity}, position) => {
      const ware = wares[position];
      if (!ware && index > 0) {
        return [];
      }
      const unit_price = ware ? promotionFields(ware).promotion_price : priceElsewhere(item_desc);
      return {
        id: errand * 100 + position + 1,
        product_id: ware?.id,
        item_desc,
        quantity,
        unit_price,
      };
    }),
    ...chargesOf(vendor, place),
  }));
}

function priceElsewhere(item_desc: string): number {
  const {from, to} = ELSEWHERE;
  const seed = Array.from(item_desc, letter => letter.codePointAt(0) ?? 0);
  return from + Math.round(chance(...seed) * (to - from) * 2) / 2;
}

const chargesOf = (vendor: TownVendor, place: Point) => ({
  delivery_charge: 8 + Math.round(distance(vendor, place)),
  service_charge: 5,
});
