import {shownText} from './common';
import {
  boolean,
  type Id,
  id,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from './shape';

export const savedCard = record({
  id: needed(id),
  /** Masked but for its last four digits. */
  card_number: shownText,
  /** "001" is Visa, "002" Mastercard. */
  card_type: text,
  customer_name: shownText,
  token_version: orElse(number, 1),
  /** Of a vault card: 527 is 05/27. */
  expiry: number,
  /** Of an older card: "05-2027". */
  card_expiry_date: text,
  dibsy_token: text,
});
export type SavedCard = Read<typeof savedCard>;

/** `data` holds the older cards, which have to be entered again; `data2` those of the vault. */
export const savedCards = record({
  data: orElse(list(savedCard), []),
  data2: orElse(list(savedCard), []),
});
export type SavedCards = Read<typeof savedCards>;

/** What every checkout is told about older cards and about the safety of the vault. */
export const cardNotice = record({
  ZiredUrudirCardStatus: boolean,
  ZiredUrudirCard: record({
    ZiredUrudirCardTitle: shownText,
    ZiredUrudirCardMessage: shownText,
    ZiredUrudirCardButton: shownText,
  }),
  dibsy_security_title: text,
  dibsy_security_sub_title: text,
  dibsy_security_description: text,
});
export type CardNotice = Read<typeof cardNotice>;

const yesOrNo = orElse(boolean, false);

/** What a booking, a top-up or a membership may be paid with. Orders have `verifyReply` for it. */
export const paymentOptions = record({
  total_amount: money,
  walletAmount: orElse(money, 0),
  currency: text,
  order_id: id,
  isOnOnlinePayment: yesOrNo,
  applePayEnabled: yesOrNo,
  googlePayEnabled: yesOrNo,
  payLaterEnabled: yesOrNo,
  isOnWalletPlusOnlinePayment: yesOrNo,
  isOnWalletPlusAppPayPayment: yesOrNo,
  isOnWalletPlusGooglePayPayment: yesOrNo,
  /** A card, through the vault. */
  OP_CS: orElse(boolean, true),
  /** A debit card, on the bank's own page. */
  OP_QP: orElse(boolean, true),
  /** Where the switch "save the card" starts. */
  save_card: boolean,
  isEnableSaveTheCard: yesOrNo,
  cards: orElse(savedCards, {data: [], data2: []}),
  ...cardNotice.fields,
});
export type PaymentOptions = Read<typeof paymentOptions>;

/** The answer to such a payment: paid, or the page on which to pay. Neither is a refusal. */
export const payReply = record({
  /** Absent says nothing, which is not a no. */
  payment_successful: boolean,
  payment_status: text,
  html: record({href: text}),
  message_en: text,
});
export type PayReply = Read<typeof payReply>;

/** The payment's part of the body of a booking, a top-up or a membership. */
export type PaymentFields = {
  language_id: number;
  save_card: boolean;
  token_id: Id;
  cardToken: string;
  payment_type: number;
  newCard: boolean;
  master_card: boolean;
  /** Unset where the client is not to add the delivery place. */
  location_id?: undefined;
  provider: Provider;
  applePaymentToken: string;
  googlePaymentToken: string;
  order_id?: Id;
  /** The older saved card that the new one replaces. */
  TokenToDeleteId?: Id;
};

/** "OP_CS" for a card of the vault, "OP_QP" for a debit card on the bank's page. */
export type Provider = 'OP_CS' | 'OP_QP' | '';

export type VaultCard = {
  cardNumber: string;
  cardCVC: string;
  cardExpiryMonth: string;
  cardExpiryYear: string;
};

/** A reply with a `status` is a refusal, whatever else it holds. */
export const vaultReply = record({cardToken: text, status: text, message: text, error: text});
