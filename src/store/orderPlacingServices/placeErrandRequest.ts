import {deviceInfo} from '@/device/deviceInfo';
import {twoDecimals} from '@/i18n/money';
import type {Payment} from '@/payment/types';
import {errandFields} from '@/store/errands/errandFields';
import {orderPaymentFields} from '@/store/orderPlacing/orderPaymentFields';
import type {RootState} from '@/store/store';

import type {ErrandToPay} from './placingRequests';

/** What the customer has chosen at the checkout. */
export type ErrandChoices = {
  total_amount: number;
  voucher_code: string;
  comment: string;
  tip_amount: number;
  save_tip_amount: boolean;
  is_pre_order: boolean;
  preorder_date_time: string;
  ScheduledCalenderDates: string[];
  /** It goes to somebody else, whom the courier calls. */
  For_Others: boolean;
  Others_Mobile_Number: string;
  card_message: {From: string; To: string; CardMessage: string};
  hide_my_info: boolean;
  Device_id: string;
};

/** The errand as it was verified, the customer's choices, and how it is paid. */
export function placeErrandRequest(
  state: RootState,
  errand: ErrandToPay,
  {total_amount, ...choices}: ErrandChoices,
  payment: Payment,
) {
  const {kind, ...asked} =
    errand.kind === 'parcel' ? {kind: errand.kind, ...errand.request} : errand;
  return {
    ...(kind === 'parcel' ? {AppVersion: deviceInfo.appVersion} : errandFields(state)),
    ...asked,
    ...choices,
    ...orderPaymentFields(payment),
    applePaymentToken: payment.applePaymentToken,
    total_amount: twoDecimals(total_amount),
    utmParams: state.services.utmParams,
  };
}
