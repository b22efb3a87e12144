import {shownText} from '@/records/common';
import {product} from '@/records/product';
import {payLaterWidget, productDetails} from '@/records/productDetails';
import {route, sends} from '@/records/route';
import {boolean, type Id, list, orElse, type Read, record} from '@/records/shape';

export const productGet = route({
  method: 'POST',
  path: 'customer/product/get/id',
  body: sends<{vendor_id?: number; product_id?: number; treasureId: Id | null}>(),
  /** The list holds the one product, or nothing when it is no longer offered. */
  reply: record({Product: orElse(list(productDetails), []), pay_later_widget: payLaterWidget}),
});

/** A rail, or with `vertical` the grid that comes in pages. */
const section = record({
  title: shownText,
  vertical: boolean,
  has_more: boolean,
  items: orElse(list(product), []),
});

const page = record({
  products: list(product),
  suggestion: list(product),
  sections: list(section),
  has_more: boolean,
});

/** Whoever asks for several products gets `sections`; their items may stand in more than one. */
export function suggestedOn({products, suggestion, sections = []}: Read<typeof page>) {
  const items = sections.flatMap(one => one.items);
  return products ?? suggestion ?? [...new Map(items.map(one => [one.id, one])).values()];
}

export const productSuggestions = route({
  method: 'POST',
  path: 'customer/product/suggestion',
  body: sends<{
    page: number;
    product_id: number | number[];
    vendor_id?: number;
    platform_id?: number;
    is_from?: string;
  }>(),
  reply: record({...page.fields, sections: orElse(list(section), []), data: page}),
});

export const cartSuggestions = {...productSuggestions, path: 'customer/v3/product/suggestion/get'};
