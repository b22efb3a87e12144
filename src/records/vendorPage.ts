import {card, shownText} from './common';
import {
  colour,
  count,
  either,
  flag,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
  truthy,
} from './shape';

/** A pill of the promotion bar. One without `info` opens no sheet. */
export const promoLabel = record({
  promoType: shownText,
  label: shownText,
  icon: text,
  bgColor: colour,
  textColor: colour,
  badge: text,
  iconText: text,
  iconLabel: text,
  /** May be how many free drinks are ready. */
  ready_to_claim: truthy,
  /** `type` is "minSpending", "maxSavings" or "validity". */
  info: orElse(list(record({type: shownText, text: shownText, value: shownText})), []),
  termsAndConditions: card,
  voucherCode: text,
});
export type PromoLabel = Read<typeof promoLabel>;

export const stampCard = record({
  /** Stamps for one free drink. */
  redeem_amount: orElse(count, 0),
  progress: orElse(number, 0),
  /** How many free drinks are ready; true is one. */
  ready_to_claim: orElse(either(number, flag), 0),
  popup: record({title: shownText, sub_text: shownText, cta_text: shownText, note: shownText}),
});
export type VendorStampCard = Read<typeof stampCard>;

export const treasureLevel = record({
  min: needed(money),
  max: money,
  discount: orElse(money, 0),
  nextDiscount: orElse(money, 0),
  /** Holds "[LEFTOVER]" and "[DISCOUNT]". */
  label: shownText,
  header: shownText,
});
export type TreasureDiscountLevel = Read<typeof treasureLevel>;

/** The numbered steps below a vendor's menu. */
export const bottomDetails = record({title: text, steps: list(text)});
export type BottomDetails = Read<typeof bottomDetails>;
