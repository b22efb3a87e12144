import {readText} from '@dev-backend/asked';

import {PaymentCode} from '@/constants/payment';
import type {Params} from '@/records/common';

const CODES: Record<string, PaymentCode> = {
  cash: PaymentCode.CASH,
  credit_card: PaymentCode.CARD,
  debit_card: PaymentCode.CARD,
  apple_pay: PaymentCode.APPLE_PAY,
  google_pay: PaymentCode.GOOGLE_PAY,
  wallet: PaymentCode.WALLET,
  wallet_plus_cash: PaymentCode.WALLET_PLUS_CASH,
  wallet_plus_credit_card: PaymentCode.WALLET_PLUS_CARD,
  wallet_plus_debit_card: PaymentCode.WALLET_PLUS_CARD,
  wallet_plus_apple_pay: PaymentCode.WALLET_PLUS_APPLE_PAY,
  wallet_plus_google_pay: PaymentCode.WALLET_PLUS_GOOGLE_PAY,
};

/** Rides name their means; the till knows codes. */
export function means({method, token, card_id, save_card}: Params): Params {
  const name = readText(method);
  return {
    payment_type: CODES[name] ?? PaymentCode.NONE,
    provider: name.endsWith('debit_card') ? 'OP_QP' : 'OP_CS',
    token_id: card_id,
    cardToken: token,
    applePaymentToken: token,
    googlePaymentToken: token,
    save_card,
  };
}
