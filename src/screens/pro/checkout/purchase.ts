import {offerOfBooking} from '@/payment/offers';
import {Means, type Payment, type PaymentOffer} from '@/payment/types';
import {paymentFields} from '@/payment/wire';
import type {ProCheckout} from '@/records/pro';
import type {ProPurchaseBody} from '@/records/routes/pro';
import {cents} from '@/utils/price/cents';

const SENT_DIGITS = 6;

/** The wallet may pay a part, never all: the membership has no payment code for that. */
export function offerOfPlan(check: ProCheckout): PaymentOffer {
  const offer = offerOfBooking({...check, total_amount: check.total_price});
  return cents(check.walletAmount) < cents(check.total_price)
    ? offer
    : {...offer, means: offer.means.filter(means => means !== Means.WALLET)};
}

export const purchaseBody = (check: ProCheckout, payment: Payment): ProPurchaseBody => ({
  subscription_id: check.subscription_id,
  ...paymentFields(payment),
  location_id: undefined,
  // Renewals are charged to it.
  save_card: payment.means !== Means.DEBIT_CARD,
  upgrade: check.upgrade ?? false,
  changeCard: check.changeCard ?? false,
  card_number: payment.card_prefix.slice(0, SENT_DIGITS),
});
