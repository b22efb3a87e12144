import {PaymentCode} from '@/constants/payment';
import type {Payment} from '@/payment/types';

function modePlusOf({order_payment_mode: code, cardId, provider}: Payment) {
  if (code === PaymentCode.PAY_LATER || code === PaymentCode.WALLET_PLUS_PAY_LATER) {
    return 'paylater';
  }
  if (code === PaymentCode.APPLE_PAY || code === PaymentCode.WALLET_PLUS_APPLE_PAY) {
    return 'applepay';
  }
  if ((code === PaymentCode.CARD || code === PaymentCode.WALLET_PLUS_CARD) && cardId) {
    return 'token_credit';
  }
  if (code === PaymentCode.WALLET_PLUS_CARD && provider === 'OP_CS') {
    return 'new_credit';
  }
  return code === PaymentCode.CASH ? 'cash' : 'debit';
}

/** How an order, or an errand, is paid. */
export function orderPaymentFields(paid: Payment) {
  const newCard = paid.cardToken !== '' && !paid.cardId;
  return {
    order_payment_mode: paid.order_payment_mode,
    order_payment_mode_plus: modePlusOf(paid),
    provider: paid.provider,
    newCard,
    DibsyCardType: paid.DibsyCardType,
    dibsy_v2_status: newCard || (paid.cardId && paid.tokenVersion === 2) ? 1 : 0,
    DibsyCardToken: paid.cardToken,
    cardToken: paid.cardToken,
    master_card: paid.master_card,
    save_card: paid.save_card,
    card_id: paid.cardId,
    token_id: paid.cardId,
    TokenToDeleteId: paid.TokenToDeleteId,
  };
}
