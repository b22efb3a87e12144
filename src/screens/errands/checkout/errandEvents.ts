import {ATTRIBUTION_TOKENS as TOKENS} from '@/constants/attributionTokens';
import type {ErrandVerifyData} from '@/records/errand';
import type {PlaceReply} from '@/records/routes/placeOrder';
import {logFirstCheckout} from '@/screens/checkout/shared/firstCheckout';
import AnalyticService from '@/services/analytics/AnalyticService';
import {currencyOf} from '@/store/country/market';
import type {ErrandToPay} from '@/store/orderPlacingServices/placingRequests';
import type {RootState} from '@/store/store';

export function logEnteredCode(typed: string, utmParams: object) {
  AnalyticService.recordEvent('Enter promo code', TOKENS.enterPromoCode, {
    'Screen Name': 'Place Order Service',
    'Promo code': typed,
    ...utmParams,
  });
}

export const logTriedCode = (code: string) =>
  AnalyticService.recordEvent('Available promo apply', null, {
    'Screen Name': 'Place Order',
    'Promo Code': code,
  });

/** All that the events tell of an errand. Take it before its flow is reset. */
export function errandFacts(
  state: RootState,
  errand: ErrandToPay,
  reply: ErrandVerifyData | null,
  payment_type: string,
) {
  const {id} = state.auth.userData;
  return {
    utmParams: state.services.utmParams,
    parcel: errand.kind === 'parcel' && {
      pick_and_drop_order_context: true,
      pick_and_drop_order_total: reply?.charges.sub_total,
      pick_and_drop_order_total_paid: reply?.charges.total_price,
      pick_and_drop_currency: currencyOf(state),
      pick_and_drop_pickup_eta: reply?.etas?.pickup,
      pick_and_drop_drop_off_eta: reply?.etas?.dropoff,
      pick_and_drop_items_count: errand.request.items.length,
      pick_and_drop_has_comment: errand.request.comment !== '',
      pick_and_drop_payment_type: payment_type,
      pick_and_drop_entry_source: state.app.flowData.source,
      pick_and_drop_is_logged_in: id !== undefined,
      pick_and_drop_user_id: id,
    },
  };
}
export type ErrandFacts = ReturnType<typeof errandFacts>;

type Placed = Pick<PlaceReply, 'order_id' | 'isFirstOrder' | 'firstOrderPlatform'>;

export function logPlaceOrderEvent({parcel, utmParams}: ErrandFacts, placed: Placed) {
  const now = new Date().toISOString();
  AnalyticService.recordEvent('Order Placed', TOKENS.orderPlaced, {
    ...utmParams,
    ...(parcel && {
      ...parcel,
      pick_and_drop_order_id: placed.order_id,
      pick_and_drop_order_date_iso: now,
      pick_and_drop_order_date: now.slice(0, 10),
      pick_and_drop_is_first_order: placed.isFirstOrder,
      pick_and_drop_payment_status: 'success',
    }),
  });
  if (placed.isFirstOrder) {
    AnalyticService.recordEvent('Placed First Order', TOKENS.placedFirstOrder);
    logFirstCheckout(placed.firstOrderPlatform);
  } else {
    // An errand belongs to no vertical, so none has its checkout completed.
    AnalyticService.recordEvent('Placed Order', TOKENS.placedOrder);
  }
}

export function logFailedPage({parcel, utmParams}: ErrandFacts) {
  AnalyticService.recordEvent('Payment Failed', TOKENS.paymentFailed, {
    ...utmParams,
    ...(parcel && {
      pick_and_drop_payment_failed: true,
      pick_and_drop_entry_source: parcel.pick_and_drop_entry_source,
    }),
  });
}
