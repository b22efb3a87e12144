import {done, type LatLng, point, unread} from '@/records/common';
import {orderTrack} from '@/records/orderTrack';
import {route, sends} from '@/records/route';
import {type Id, list, needed, oneOf, record} from '@/records/shape';

export const ordersTrack = route({
  method: 'POST',
  path: 'customer/v3/orders/track',
  /** A field that is given as undefined keeps the client from adding the delivery place. */
  body: sends<{
    order_id: number | string;
    location_id?: undefined;
    latitude?: undefined;
    longitude?: undefined;
  }>(),
  reply: orderTrack,
});

export const streetRoute = route({
  method: 'POST',
  path: 'customer/routes',
  body: sends<{
    source: LatLng;
    destination: LatLng;
    language_id?: number;
    country_code?: Id;
    currency_code?: string;
    location_id?: null;
  }>(),
  reply: record({data: record({polyline: list(point)})}),
});

export const orderCancel = route({
  method: 'POST',
  path: 'customer/order/cancel',
  /** The reason's position in `cancel_reasons`. */
  body: sends<{order_id: number | string; selected_canceld_resone_index: number}>(),
  reply: record({...done.fields, status: needed(oneOf(200))}),
});

export const trackingBanner = route({
  method: 'POST',
  path: 'customer/ads/banner',
  body: sends<{order_id: number | string}>(),
  reply: unread,
});

/** What the customer says after one row of stars. */
export type GivenRating = {
  rating: number;
  comment: string;
  question_id?: Id | null;
  answers: Id[];
};

export const errandFeedback = route({
  method: 'POST',
  path: 'customer/v2/orders/feedback/add',
  body: sends<GivenRating & {order_id: number | string; language_id: number}>(),
  reply: unread,
});

export const orderFeedback = route({
  method: 'POST',
  path: 'customer/v3/orders/feedback/add',
  body: sends<{order_id: number | string; feedback: {order: GivenRating; rider: GivenRating}}>(),
  reply: unread,
});
