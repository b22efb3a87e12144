import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {vendorDetailsRecord} from '@dev-backend/shops/page/details';
import {findProduct, menuOf, promotionFields} from '@dev-backend/shops/products';
import {vendorRecord} from '@dev-backend/shops/records';
import {type TownVendor, vendorsIn} from '@dev-backend/shops/town';
import {warePicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {
  basketsVerify,
  goOrdersAdd,
  goOrderSuggestions,
  goOrdersVerify,
  goVendorsDetail,
} from '@/records/routes/baskets';
import {boolean, list, needed, number, record} from '@/records/shape';

import {addOrders} from './addOrders';
import {lostLines} from './checkOrder';
import {checkOrders} from './checkOrders';
import {verifyReplyOf} from './verifyReply';

export const basketRoutes = new Hono<TownEnv>();

/** In the order in which the baskets are to stand. */
const STATUS_TEXTS = {
  open: ['Open now', 'مفتوح الآن'],
  busy: ['Busy, orders take longer', 'مشغول، قد يتأخر الطلب'],
  closed: ['Closed right now', 'مغلق حالياً'],
  out_of_delivery_area: ['Does not deliver to you', 'لا يوصّل إلى موقعك'],
} as const;

function statusOf(vendor: TownVendor, isTakeaway = false): keyof typeof STATUS_TEXTS {
  if (!vendor.delivers_here && !isTakeaway) {
    return 'out_of_delivery_area';
  }
  return !vendor.is_open ? 'closed' : vendor.busy_by > 0 ? 'busy' : 'open';
}

const sentBaskets = list(record({vendor_id: needed(number), is_takeaway: boolean}));

serve(basketRoutes, basketsVerify, asked => {
  const baskets = (sentBaskets.read(asked.fields.baskets) ?? []).flatMap(sent => {
    const vendor = vendorsIn(asked.world)[sent.vendor_id];
    if (!vendor) {
      return [];
    }
    const status = statusOf(vendor, sent.is_takeaway);
    const {name, branch_name} = vendorRecord(vendor, asked);
    return {
      vendor_id: vendor.id,
      vendor_name: name,
      branch_name: branch_name || null,
      status,
      status_text: say(STATUS_TEXTS[status], asked),
      // A closed vendor still takes an order for later.
      can_view_basket: status !== 'out_of_delivery_area',
      sort: Object.keys(STATUS_TEXTS).indexOf(status) + 1,
    };
  });
  return {data: {baskets}};
});

/** What the rides host answers about baskets. */
export const goBasketRoutes = new Hono<TownEnv>();

const UNKNOWN = ['This is no longer offered.', 'لم يعد هذا متوفراً.'] as const;

serveCustomer(goBasketRoutes, goOrdersVerify, asked => verifyReplyOf(asked, checkOrders(asked)));

// The baskets' own requests state a total that no verify reply has given them, so it is not compared.
serveCustomer(goBasketRoutes, goOrdersAdd, (asked, context) => addOrders(asked, context));

serve(goBasketRoutes, goOrderSuggestions, (asked, context) => {
  const {world} = asked;
  const found = findProduct(world, readNumber(asked.fields.product_id) ?? 0);
  if (!found) {
    return refuse(context, 404, UNKNOWN);
  }
  const {vendor, product: lost} = found;
  const others = menuOf(world, vendor).filter(
    ({id, category}) => id !== lost.id && category.id === lost.category.id,
  );
  return {
    suggestions: others.map(product => ({
      ...promotionFields(product),
      id: product.id,
      name: say(product.name, asked),
      name_ar: product.name[1],
      image: warePicture(asked, product),
      price: product.price,
      vendor_id: vendor.id,
      vendor_name: say(vendor.name, asked),
      is_available: lostLines(world, [{id: product.id}]).length === 0,
      similarity_score: 1 / (1 + Math.abs(product.price - lost.price)),
    })),
  };
});

serve(goBasketRoutes, goVendorsDetail, (asked, context) => {
  const vendor = vendorsIn(asked.world)[readNumber(asked.fields.vendor_id) ?? 0];
  return vendor
    ? {data: {vendorDetails: vendorDetailsRecord(vendor, asked)}}
    : refuse(context, 404, UNKNOWN);
});
