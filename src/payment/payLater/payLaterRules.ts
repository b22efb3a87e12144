import type {PayLaterWidget} from '@/records/productDetails';
import type {PayLaterCheckReply} from '@/records/routes/cart';
import AnalyticService from '@/services/analytics/AnalyticService';

export type PayLaterWidgetInfo = Partial<PayLaterWidget>;
export type PayLaterSheetInfo = NonNullable<PayLaterWidget['sheet']>;

/** A view reads it with `useExperiment`, and so draws again when it changes. */
export const PAY_LATER_FLAG = 'bnpl-paylater';
const MOST_IDS = 50;

export const isBnplPayLaterFeatureEnabled = () => AnalyticService.isFeatureEnabled(PAY_LATER_FLAG);

/** For product ids too. */
export const normalizePayLaterVendorIds = (ids: readonly (number | string)[] = []) =>
  [...new Set(ids.map(Number).filter(id => id > 0))].slice(0, MOST_IDS);

export const hasPayLaterTexts = (widget?: PayLaterWidgetInfo) =>
  Boolean(widget?.title || widget?.subtitle);

export const shouldShowPayLaterBasketCheck = (reply?: PayLaterCheckReply) =>
  reply?.is_available === true &&
  reply.reason?.code !== 'not_available' &&
  hasPayLaterTexts(reply.widget);

export const payLaterBasketDisplayWidget = (reply?: PayLaterCheckReply) =>
  shouldShowPayLaterBasketCheck(reply) ? reply?.widget : undefined;

export function payLaterBasketIneligibleMessage(reply?: PayLaterCheckReply) {
  const message = reply?.reason?.message;
  return reply?.is_available && reply.is_eligible === false && message?.trim()
    ? message
    : undefined;
}
