import type {PaymentFailure} from '@/payment/types';
import {recordOnCheckout} from '@/screens/pro/proEvents';

/** All checkouts report a contact. This one asks for none. */
const CONTACT = {email: '', name: '', surName: '', Customer_mobile: '', country: '', title: 'Mr'};
const BOOKED = Object.fromEntries(
  Object.entries(CONTACT).map(([name, value]) => [`booked ${name}`, value]),
);

export const checkoutEvents = (Amount: number, currency: string, plan_id?: number) => ({
  payClicked: () => recordOnCheckout('pro_pay_clicked', {Amount, ...BOOKED}),
  subscribed: () =>
    recordOnCheckout('pro_movaro_pro_subscribe', {Amount, currency, ...CONTACT, plan_id}),
  failed: ({step}: PaymentFailure) => {
    if (step === 'cancelled') {
      recordOnCheckout('movaro_pro_payemnt_canceled', {Amount, currency, ...BOOKED});
    } else if (step === 'page' || step === 'closedPage') {
      const name = step === 'page' ? 'movaro_pro_payment_failed' : 'movaro_pro_payment_error';
      recordOnCheckout(name, {Amount, currency, ...CONTACT});
    }
  },
});
