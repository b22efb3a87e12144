import {PaymentCode} from '@/constants/payment';
import {type Choice, Means} from '@/payment/types';
import type {Id} from '@/records/shape';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';

const event = eventsOf('Payment Method');

/** The operator's name of each means, its row's code, and how reports call it. */
const METHODS: Partial<Record<Means, {method: string; type: PaymentCode; label: string}>> = {
  [Means.NEW_CARD]: {method: 'add_new_card', type: PaymentCode.CARD, label: 'Card'},
  [Means.DEBIT_CARD]: {method: 'debit_card', type: PaymentCode.CARD, label: 'Debit Card'},
  [Means.APPLE_PAY]: {method: 'apple_pay', type: PaymentCode.APPLE_PAY, label: 'Apple Pay'},
  [Means.GOOGLE_PAY]: {method: 'google_pay', type: PaymentCode.GOOGLE_PAY, label: 'Google Pay'},
  [Means.PAY_LATER]: {method: 'pay_later', type: PaymentCode.PAY_LATER, label: 'COD'},
  [Means.WALLET]: {method: 'wallet', type: PaymentCode.WALLET, label: 'Wallet'},
};

const methodOf = (means: Means, cardId?: Id) =>
  METHODS[means] ?? {method: String(cardId), type: PaymentCode.CARD, label: 'Card'};

const submitted = (means: Means) =>
  event('flights_payment_method_submitted', {payment_method: methodOf(means).label});

/** What the customer does with the ways of paying. */
export const paymentEvents = {
  chosen(means: Means, cardId?: Id) {
    const {method, type} = methodOf(means, cardId);
    event('flights_payment_method_selected', {component: 'payment_option', method, type});
  },
  walletToggled: (enabled: boolean) =>
    event('flights_payment_wallet_toggled', {component: 'wallet_toggle', enabled}),
  payClicked({means, cardId}: Choice) {
    event('flights_payment_method_pay_clicked', {
      component: 'pay_button',
      selected_method: means && methodOf(means, cardId).method,
    });
    // A new card still has to be typed.
    if (means && means !== Means.NEW_CARD) {
      submitted(means);
    }
  },
  cardPayClicked: () =>
    event('flights_payment_method_card_pay_clicked', {
      component: 'card_pay_button',
      selected_method: 'new_card',
    }),
  cardSubmitted: () => submitted(Means.NEW_CARD),
};
