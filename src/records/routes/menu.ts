import type {Params} from '@/records/common';
import {filteredMenu, menu} from '@/records/menu';
import {route, sends} from '@/records/route';
import {type Id, list, needed, number, orElse, record} from '@/records/shape';

export type MenuRequest = {
  vendor_id: number;
  platform_id?: number;
  treasure_id?: Id | null;
  is_odz?: boolean;
};

export const productList = route({
  method: 'POST',
  path: 'customer/v3/product/get',
  body: sends<MenuRequest>(),
  reply: record({data: needed(menu)}),
  isForEverybody: true,
});

export const productCategory = route({
  method: 'POST',
  path: 'customer/v2/product/category',
  body: sends<MenuRequest & {category_id?: number; num_of_cols?: number}>(),
  reply: record({data: needed(menu)}),
  isForEverybody: true,
});

/** The query is the vendor's `menu_params`. */
export const publicProducts = route({
  method: 'GET',
  path: 'public/products',
  body: sends<Params>(),
  reply: record({
    data: orElse(menu, {
      product_list: [],
      tab_list: [],
      filters: [],
      stamps_redeemable_products: [],
    }),
  }),
  isForEverybody: true,
});

export const productsFiltered = route({
  method: 'POST',
  path: 'customer/product/filtered',
  body: sends<{
    vendor_id: number;
    platform_id?: number;
    start: number;
    /** The size of a page. */
    end: number;
    /** Of the chosen category, filter and sort; a later one wins. */
    params: unknown[];
  }>(),
  reply: record({data: orElse(filteredMenu, {products: [], sentCount: 0})}),
  mayBeEmpty: true,
});

export const vendorHistory = route({
  method: 'POST',
  path: 'customer/v3/order-product/vendor/history',
  body: sends<{vendor_id: number; platform_id?: number; treasureId: Id | null}>(),
  reply: record({data: orElse(list(record({id: needed(number)})), [])}),
});
