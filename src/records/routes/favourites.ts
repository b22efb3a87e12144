import {unread} from '@/records/common';
import {product} from '@/records/product';
import {route, sends} from '@/records/route';
import {type Id, list, orElse, record} from '@/records/shape';
import {vendor} from '@/records/vendor';

type Market = {country_code: Id; currency_code: string; language_id?: number};
type Change = Partial<Market> & {platform_id: number; status?: 0 | 1};

export const favouritesGet = route({
  method: 'POST',
  path: 'customer/favourites/get',
  body: sends<Market & {start: number; end: number; platform_id: number}>(),
  reply: record({favourites: orElse(list(vendor), []), products: orElse(list(product), [])}),
});

export const favouriteVendorUpdate = route({
  method: 'POST',
  path: 'customer/favourites/update',
  body: sends<Change & {vendor_id: number}>(),
  reply: unread,
});

/** Without a `status` the heart turns over. */
export const favouriteProductUpdate = route({
  method: 'POST',
  path: 'customer/favourites/update/product',
  body: sends<Change & {product_id: number}>(),
  reply: unread,
});
