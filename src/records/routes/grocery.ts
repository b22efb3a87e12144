import {shownText} from '@/records/common';
import {product} from '@/records/product';
import {route, sends} from '@/records/route';
import {list, needed, number, orElse, record, text} from '@/records/shape';

import type {VendorDetailParams} from './vendorPage';

const products = orElse(list(product), []);

/** The first group that the body's `has_…` fields ask for, and buttons to the others. */
export const topProducts = route({
  method: 'POST',
  path: 'customer/v2/product/top-products',
  body: sends<VendorDetailParams>(),
  reply: record({
    data: needed(
      record({
        products,
        /** "topSelling", "topSavers" or "lastOrdered". */
        key: text,
        label: text,
        buttons: orElse(list(record({key: needed(text), label: shownText, iconColor: text})), []),
        /** The same products, by category. */
        categories: orElse(
          list(record({name: text, name_english: text, products, total_products: number})),
          [],
        ),
      }),
    ),
  }),
});
