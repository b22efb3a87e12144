// How chips and sheets change the chosen filters.
import {ChipId} from '@/constants/listing';
import {formatCurrency} from '@/i18n/money';
import type {FilterEntry, MarketFilter} from '@/records/marketplace';
import {latinDigits} from '@/utils/digits';

/** The options of a price filter, and the `item_id` of its entries. */
export enum Bound {
  MIN = 1,
  MAX = 2,
}

export type PriceRange = {minPrice: number | null; maxPrice: number | null};

export const isPriceFilter = ({items_type, label, id}: MarketFilter) =>
  items_type === 'number' || label === 'Price Range' || id === ChipId.PRICE;

export const hasFilter = (entries: FilterEntry[], id: number) => entries.some(one => one.id === id);

export const withoutFilter = (entries: FilterEntry[], id: number) =>
  entries.filter(one => one.id !== id);

export const toggleFilterById = (entries: FilterEntry[], id: number) =>
  hasFilter(entries, id) ? withoutFilter(entries, id) : [...entries, {id}];

/** No option, or the one in force, switches the filter off. */
export function applyNestedSelection(entries: FilterEntry[], id: number, item_id?: number) {
  if (!item_id || entries.some(one => one.id === id && one.item_id === item_id)) {
    return withoutFilter(entries, id);
  }
  return hasFilter(entries, id)
    ? entries.map(one => (one.id === id ? {id, item_id} : one))
    : [...entries, {id, item_id}];
}

export function getPriceRangeFromFilters(entries: FilterEntry[], id: number): PriceRange {
  const valueOf = (bound: Bound) =>
    entries.find(one => one.id === id && one.item_id === bound)?.value ?? null;
  return {minPrice: valueOf(Bound.MIN), maxPrice: valueOf(Bound.MAX)};
}

export function applyPriceFilter(
  entries: FilterEntry[],
  id: number,
  minPrice: number | null,
  maxPrice: number | null,
) {
  const isReversed = minPrice !== null && maxPrice !== null && minPrice > maxPrice;
  const [least, most] = isReversed ? [maxPrice, minPrice] : [minPrice, maxPrice];
  const bound = (item_id: Bound, value: number | null) =>
    value === null ? [] : [{id, item_id, value}];
  return [...withoutFilter(entries, id), ...bound(Bound.MIN, least), ...bound(Bound.MAX, most)];
}

/** What a price field keeps of its text. An Arabic keyboard has digits and a point of its own. */
export function cleanPriceText(typed: string) {
  const kept = latinDigits(typed)
    .replaceAll('٫', '.')
    .replace(/[^\d.]/g, '');
  return kept.split('.').length > 2 ? kept.replace(/\.(\d*)$/, '$1') : kept;
}

export function parsePrice(typed: string) {
  const price = typed.trim() === '' ? NaN : Number(typed);
  return Number.isFinite(price) && price >= 0 ? price : null;
}

/** "10 QR - 250 QR", without the side that has no bound. Nothing when neither has one. */
export function formatPriceChipLabel({minPrice, maxPrice}: PriceRange, currency: string) {
  const side = (price: number | null) =>
    price === null ? '' : formatCurrency(price, currency, {codeLast: true});
  return minPrice === null && maxPrice === null
    ? undefined
    : `${side(minPrice)} - ${side(maxPrice)}`.trim();
}
