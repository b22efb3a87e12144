import {readNumber, readText} from '@dev-backend/asked';

import {PaymentCode, PaymentMethod} from '@/constants/payment';
import type {Params} from '@/records/common';

const CODES: Record<PaymentMethod, PaymentCode> = {
  [PaymentMethod.CASH]: PaymentCode.CASH,
  [PaymentMethod.CREDIT_CARD]: PaymentCode.CARD,
  [PaymentMethod.DEBIT_CARD]: PaymentCode.CARD,
  [PaymentMethod.APPLE_PAY]: PaymentCode.APPLE_PAY,
  [PaymentMethod.GOOGLE_PAY]: PaymentCode.GOOGLE_PAY,
  [PaymentMethod.WALLET]: PaymentCode.WALLET,
  [PaymentMethod.WALLET_PLUS_CASH]: PaymentCode.WALLET_PLUS_CASH,
  [PaymentMethod.WALLET_PLUS_CREDIT_CARD]: PaymentCode.WALLET_PLUS_CARD,
  [PaymentMethod.WALLET_PLUS_DEBIT_CARD]: PaymentCode.WALLET_PLUS_CARD,
  [PaymentMethod.WALLET_PLUS_APPLE_PAY]: PaymentCode.WALLET_PLUS_APPLE_PAY,
  [PaymentMethod.WALLET_PLUS_GOOGLE_PAY]: PaymentCode.WALLET_PLUS_GOOGLE_PAY,
};

/** Rides name their means; the till knows codes. */
export function means(payment: Params): Params {
  const {token, card_id, save_card, amount, amount_to_pay} = payment;
  const method = readText(payment.method);
  // A saved card keeps its name beside the wallet, which pays what the card is not asked for.
  const isShared =
    method === PaymentMethod.CREDIT_CARD &&
    (readNumber(amount_to_pay) ?? Infinity) < (readNumber(amount) ?? 0);
  return {
    payment_type: isShared
      ? PaymentCode.WALLET_PLUS_CARD
      : (CODES[method as PaymentMethod] ?? PaymentCode.NONE),
    provider: method.endsWith(PaymentMethod.DEBIT_CARD) ? 'OP_QP' : 'OP_CS',
    token_id: card_id,
    cardToken: token,
    applePaymentToken: token,
    googlePaymentToken: token,
    save_card,
  };
}
