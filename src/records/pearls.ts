import {PEARL_TIER_LEVEL} from '@/constants/enumerations';

import {fact, shownText, target} from './common';
import {
  boolean,
  colour,
  converted,
  either,
  list,
  money,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from './shape';

const {BRONZE} = PEARL_TIER_LEVEL;

/** Where a customer stands in the pearls club. A reply may bring only the fields that changed. */
export const loyalty = record({
  /** A `PEARL_TIER_LEVEL`, or one above them; 0 for a customer outside the club. */
  tier_level: number,
  tier_id: number,
  tier_name: text,
  available_pearls: money,
  progress_pearls: money,
  icon: text,
});
export type Loyalty = Read<typeof loyalty>;

/** A word such as "type:wallet", or what the service dispatcher opens. */
export const pearlAction = either(text, target);
export type PearlAction = Read<typeof pearlAction>;

/** The sheet that explains a benefit or a bubble. */
const pearlInfo = record({
  title: text,
  description: text,
  footer: text,
  image: text,
  action_text: text,
  action: pearlAction,
});

export const pearlBubble = record({
  /** What stands between two "#" is bold. */
  text: shownText,
  /** "info" shows a chevron, anything else the order button. */
  type: text,
  fire: boolean,
  info: record({...pearlInfo.fields, filter: record({platform_id: number, filter_id: number})}),
});
export type PearlBubble = Read<typeof pearlBubble>;

export const pearlBenefit = record({
  id: number,
  name: text,
  landing_name: text,
  value: text,
  landing_value: text,
  image: text,
  is_upcoming: boolean,
  is_locked: boolean,
  info: pearlInfo,
});
export type PearlBenefit = Read<typeof pearlBenefit>;

export const pearlRedeemable = record({
  id: needed(number),
  name: shownText,
  image: text,
  redeem_price: orElse(money, 0),
  is_locked: boolean,
  stock_text: text,
});
export type PearlRedeemable = Read<typeof pearlRedeemable>;

/** An unreadable colour keeps its place, since each place has its own use. */
const colours = list(orElse(colour, ''));

/** The lowest tier comes first, so the place serves where a tier does not tell its level. */
const withLevels = <Tier extends {level?: number}>(tiers: Tier[]) =>
  tiers.map((tier, place) => ({...tier, level: tier.level ?? place + BRONZE}));

export const pearlTier = record({
  id: number,
  level: number,
  name: text,
  image: text,
  /** The pearls that complete the tier. */
  max_value: number,
  /** The pearls that keep a member on it. */
  retain_value: number,
  benefits: list(pearlBenefit),
  /** The first few; the store has all. */
  redeemables: list(pearlRedeemable),
  has_more_redeemables: boolean,
  bubble: pearlBubble,
  ui_config: record({
    bg_colors: colours,
    shadow_colors: colours,
    progress_colors: colours,
    greeting_text_colors: colours,
    pearl_icon: text,
    pearl_video: text,
    locked_preview: text,
  }),
});
export type PearlTier = Read<typeof pearlTier> & {level: number};

const pearlFaq = record({question: needed(text), answer: shownText});
export type PearlFaq = Read<typeof pearlFaq>;

const pearlLevels = record({
  title: text,
  tiers: orElse(
    converted(
      list(
        record({
          level: number,
          name: shownText,
          range: shownText,
          icon: text,
          items: orElse(list(fact), []),
        }),
      ),
      withLevels,
    ),
    [],
  ),
});
export type PearlLevels = Read<typeof pearlLevels>;

/** With a host: an iPhone's web view takes any other text for a file, and ends the app when it is none. */
const webAddress = converted(text, sent =>
  /^https?:\/\/[^\s/]/i.test(sent.trim()) ? sent.trim() : undefined,
);

export const pearlsLanding = record({
  join_club_image: shownText,
  join_club_banner: shownText,
  /** The lowest first. */
  tiers: orElse(converted(list(pearlTier), withLevels), []),
  faqs: orElse(list(pearlFaq), []),
  levels_and_benefits: pearlLevels,
  /** The address of the page "How it works". */
  terms_and_conditions: webAddress,
  show_pearl_store_locked_tier: orElse(boolean, false),
  show_pearl_store_prev_tier: orElse(boolean, false),
});
export type PearlsLanding = Read<typeof pearlsLanding>;
