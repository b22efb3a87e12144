import {listing, shownText, vendorRef} from '@/records/common';
import {product} from '@/records/product';
import {route, sends} from '@/records/route';
import {productCategory} from '@/records/search';
import {colour, list, needed, opaque, orElse, record, text} from '@/records/shape';
import {vendorDetails} from '@/records/vendor';

import type {VendorDetailParams} from './vendorPage';

const products = orElse(list(product), []);

/** The first group that the body's `has_…` fields ask for, and buttons to the others. */
export const topProducts = route({
  method: 'POST',
  path: 'customer/v2/product/top-products',
  body: sends<VendorDetailParams & {inc_vendor_details?: boolean}>(),
  reply: record({
    data: needed(
      record({
        products,
        topSavers: products,
        lastOrdered: products,
        /** "topSelling", "topSavers" or "lastOrdered". */
        key: text,
        label: text,
        buttons: orElse(list(record({key: needed(text), label: shownText, iconColor: colour})), []),
        /** The same products, by category. */
        categories: orElse(list(productCategory), []),
        /** Only with `inc_vendor_details`. */
        vendordetails: record({...vendorRef.fields, name: shownText, logo: text}),
      }),
    ),
  }),
});

/** A brand's products, or a list that the vendor has put together. */
export const customList = route({
  method: 'POST',
  path: 'customer/product/custom',
  body: sends<{
    list_id: number | string;
    platform_id: number;
    vendor_id: number;
    location_id?: number;
  }>(),
  reply: listing('data', {
    data: orElse(record({categories: orElse(list(productCategory), [])}), {categories: []}),
  }),
});

/** A vendor's categories with their products, and his record. */
export const groceryLanding = route({
  method: 'POST',
  path: 'customer/v2/product/get',
  body: sends<{vendor_id: number}>(),
  reply: record({
    banners: orElse(list(opaque), []),
    data: needed(
      record({
        categories: orElse(list(productCategory), []),
        vendor_details: vendorDetails,
        share_vendor_message: shownText,
      }),
    ),
  }),
});
