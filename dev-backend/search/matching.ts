// What counts as a hit. Either language finds a thing, whichever the app is in.

import type {Asked} from '@dev-backend/asked';
import {menuOf, productRecord, type TownProduct} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import type {TownVendor} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';

import {searchable} from '@/utils/searchable';

const ARTICLE = /^ال(?=..)/;

/** Gives the test whether names hold every word of the text, in any order. */
export function matcherOf(text: string) {
  const words = searchable(text)
    .split(/\s+/)
    .filter(Boolean)
    .map(word => word.replace(ARTICLE, ''));
  return (names: readonly string[]) => {
    const all = searchable(names.join(' '));
    return words.length > 0 && words.every(word => all.includes(word));
  };
}
export type Matcher = ReturnType<typeof matcherOf>;

/** Wares of that name, then those on a shelf of that name. */
export function findWares({world}: Asked, vendor: TownVendor, matches: Matcher) {
  const menu = menuOf(world, vendor);
  const named = menu.filter(({name}) => matches(name));
  return [...new Set([...named, ...menu.filter(({category}) => matches(category.name))])];
}

export function productRecords(wares: TownProduct[], vendor: TownVendor, asked: Asked) {
  const seller = vendorRecord(vendor, asked);
  return wares.map(ware => productRecord(ware, vendor, asked, seller));
}

export function byCategory(wares: TownProduct[], vendor: TownVendor, asked: Asked) {
  const shelves = new Map(wares.map(({category}) => [category.id, say(category.name, asked)]));
  const all = productRecords(wares, vendor, asked);
  return [...shelves].map(([id, name]) => {
    const products = all.filter(({category_id}) => category_id === id);
    return {name, vendor_id: vendor.id, products, total_products: products.length};
  });
}
