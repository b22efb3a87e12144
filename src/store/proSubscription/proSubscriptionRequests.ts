import type {CouponReply, ProConfig} from '@/records/pro';
import type {BodyOf} from '@/records/route';
import {
  cardChangeCheckout,
  cardChangeVerify,
  membersChange,
  parcelConfigGet,
  paymentRetry,
  planVerify,
  proCashbackGet,
  proConfigGet,
  purchaseConfigGet,
  type ProConfigQuery,
  type ProPurchaseBody,
  subscribe,
  subscribeByCode,
  subscriptionChange,
  subscriptionGet,
} from '@/records/routes/pro';
import {ask} from '@/services/api/ask';
import {asCertain, isRefusal} from '@/services/api/errors';
import {
  createRequestAction,
  createRouteAction,
  REPEATABLE,
  VERIFY_LIMIT,
} from '@/store/createRequestAction';

import {failureOfRefusal, isProRefusal, throwIfSubscribeCodeBusinessError} from './refusal';

export const movaroProConfigAction = createRequestAction<
  ProConfig,
  ProConfigQuery,
  'movaroPro/config'
>('movaroPro/config', async (query, {signal, rejectWithValue}) => {
  const {data} = await ask(proConfigGet, {...query, c: query.c || 'pro'}, {signal});
  return isProRefusal(data) ? rejectWithValue(failureOfRefusal(data)) : data;
});

export const movaroCashBackAction = createRequestAction(
  'movaroPro/config/cashback',
  async (query: {vendor_id?: number | string}, {signal}) =>
    (await ask(proCashbackGet, {...query, c: 'pro-cashback'}, {signal})).data,
);

export const movaroPndDConfigAction = createRequestAction(
  'movaroPro/config/PndD',
  async (_: void, {signal}) => (await ask(parcelConfigGet, {c: 'pnd'}, {signal})).data,
);

export const movaroBndDConfigAction = createRequestAction(
  'movaroPro/config/BndD',
  async (_: void, {signal}) => (await ask(purchaseConfigGet, {c: 'bnd'}, {signal})).data,
);

export const getSubscriptionDetailsAction = createRequestAction(
  'movaroPro/subscriptionDetails',
  async (_: void, {signal}) => (await ask(subscriptionGet, undefined, {signal})).data,
);

export const unSubscribeAction = createRequestAction('movaroPro/unsubscribe', () =>
  ask(subscriptionChange, {action: 'unsubscribe'}, REPEATABLE),
);

/** Also accepts an invitation. */
export const removeMemberAction = createRouteAction(
  'movaroPro/removeMember',
  membersChange,
  REPEATABLE,
);

export const planVerifyAction = createRequestAction(
  'movaroPro/verify',
  async (body: BodyOf<typeof planVerify>) => (await ask(planVerify, body, VERIFY_LIMIT)).data,
);

export const buySubscriptionAction = createRouteAction('movaroPro/subscription', subscribe);

export const changeCardCheckoutAction = (body: ProPurchaseBody) => ask(cardChangeCheckout, body);

export const changeCardVerifyAction = () => ask(cardChangeVerify, undefined, VERIFY_LIMIT);

export const retryPaymentAction = () => ask(paymentRetry).catch(asCertain);

export const resubscribeAction = () => ask(subscriptionChange, {action: 'resubscribe'}, REPEATABLE);

export async function verifyUnSubscribe() {
  const reply = await ask(subscriptionChange, {action: 'verify_unsubscribe'}, REPEATABLE);
  return reply.data ?? reply;
}

/** A refused code fails with a `ProFailure`, whichever status it came with. */
export async function verifySubscriptionCouponAction(body: BodyOf<typeof subscribeByCode>) {
  const {data} = await ask(subscribeByCode, body, REPEATABLE).catch((error: unknown) => {
    if (isRefusal(error)) {
      throwIfSubscribeCodeBusinessError(error.response.data.data ?? error.response.data);
    }
    throw error;
  });
  throwIfSubscribeCodeBusinessError(data);
  return (data ?? {}) as Partial<CouponReply>;
}
