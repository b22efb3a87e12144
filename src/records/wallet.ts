import {shownText} from './common';
import {cardNotice, savedCards} from './payment';
import {boolean, id, list, money, needed, number, orElse, type Read, record, text} from './shape';

/** `type` of a transaction. Anything but OUT is money that came in. */
export enum TransactionType {
  IN = 1,
  OUT = 2,
}

/** `payment_type` of a transaction. The operator has two codes for cards and two for gifts. */
export enum TransactionKind {
  CARD = 1,
  GIFT = 2,
  WALLET = 3,
  OTHER_CARD = 6,
  OTHER_GIFT = 7,
}

export const walletTransaction = record({
  /** The amount, a colon, and the wording: "50.00:Wallet top-up". */
  description: shownText,
  type: number,
  payment_type: number,
  ins_date: text,
});
export type WalletTransaction = Read<typeof walletTransaction>;

const familyMember = record({
  /** Travels back as `family_member_id`. */
  id: needed(id),
  name: shownText,
  phone: text,
  mobile_number: text,
  customer_id: number,
  country_id: number,
  status: number,
});
export type FamilyMember = Read<typeof familyMember>;

export const family = record({members: list(familyMember)});
export type Family = Read<typeof family>;

/** Each reply is laid over the one before, so no field has an `orElse`. */
export const wallet = record({
  current_balance: money,
  history: list(walletTransaction),
  cards: savedCards,
  /** The amounts offered for a top-up or a transfer. */
  value: list(record({value: needed(money)})),
  minimumDeposit: money,
  isOnOnlinePayment: boolean,
  applePayEnabled: boolean,
  googlePayEnabled: boolean,
  save_card: boolean,
  isEnableSaveTheCard: boolean,
  family,
  ...cardNotice.fields,
});
export type Wallet = Read<typeof wallet>;

/** What the wallet's routes say of a refusal, inside a 2xx or not. */
export const walletWords = record({
  message_en: text,
  message_ar: text,
  message: text,
  error_code: text,
});

export const familyCheck = record({is_registered: orElse(boolean, false)});
