import {listing, type Params} from '@/records/common';
import {countdown, customerLanding, pastOrder, publicLanding, reviewFeature} from '@/records/home';
import {route, sends} from '@/records/route';
import {list, number, opaque, orElse, record} from '@/records/shape';

import {configRoute} from './configs';

/** Its `data` is the query of the public landing; the app reads nothing of it. */
export const landingConfigGet = route({
  method: 'GET',
  path: 'customer/landing/config',
  reply: record({data: orElse(opaque, {})}),
});

export const publicLandingGet = route({
  method: 'GET',
  path: 'public/landing',
  body: sends<Params>(),
  reply: record({status: number, data: publicLanding}),
});

export const customerLandingGet = route({
  method: 'GET',
  path: 'customer/landing',
  reply: record({data: orElse(customerLanding, {})}),
});

/** The countdown comes as `data` itself, or inside it. */
export const countdownConfig = configRoute(
  sends<Params & {c: 'ramadan-countdown'}>(),
  record({...countdown.fields, ramadan_countdown: countdown}),
);

/** With an `order_id` the same path gives that order's lines instead. */
export const orderAgainList = route({
  method: 'POST',
  path: 'customer/orders/reorder',
  body: sends<{useOld?: boolean; is_home_rating?: boolean}>(),
  reply: listing('data', {
    data: orElse(
      record({orders: list(pastOrder), reorder_orders_limit: number, reviewFeature}),
      {},
    ),
  }),
});
