import {availableCards} from '@/payment/savedCards';
import {Means, type Payment, type PaymentOffer} from '@/payment/types';
import {paymentFields} from '@/payment/wire';
import type {PaymentFields} from '@/records/payment';
import type {TopupMethod} from '@/store/wallet/walletAnalytics';
import type {WalletData} from '@/store/wallet/walletSlice';

/** A top-up takes only the vault's cards, and those whatever the switch for cards says. */
export function offerOfTopUp(wallet: WalletData): PaymentOffer {
  const {isOnOnlinePayment, applePayEnabled, googlePayEnabled, cards} = wallet;
  return {
    means: [
      ...(isOnOnlinePayment ? [Means.DEBIT_CARD, Means.NEW_CARD] : []),
      ...(applePayEnabled ? [Means.APPLE_PAY] : []),
      ...(googlePayEnabled ? [Means.GOOGLE_PAY] : []),
      Means.SAVED_CARD,
    ],
    withWallet: [],
    balance: 0,
    cards: availableCards({data: [], data2: cards?.data2 ?? []}),
    notice: wallet,
    maySaveCard: wallet.isEnableSaveTheCard === true,
    chargesCards: true,
  };
}

/** Unlike a booking it names a provider for Google Pay, and hands `save_card` back where no card is typed. */
export function refillBody(
  payment: Payment,
  {save_card = false}: WalletData,
): {amount: number} & PaymentFields {
  const isTyped = payment.means === Means.NEW_CARD || payment.means === Means.DEBIT_CARD;
  return {
    amount: payment.shares.due / 100,
    ...paymentFields(payment),
    location_id: undefined,
    ...(!isTyped && {save_card}),
    ...(payment.means === Means.GOOGLE_PAY && {provider: 'OP_CS'}),
  };
}

const METHODS: Partial<Record<Means, TopupMethod>> = {
  [Means.APPLE_PAY]: 'apple_pay',
  [Means.GOOGLE_PAY]: 'google_pay',
  [Means.DEBIT_CARD]: 'debit_card',
  [Means.NEW_CARD]: 'new_card',
  [Means.SAVED_CARD]: 'saved_card',
};

export const resolveWalletTopupPaymentMethod = (means: Means | 'voucher'): TopupMethod =>
  means === 'voucher' ? means : (METHODS[means] ?? 'card');
