// What only the club's own screens read. It stands apart from `pearls.ts`, which every start loads.
import {shownText} from './common';
import {pearlWidget} from './home';
import {loyalty, pearlAction, pearlRedeemable} from './pearls';
import {
  boolean,
  converted,
  countSent,
  either,
  list,
  needed,
  number,
  oneOf,
  orElse,
  type Read,
  record,
  scalar,
  text,
} from './shape';

/** The ids of the rewards that this member can no longer have. */
const redeemLimits = record({cannot_be_redeemed: list(number)});

const pearlFigure = record({value: orElse(number, 0), subtitle: shownText});

const pearlUserPearlInfo = record({
  expiring_pearls: pearlFigure,
  pending_pearls: pearlFigure,
});
export type PearlUserPearlInfo = Read<typeof pearlUserPearlInfo>;

export const pearlUserTierConfig = record({
  loyalty_data: loyalty,
  widget: pearlWidget,
  redeemables: redeemLimits,
  /** Welcomes the member to their tier. */
  greeting: text,
  pearl_info: pearlUserPearlInfo,
});
export type PearlUserTierConfig = Read<typeof pearlUserTierConfig>;

export const pearlRedeemResult = record({
  title: text,
  description: text,
  footer: text,
  image: text,
  image_type: text,
  voucher_code: text,
  download_action: record({redemption_id: either(number, text)}),
  download_action_text: text,
  action_text: text,
  action: pearlAction,
  stock_text: text,
  redeemables: redeemLimits,
});
export type PearlRedeemResult = Read<typeof pearlRedeemResult>;

const pearlStoreFilter = record({id: needed(number), name: needed(text)});
export type PearlStoreFilter = Read<typeof pearlStoreFilter>;

export const pearlStorePage = converted(
  record({
    redeemables: orElse(list(pearlRedeemable), []),
    filters: orElse(list(pearlStoreFilter), []),
    pagination: record({has_more: boolean}),
  }),
  (page, sent) => ({...page, sentCount: countSent(sent, 'redeemables')}),
);
export type PearlStorePage = Read<typeof pearlStorePage>;

const transactionType = oneOf('earn', 'redeem', 'expired');
export type PearlTransactionType = Read<typeof transactionType>;

const pearlTransaction = record({
  date: shownText,
  type: transactionType,
  title: shownText,
  subtitle: shownText,
  /** Negative for pearls that were spent or have expired. */
  value: orElse(number, 0),
  icon: text,
  pending: boolean,
  /** "pending" says the same as the flag. */
  status: text,
});
export type PearlTransaction = Read<typeof pearlTransaction>;

export const pearlsHistory = converted(
  record({
    totalBalance: number,
    transactions: orElse(list(pearlTransaction), []),
    expiring: record({value: orElse(number, 0), subtitle: text, days_until_expiry: number}),
    /** What a tab without entries shows. */
    placeholder: record({
      type: transactionType,
      image: text,
      title: shownText,
      description: shownText,
      button_text: text,
    }),
  }),
  (history, sent) => ({...history, sentCount: countSent(sent, 'transactions')}),
);
export type PearlsHistory = Read<typeof pearlsHistory>;

/** A text, the same in both languages, or a record that names it. */
const pearlLabel = either(text, record({en: text, ar: text, label: text}));
export type PearlLabel = Read<typeof pearlLabel>;

export const pearlIntro = record({
  title: pearlLabel,
  description: pearlLabel,
  image: text,
  cta: pearlLabel,
  footer_note: pearlLabel,
  features: list(
    record({key: text, id: text, icon: text, title: pearlLabel, subtitle: pearlLabel}),
  ),
});
export type PearlIntro = Read<typeof pearlIntro>;

/** It is sent back as it came, a number or a text. */
const interestId = converted(scalar, id => (typeof id === 'boolean' ? undefined : id));
export type InterestId = Read<typeof interestId>;

export const pearlOnboardingContent = record({
  intro: pearlIntro,
  about_you: record({
    title: pearlLabel,
    subtitle: pearlLabel,
    date_of_birth_message: pearlLabel,
    alerts: record({
      date_of_birth_and_citizenship: pearlLabel,
      citizenship: pearlLabel,
      date_of_birth: pearlLabel,
    }),
  }),
  title: pearlLabel,
  subtitle: pearlLabel,
  sections: orElse(
    list(
      record({
        key: needed(text),
        title: pearlLabel,
        items: orElse(list(record({id: needed(interestId), name: pearlLabel, image: text})), []),
      }),
    ),
    [],
  ),
});
export type PearlOnboardingContent = Read<typeof pearlOnboardingContent>;
