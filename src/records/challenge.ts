import {card, shownText} from './common';
import {boolean, list, number, orElse, type Read, record, text} from './shape';

/** The customer's running challenge. */
export const giftInfo = record({
  id: number,
  /** Steps to the gift, and those of them that are done. */
  bar_count: number,
  active_bars: number,
  can_claim: boolean,
  /** An order of at least this amount is one step. */
  minimum_order_value: number,
  include_takeaway: boolean,
  /** The verticals whose orders count. */
  supported_platforms: list(number),
  alerts: record({
    /** "###" stands for the amount. */
    cart_progress: record({description: text, description_completed: text, image: text}),
  }),
});
export type GiftInfo = Read<typeof giftInfo>;

export const prize = record({
  ...card.fields,
  id: number,
  /** The one that was won. */
  isSelected: boolean,
  smsRewardName: text,
  footer: text,
});
export type Prize = Read<typeof prize>;

export const claim = record({
  reward_info: orElse(list(prize), []),
  /** Asks where a gift is to be sent. */
  address_info: card,
  /** `navigate_to` is "voucher", "pro", "wallet" or "address". */
  post_claim: record({navigate_to: text, btn_text: shownText, description: shownText}),
});
export type Claim = Read<typeof claim>;
