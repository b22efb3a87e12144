import {readNumber, readPoint, readText} from '@dev-backend/asked';
import {
  aboutCode,
  type CodeRefusal,
  findCode,
  NOT_THIS_ORDER,
  type PromoCode,
  whyNotCode,
} from '@dev-backend/checkout/promoCodes';
import type {SignedIn} from '@dev-backend/guards';
import type {TownLine, TownOrder} from '@dev-backend/orders/order';
import {orderStatus} from '@dev-backend/orders/orderClock';
import {findProduct} from '@dev-backend/shops/products';
import {vendorsIn} from '@dev-backend/shops/town';
import {FAR_AREA, isInCountry, nearestArea} from '@dev-backend/town/areas';
import {metresOf, wayBetween} from '@dev-backend/town/ways';
import type {Words} from '@dev-backend/words';

import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import type {Params, Point} from '@/records/common';
import {isRecord} from '@/records/shape';
import {roundToCents} from '@/utils/price/cents';

import {findErrand, recordsIn, timeIn} from './errands';
import type {TownQuotation} from './quotations';

/** An errand as it is verified, shown and paid: every route that names a price asks for it here. */
export type PricedErrand = {
  service_type: ServiceType.BUY_AND_DELIVER | ServiceType.PICK_AND_DROP;
  /** The one that has been chosen. */
  quotation?: TownQuotation;
  lines: TownLine[];
  goods: number;
  delivery: number;
  /** The delivery charge without its discount. */
  fullDelivery: number;
  service: number;
  discount: number;
  code?: PromoCode;
  voucher_code?: string;
  /** Without tip and donation. */
  total: number;
  from: Point & {address_id?: number};
  to: Point & {address_id?: number};
};
export type ErrandRefusal = CodeRefusal;

export const isRefused = (priced: object): priced is ErrandRefusal => 'words' in priced;

const MOST_KM = 40;
const PARCEL = {base: 10, perKm: 1.5, most: 25};

const fieldsOf = (value: unknown): Params => (isRecord(value) ? value : {});

/** The way of a parcel, or why no rider takes it. */
export function parcelWay({
  fields,
}: {
  fields: Params;
}): {from: Point; to: Point; km: number} | ErrandRefusal {
  const from = readPoint(fieldsOf(fields.pickup_location));
  const to = readPoint(fieldsOf(fields.dropoff_location));
  if (!from || !to) {
    return {words: ['Choose both addresses first.', 'اختر العنوانين أولاً.']};
  }
  const km =
    isInCountry(from) && isInCountry(to) ? metresOf(wayBetween(from, to)) / 1000 : Infinity;
  if (km > MOST_KM) {
    return {
      words: [
        `Our riders take parcels up to ${MOST_KM} km.`,
        `ينقل مندوبونا الطرود حتى ${MOST_KM} كم.`,
      ],
    };
  }
  const far = [from, to].map(nearestArea).find(({id}) => id === FAR_AREA);
  return far
    ? {
        words: [
          `We have no riders in ${far.name[0]} yet.`,
          `لا يوجد لدينا مندوبون في ${far.name[1]} بعد.`,
        ],
      }
    : {from, to, km};
}

/** Long ways cost no more than `PARCEL.most`; the price without this limit is told too. */
function parcelCharge(km: number) {
  const full = Math.round((PARCEL.base + km * PARCEL.perKm) * 2) / 2;
  return {delivery: Math.min(full, PARCEL.most), fullDelivery: full};
}

export function priceParcel(asked: SignedIn): PricedErrand | ErrandRefusal {
  const way = parcelWay(asked);
  if (isRefused(way)) {
    return way;
  }
  const savedAs = (end: unknown) => ({address_id: readNumber(fieldsOf(end).address_id)});
  return withCode(asked, {
    service_type: ServiceType.PICK_AND_DROP,
    lines: [],
    goods: 0,
    service: 0,
    ...parcelCharge(way.km),
    from: {...way.from, ...savedAs(asked.fields.pickup_location)},
    to: {...way.to, ...savedAs(asked.fields.dropoff_location)},
  });
}

