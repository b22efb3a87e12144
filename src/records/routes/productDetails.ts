import {shownText} from '@/records/common';
import {product} from '@/records/product';
import {payLaterWidget, productDetails} from '@/records/productDetails';
import {route, sends} from '@/records/route';
import {boolean, type Id, list, orElse, record} from '@/records/shape';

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

const page = {products: list(product), suggestion: list(product), has_more: boolean};

/** The product page reads the `sections`; the cart's upsell reads `data`, else the reply itself. */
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
  reply: record({sections: orElse(list(section), []), data: record(page), ...page}),
});

export const cartSuggestions = {...productSuggestions, path: 'customer/v3/product/suggestion/get'};
