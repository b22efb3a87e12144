import type {Point} from '@/records/common';
import {product} from '@/records/product';
import {route, sends} from '@/records/route';
import {converted, list, needed, orElse, type Read, record, text} from '@/records/shape';
import {vendorFields, withVendorIds} from '@/records/vendor';
import {stampCard} from '@/records/vendorPage';

const customerStampEntry = record({
  vendor: needed(converted(record({...vendorFields, distance_km: text}), withVendorIds)),
  stamps: stampCard,
  product: record({stamps_redeemable_products: orElse(list(product), [])}),
});
export type CustomerStampEntry = Read<typeof customerStampEntry>;

/** All the customer's cards. The client adds language, version and market. */
export const customerStamps = route({
  method: 'GET',
  path: 'customer/stamps',
  body: sends<Point>(),
  reply: record({data: record({stamps: list(customerStampEntry)})}),
});