export const NO_ERRAND: Words = ['There is no such request.', 'لا يوجد طلب كهذا.'];
const NOT_OPEN: Words = ['This request can no longer be paid.', 'لم يعد بالإمكان دفع هذا الطلب.'];
const NOTHING: Words = ['Choose at least one item.', 'اختر منتجاً واحداً على الأقل.'];

/** Of the quotation that the app sends back only its id and the items' marks are believed. */
export function pricePurchase(asked: SignedIn): PricedErrand | ErrandRefusal {
  const {world, fields} = asked;
  const found = findErrand(asked, readNumber(fields.order_id));
  const sent = fieldsOf(fields.selected_quotation);
  const quotation = found?.errand.purchase?.quotations.find(({id}) => id === readNumber(sent.id));
  const shop = vendorsIn(world)[quotation?.vendor_id ?? 0];
  if (!found || !quotation || !shop) {
    return {words: NO_ERRAND};
  }
  if (orderStatus(found.order, timeIn(world)) !== ORDER_STATUS.PREPARATION) {
    return {words: NOT_OPEN};
  }
  const wanted = quotation.items.filter(item =>
    recordsIn(sent.items).some(mark => mark.selected === true && readNumber(mark.id) === item.id),
  );
  if (wanted.length === 0) {
    return {words: NOTHING};
  }
  const lines = wanted.map(({product_id = 0, item_desc, quantity, unit_price}) => ({
    product_id,
    name: findProduct(world, product_id)?.product.name ?? ([item_desc, item_desc] as const),
    quantity,
    price: unit_price,
  }));
  return withCode(asked, {
    service_type: ServiceType.BUY_AND_DELIVER,
    quotation,
    lines,
    goods: roundToCents(lines.reduce((sum, {price, quantity}) => sum + price * quantity, 0)),
    delivery: quotation.delivery_charge,
    fullDelivery: quotation.delivery_charge,
    service: quotation.service_charge,
    from: {latitude: shop.latitude, longitude: shop.longitude},
    to: found.order.to,
  });
}

/** Codes for one vertical are not for errands. A parcel has no goods: its code lowers the charge. */
function withCode(
  asked: SignedIn,
  errand: Omit<PricedErrand, 'discount' | 'total' | 'code' | 'voucher_code'>,
): PricedErrand | ErrandRefusal {
  const {goods, delivery, service} = errand;
  const whole = roundToCents(goods + delivery + service);
  const name = readText(asked.fields.voucher_code).toUpperCase();
  if (!name) {
    return {...errand, discount: 0, total: whole};
  }
  const found = findCode(asked, name);
  if (!('code' in found)) {
    return found;
  }
  const {code} = found;
  const {percent = 100, amount = 0, freesDelivery, platform} = code;
  const worth = goods || delivery;
  const words =
    platform || (freesDelivery && goods === 0) ? NOT_THIS_ORDER : whyNotCode(asked, code, worth);
  if (words) {
    return {words};
  }
  const off = freesDelivery ? delivery : Math.min(amount, (worth * percent) / 100);
  const discount = roundToCents(off);
  return {...errand, code, voucher_code: name, discount, total: roundToCents(whole - discount)};
}

export const aboutCodeOf = (asked: SignedIn, {code}: PricedErrand) =>
  code ? aboutCode(asked, code) : '';

/** The fields of the town's order that is made of it, or that it is now. */
export const orderFieldsOf = (
  priced: PricedErrand,
): Pick<
  TownOrder,
  'service_type' | 'lines' | 'delivery_charge' | 'discount' | 'voucher_code' | 'from' | 'to'
> => ({
  service_type: priced.service_type,
  lines: priced.lines,
  delivery_charge: roundToCents(priced.delivery + priced.service),
  discount: priced.discount,
  voucher_code: priced.voucher_code,
  from: priced.from,
  to: priced.to,
});
