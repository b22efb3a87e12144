import {card, fact, shownText} from './common';
import {boolean, list, needed, orElse, type Read, record, text} from './shape';

/** What the confirmation tells of a reward. In `lines` and `terms`, "#" marks bold stretches. */
export const rewardDetails = record({
  stock_text: text,
  /** The reward is delivered. */
  needs_address: boolean,
  lines: list(text),
  terms: card,
});

export const pearlRedemption = record({
  id: needed(text),
  name: shownText,
  /** As it is shown. */
  date: shownText,
  image: text,
  /** Only a partner's voucher has one. */
  action: record({redemption_id: text}),
});
export type PearlRedemption = Read<typeof pearlRedemption>;

export const partnerVoucherDetail = record({
  partner: record({name: text, logo: text}),
  status: record({label: text, is_active: boolean}),
  /** The picture of `code` that a till scans. */
  code_image: text,
  code: text,
  facts: orElse(list(fact), []),
  instruction: text,
  terms: card,
  support: record({text: needed(text), phone: text}),
});
export type PartnerVoucherDetail = Read<typeof partnerVoucherDetail>;

export const partnerReceipt = record({
  header: record({icon: text, title: text, subtitle: text}),
  body: record({image: text, serial_number: text, title: text, description: text}),
  /** The last day. */
  footer: record({text}),
  filename: text,
});
export type PartnerReceipt = Read<typeof partnerReceipt>;
