import {done, type Params} from '@/records/common';
import {
  type ChosenQuotation,
  errandDetail,
  errandQuote,
  errandTrack,
  errandVerifyData,
} from '@/records/errand';
import {route, sends} from '@/records/route';
import {boolean, converted, type Id, needed, number, orElse, record, text} from '@/records/shape';

import {placeReply} from './placeOrder';

type Ends<Place> = {
  pickup_location: Place;
  dropoff_location: Place;
  /** Unset, so that the client does not add the delivery place's. */
  location_id: undefined;
};

type Contact = {
  latitude: number;
  longitude: number;
  address_id: number | null;
  contact_name: string;
  contact_number: string;
};

export type PickAndDropRequest = Ends<Contact> & {
  items: {description: string}[];
  comment: string;
  voucher_code?: string;
};

const errand = 'customer/services/request';

export const parcelQuote = route({
  method: 'POST',
  path: `${errand}/pd/validate`,
  body: sends<Ends<{latitude: number; longitude: number}>>(),
  reply: record({data: needed(errandQuote)}),
});

export const parcelVerify = route({
  method: 'POST',
  path: `${errand}/pd/verify`,
  body: sends<PickAndDropRequest>(),
  // Of all that the checkout reads, only this one stands beside `data`.
  reply: converted(
    record({data: needed(errandVerifyData), applePayEnabled: orElse(boolean, false)}),
    ({data, applePayEnabled}) => ({
      data: {...data, applePayEnabled: applePayEnabled || data.applePayEnabled},
    }),
  ),
});

/** The verified errand, and how it is paid. */
export type ErrandPlaceBody = Params;

export const parcelPlace = route({
  method: 'POST',
  path: `${errand}/pd/place`,
  body: sends<ErrandPlaceBody>(),
  reply: placeReply,
});

/** The back end takes these two crosswise: the latitude travels as `longitude`. */
type Crosswise = {latitude: number | null; longitude: number | null};

export type ErrandFields = Crosswise & {
  language_id: number;
  AppVersion: string;
  country_code: Id | undefined;
  currency_code: string | undefined;
};

export type BuyAndDeliverRequest = ErrandFields & {
  delivery_address: number;
  items: {item_desc: string; quantity: number}[];
  comment: string;
  /** The customer has agreed to what the back end asked. */
  is_confirmed: boolean;
  location_id: undefined;
};

export const purchaseAsk = route({
  method: 'POST',
  path: `${errand}/v2/bd/place`,
  body: sends<BuyAndDeliverRequest>(),
  reply: record({
    id: number,
    order_id: number,
    confirmation_popup: errandVerifyData.fields.confirmation_popup,
    message: text,
  }),
});

export const errandDetailGet = route({
  method: 'POST',
  path: `${errand}/v2/bd/orders`,
  body: sends<ErrandFields & {order_id: number; location_id: undefined}>(),
  reply: errandDetail,
});

export type PurchaseVerifyBody = ErrandFields & {
  order_id: number;
  selected_quotation: ChosenQuotation;
  voucher_code?: string;
  order_info?: {tip_amount: number};
};

export const purchaseVerify = route({
  method: 'POST',
  path: `${errand}/bd/verify`,
  body: sends<PurchaseVerifyBody>(),
  reply: errandVerifyData,
});

export const purchasePay = route({
  method: 'POST',
  path: `${errand}/bd/pay`,
  body: sends<ErrandPlaceBody>(),
  reply: placeReply,
});

export const errandCancel = route({
  method: 'POST',
  path: `${errand}/cancel`,
  body: sends<{
    order_id: number;
    cancelReasonId: Id;
    cancelComment: string;
    location_id: undefined;
  }>(),
  reply: done,
});

export const errandTrackGet = route({
  method: 'POST',
  path: `${errand}/track`,
  body: sends<{order_id: number; type?: number; location_id: undefined}>(),
  reply: errandTrack,
});
