/** `order_payment_mode` of orders, `payment_type` of bookings. */
export enum PaymentCode {
  NONE = 0,
  CASH = 1,
  CARD = 2,
  WALLET = 3,
  WALLET_PLUS_CASH = 4,
  WALLET_PLUS_CARD = 5,
  APPLE_PAY = 6,
  WALLET_PLUS_APPLE_PAY = 7,
  GOOGLE_PAY = 8,
  WALLET_PLUS_GOOGLE_PAY = 9,
  PAY_LATER = 10,
  WALLET_PLUS_PAY_LATER = 11,
}

/** The code of each means when the wallet pays a part. */
export const WITH_WALLET: Partial<Record<PaymentCode, PaymentCode>> = {
  [PaymentCode.CASH]: PaymentCode.WALLET_PLUS_CASH,
  [PaymentCode.CARD]: PaymentCode.WALLET_PLUS_CARD,
  [PaymentCode.APPLE_PAY]: PaymentCode.WALLET_PLUS_APPLE_PAY,
  [PaymentCode.GOOGLE_PAY]: PaymentCode.WALLET_PLUS_GOOGLE_PAY,
  [PaymentCode.PAY_LATER]: PaymentCode.WALLET_PLUS_PAY_LATER,
};

/** What rides and their tips call a means. */
export enum PaymentMethod {
  CASH = 'cash',
  CREDIT_CARD = 'credit_card',
  DEBIT_CARD = 'debit_card',
  APPLE_PAY = 'apple_pay',
  GOOGLE_PAY = 'google_pay',
  WALLET_PLUS_APPLE_PAY = 'wallet_plus_apple_pay',
  WALLET_PLUS_GOOGLE_PAY = 'wallet_plus_google_pay',
  WALLET_PLUS_CREDIT_CARD = 'wallet_plus_credit_card',
  WALLET_PLUS_DEBIT_CARD = 'wallet_plus_debit_card',
  WALLET_PLUS_CASH = 'wallet_plus_cash',
  WALLET = 'wallet',
}

/** The links on which payment pages end. `paid` is followed by "order_id=…" or its like. */
export const PaymentResultUrl = {
  cancelled: 'kelvadi://cancelled',
  paid: 'kelvadi://?',
  failed: 'kelvadi://failed?message=',
};

export type ResultId = 'order_id' | 'transaction_id' | 'trip_id';

/** `card_type` of a saved Mastercard; every other value is shown as Visa. */
export const MASTERCARD = '002';
