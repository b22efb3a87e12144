// What counts as a hit. Either language finds a thing, whichever the app is in.

import type {Asked} from '@dev-backend/asked';
import {menuOf, productRecord, type TownProduct} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import type {TownVendor} from '@dev-backend/shops/town';
import {say} from '@dev-backend/words';

import {searchable} from '@/utils/searchable';

const ARTICLE = /^ال(?=..)/;

const wordsOf = (text: string) =>
  searchable(text)
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map(word => word.replace(ARTICLE, ''));

/** How names hold every word of a text, in any order: "pie" is a word of "Apple Pie", and a part of "6 pieces". */
export enum Match {
  NONE,
  PARTS,
  WORDS,
}

export function matcherOf(text: string) {
  const sought = wordsOf(text);
  return (names: readonly string[]): Match => {
    const all = searchable(names.join(' '));
    if (sought.length === 0 || !sought.every(word => all.includes(word))) {
      return Match.NONE;
    }
    const words = wordsOf(all);
    const isWord = (word: string) => ['', 's', 'es'].some(ending => words.includes(word + ending));
    return sought.every(isWord) ? Match.WORDS : Match.PARTS;
  };
}
export type Matcher = ReturnType<typeof matcherOf>;

/** Wares with those words in their name, then with parts of it, then those on a shelf of that name. */
export function findWares({world}: Asked, vendor: TownVendor, matches: Matcher) {
  const menu = menuOf(world, vendor);
  const named = [Match.WORDS, Match.PARTS].flatMap(match =>
    menu.filter(({name}) => matches(name) === match),
  );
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
