import {card, shownText, terms} from './common';
import {
  boolean,
  converted,
  count,
  either,
  id,
  list,
  number,
  orElse,
  type Read,
  record,
  text,
  truthy,
} from './shape';

const pastChallenge = record({
  title: shownText,
  sub_title: shownText,
  description: text,
  /** "failed" for one that ran out. */
  status: text,
});
export type PastChallenge = Read<typeof pastChallenge>;

/** The customer's running challenge. */
export const giftInfo = record({
  id,
  /** Steps to the gift, and those of them that are done. */
  bar_count: count,
  active_bars: number,
  can_claim: boolean,
  /** An order of at least this amount is one step. */
  minimum_order_value: number,
  include_takeaway: boolean,
  /** The verticals whose orders count. */
  supported_platforms: list(number),
  show_platforms: boolean,
  supported_platforms_section: list(record({image: text, name: shownText})),
  /** A moment in ISO form. */
  end_time: text,
  /** Plain text. */
  terms,
  invite: record({title: text, description: text, button_text: text}),
  includedGifts: record({...card.fields, items: list(record({...card.fields, id: text}))}),
  onboarding: list(card),
  challenge_history: list(pastChallenge),
  reward_bg_img: text,
  alerts: record({
    /** "###" stands for the amount. */
    cart_progress: record({description: text, description_completed: text, image: text}),
  }),
});
export type GiftInfo = Read<typeof giftInfo>;

export const prize = record({
  ...card.fields,
  id,
  /** The one that was won. */
  isSelected: boolean,
  smsRewardName: text,
  footer: text,
});
export type Prize = Read<typeof prize>;

const giftToSend = record({...card.fields, reward_id: id});

/** Asks where a gift is to be sent, with or without words. `reward_id` is the challenge that it was won in. */
export const addressRequest = either(
  giftToSend,
  converted(either(boolean, text), given => (truthy.read(given) ? giftToSend.read({}) : undefined)),
);
export type AddressRequest = Read<typeof addressRequest>;

export const claim = record({
  reward_info: orElse(list(prize), []),
  address_info: addressRequest,
  /** `navigate_to` is "voucher", "pro", "wallet" or "address". */
  post_claim: record({navigate_to: text, btn_text: shownText, description: shownText}),
});
export type Claim = Read<typeof claim>;
