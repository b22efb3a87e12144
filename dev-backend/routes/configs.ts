import {Hono} from 'hono';

import {type Asked, readText, type TownEnv} from '@dev-backend/asked';
import {parcelInfoReply, purchaseInfoReply} from '@dev-backend/errands/info';
import {countdownReply} from '@dev-backend/home/countdown';
import {onTimeReply} from '@dev-backend/orders/onTimePage';
import {cashbackReply, proConfigReply} from '@dev-backend/pro/config';
import {refuse} from '@dev-backend/refuse';
import {tamweenConfigReply} from '@dev-backend/tamween/routes';
import {GREETINGS} from '@dev-backend/town/greetings';
import {rideConfigReply} from '@dev-backend/trips/config';

import type {SentBy} from '@/records/route';
import type {customStickersConfig} from '@/records/routes/configs';

export const configRoutes = new Hono<TownEnv>();

/** The reply for each `c`; a feature adds its line, typed by its own `configRoute`. */
const CONFIGS: Record<string, (asked: Asked) => object> = {
  go: rideConfigReply,
  'ramadan-countdown': countdownReply,
  tamween: tamweenConfigReply,
  ontime: onTimeReply,
  pro: proConfigReply,
  pnd: parcelInfoReply,
  bnd: purchaseInfoReply,
  'pro-cashback': cashbackReply,
  custom_stickers: (): SentBy<typeof customStickersConfig> => ({data: GREETINGS}),
};

configRoutes.get('/customer/configs', context => {
  const asked = context.get('asked');
  const name = readText(asked.fields.c);
  const answer = Object.hasOwn(CONFIGS, name) ? CONFIGS[name] : undefined;
  return answer
    ? context.json(answer(asked))
    : refuse(context, 404, [`There are no settings called "${name}".`, 'الإعدادات غير معروفة.']);
});
