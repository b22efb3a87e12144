import type {Params} from '@/records/common';
import {product} from '@/records/product';
import {route, sends} from '@/records/route';
import {
  boolean,
  converted,
  either,
  list,
  money,
  needed,
  number,
  opaque,
  type Read,
  record,
  scalar,
  text,
} from '@/records/shape';
import {verifyReply} from '@/records/verify';

import {productSuggestions} from './productDetails';
import type {VerifyBody} from './verify';

const vendorStatus = record({
  vendor_id: needed(number),
  vendor_name: text,
  branch_name: text,
  /** "closed", "busy" and "out_of_delivery_area" are errors; any other is only shown. */
  status: text,
  status_text: text,
  can_view_basket: boolean,
  sort: number,
});
export type VendorStatus = Read<typeof vendorStatus>;

const statuses = {baskets: list(vendorStatus)};

/** How the vendors of one vertical's baskets stand right now. */
export const basketsVerify = route({
  method: 'POST',
  path: 'customer/baskets/verify',
  body: sends<{platform_id: number; baskets: {vendor_id: number; is_takeaway: boolean}[]}>(),
  reply: record({data: record(statuses), ...statuses}),
});

const products = list(product);
const similarPage = either(
  converted(products, found => ({products: found, has_more: false})),
  converted(record({products, suggestion: products, has_more: boolean}), page => ({
    products: page.products ?? page.suggestion ?? [],
    has_more: page.has_more === true,
  })),
);

/** The suggestions for a product as one page, in whichever of its forms the reply comes. */
export const similarProducts = route({
  ...productSuggestions,
  reply: either(
    converted(record({data: needed(similarPage)}), ({data}) => data),
    similarPage,
  ),
});

// The routes below go to the rides host, for the requests of `store/multiCart/requests`.

export const goOrdersVerify = route({
  method: 'POST',
  path: 'api/customer/v2/orders/verify',
  api: 'rides',
  body: sends<VerifyBody>(),
  reply: verifyReply,
  keepsRefusals: true,
});

const candidate = record({
  id: number,
  product_id: number,
  name: text,
  name_english: text,
  name_ar: text,
  name_arabic: text,
  image: text,
  product_img: text,
  product_image: text,
  price: money,
  product_price: money,
  vendor_id: number,
  vendor_name: text,
  similarity_score: number,
  is_available: boolean,
  stock_quantity: number,
  quantity: number,
  has_promotion: boolean,
  promotion_price: money,
  category_id: number,
  use_stock_system: boolean,
});
export type Candidate = Read<typeof candidate>;

export const goOrderSuggestions = route({
  method: 'POST',
  path: 'customer/orders/suggestions',
  api: 'rides',
  body: sends<{vendor_id: number; product_id: number; platform_id: number; category_id?: number}>(),
  reply: record({suggestions: list(candidate), products: list(candidate), data: list(candidate)}),
});

export const goOrdersAdd = route({
  method: 'POST',
  path: 'customer/v3/orders/add',
  api: 'rides',
  body: sends<Params & {orders: Params[]}>(),
  reply: record({
    status: scalar,
    success: boolean,
    message_en: text,
    message: text,
    orders: list(record({vendor_id: number, order_id: number, success: boolean, message_en: text})),
  }),
  keepsRefusals: true,
});

export const goVendorsDetail = route({
  method: 'GET',
  path: 'customer/vendors/detail',
  api: 'rides',
  body: sends<{vendor_id: number}>(),
  reply: opaque,
});
