import type {ChosenQuotation, ErrandVerifyData} from '@/records/errand';
import {suggestedTimes, suggestedTimesForCalendar} from '@/records/routes/deliveryTimes';
import {
  parcelVerify,
  type PickAndDropRequest,
  purchasePay,
  purchaseVerify,
} from '@/records/routes/errands';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction, VERIFY_LIMIT} from '@/store/createRequestAction';
import {errandFields} from '@/store/errands/errandFields';
import {readVerify, refusedReply, type VerifyRefusal} from '@/store/orderPlacing/verify';
import type {RootState} from '@/store/store';

/** What the checkout was opened for. */
export type ErrandToPay =
  | {kind: 'parcel'; request: PickAndDropRequest}
  | {kind: 'purchase'; order_id: number; selected_quotation: ChosenQuotation};

type Pricing = {errand: ErrandToPay; voucher_code: string; tip_amount: number};
type Answer = {data: ErrandVerifyData} | {refusal: VerifyRefusal};

function askErrandVerify(
  {errand, voucher_code, tip_amount}: Pricing,
  state: RootState,
  signal: AbortSignal,
): Promise<{data: ErrandVerifyData}> {
  if (errand.kind === 'parcel') {
    return ask(parcelVerify, {...errand.request, voucher_code}, {...VERIFY_LIMIT, signal});
  }
  const {order_id, selected_quotation} = errand;
  const body = {
    ...errandFields(state),
    order_id,
    selected_quotation,
    voucher_code,
    ...(tip_amount !== 0 && {order_info: {tip_amount}}),
  };
  return ask(purchaseVerify, body, {...VERIFY_LIMIT, signal}).then(data => ({data}));
}

/** Prices the errand anew, for another code or after a while. A refusal is an answer, not a failure. */
export const verifyErrand = createRequestAction(
  'orderPlacingServices/verify',
  async (pricing: Pricing, {signal, getState}): Promise<Answer> => {
    try {
      return await askErrandVerify(pricing, getState(), signal);
    } catch (error) {
      const refused = refusedReply(error);
      const refusal = refused && readVerify(refused).refusal;
      if (refusal) {
        return {refusal};
      }
      throw error;
    }
  },
);

// The order checkout has requests of these names too. Its delivery times are another order's, so the
// types differ, and neither partition takes the other's replies.
export const ScheduleOrderTimingListAction = createRouteAction(
  'orderPlacingServices/ScheduleOrderTimingList',
  suggestedTimes,
);
export const ScheduleOrderTimingListForCalenderAction = createRouteAction(
  'orderPlacingServices/ScheduleOrderTimingListForCalender',
  suggestedTimesForCalendar,
);

export const PlaceOrderAction = createRouteAction(
  'orderPlacingServices/PlaceOrderAction',
  purchasePay,
);
