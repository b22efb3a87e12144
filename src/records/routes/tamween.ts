import {unread} from '@/records/common';
import {route, sends} from '@/records/route';
import {needed, record, scalar, text} from '@/records/shape';
import {tamweenConfig, tamweenGoods} from '@/records/tamween';

import {configRoute} from './configs';

export type CardAndPin = {card_number: string; pin: string};

export const tamweenConfigGet = configRoute(sends<{c: 'tamween'}>(), tamweenConfig);

/** Sends a one-time code to the phone that the card is registered with. */
export const tamweenLogin = route({
  method: 'POST',
  path: 'customer/tamween/login',
  body: sends<CardAndPin>(),
  reply: record({data: record({mobile_number: text})}),
});

export const tamweenCodeCheck = route({
  method: 'POST',
  path: 'customer/tamween/login/otp',
  body: sends<CardAndPin & {otp: string}>(),
  reply: record({
    data: needed(record({token: needed(text), session_ttl: needed(scalar)})),
  }),
});

export const tamweenProductsGet = route({
  method: 'GET',
  path: 'customer/tamween/products',
  reply: record({data: needed(tamweenGoods)}),
});

export const tamweenLogoutAsk = route({
  method: 'POST',
  path: 'customer/tamween/logout',
  reply: unread,
});
