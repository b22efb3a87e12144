import {Hono} from 'hono';

import type {Asked, TownEnv} from '@dev-backend/asked';
import {ownLanding} from '@dev-backend/home/widgets';
import {serve, serveCustomer} from '@dev-backend/serve';
import {customerRecord, TIERS} from '@dev-backend/town/accounts';
import {bannerPicture, pearlPicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import type {pearlTier} from '@/records/pearls';
import {loyaltyLandingGet} from '@/records/routes/pearls';
import {loyaltyGet} from '@/records/routes/pearlsClub';
import type {Sent} from '@/records/shape';

import {expiringOf, expiryWords, movementsOf} from './account';
import {benefitsOf, bubbleOf, levelFacts} from './benefits';
import {questionsOf} from './questions';
import {cannotBeRedeemed, tierRewards} from './rewards';
import {LEVELS, spaced, TIER_BOUNDS} from './tiers';

const {SILVER, GOLD, PLATINUM, DIAMOND} = PEARL_TIER_LEVEL;

/** The club's landing and a member's standing. */
export const pearlRoutes = new Hono<TownEnv>();

const GLOWS = {
  1: ['#C95909'],
  2: ['#AF7ABF'],
  3: ['#FFA742'],
  4: ['#E273A3'],
  5: ['#EFE6FF', '#FFDBFC'],
};

const FILLS: Partial<Record<PEARL_TIER_LEVEL, string[]>> = {
  [SILVER]: ['#C2B5D5', '#9687AD'],
  [GOLD]: ['#FBC977', '#F7A465'],
  [DIAMOND]: ['#9FA8F0', '#B994F0'],
};

/** On their own glow, these tiers need darker letters than the app's. */
const INKS: Partial<Record<PEARL_TIER_LEVEL, string>> = {
  [SILVER]: '#75648F',
  [PLATINUM]: '#A55A8A',
  [DIAMOND]: '#7A5CC4',
};

function tierOf(asked: Asked, level: PEARL_TIER_LEVEL): Sent<typeof pearlTier> {
  const {origin} = asked;
  const {to, retain} = TIER_BOUNDS[level];
  const ink = INKS[level];
  return {
    id: level,
    level,
    name: say(TIERS[level], asked),
    image: pearlPicture(origin, level),
    max_value: level === SILVER ? String(to) : to,
    retain_value: retain || null,
    benefits: benefitsOf(asked, level),
    redeemables: tierRewards(asked, level),
    has_more_redeemables: true,
    bubble: bubbleOf(asked, level),
    // The colours that are left out are the app's own.
    ui_config: {
      bg_colors: GLOWS[level],
      progress_colors: FILLS[level],
      greeting_text_colors: ink ? [ink, ink, ink] : undefined,
      pearl_icon: pearlPicture(origin, level, 'coin'),
      pearl_video: `${origin}/pictures/clips/${TIERS[level][0].toLowerCase()}.mp4`,
    },
  };
}

function levelOf(asked: Asked, level: PEARL_TIER_LEVEL) {
  const {from, to} = TIER_BOUNDS[level];
  return {
    level,
    name: say(TIERS[level], asked),
    range:
      level === DIAMOND
        ? say([`From ${spaced(from)} pearls`, `من ${from} لؤلؤة`], asked)
        : say(
            [`${spaced(from)} to ${spaced(to - 1)} pearls`, `من ${from} إلى ${to - 1} لؤلؤة`],
            asked,
          ),
    icon: pearlPicture(asked.origin, level),
    items: levelFacts(asked, level),
  };
}

serve(pearlRoutes, loyaltyLandingGet, asked => ({
  data: {
    join_club_image: bannerPicture(asked, {
      shape: 'strip',
      title: ['Join the Pearls Club', 'انضم إلى نادي اللآلئ'],
      action: ['Join', 'انضم'],
      motif: '🦪 💎',
      seed: 4,
    }),
    join_club_banner: bannerPicture(asked, {
      shape: 'strip',
      title: ['Earn pearls as you order', 'اكسب لآلئ مع كل طلب'],
      action: ['Join', 'انضم'],
      motif: '🦪 ✨',
      seed: 4,
    }),
    tiers: LEVELS.map(level => tierOf(asked, level)),
    faqs: questionsOf(asked),
    levels_and_benefits: {
      title: say(['Levels & Benefits', 'المستويات والمزايا'], asked),
      tiers: LEVELS.map(level => levelOf(asked, level)),
    },
    terms_and_conditions: `${asked.origin}/w/${asked.world.name}/site/${say(['en', 'ar'], asked)}/pearls`,
    show_pearl_store_locked_tier: true,
    show_pearl_store_prev_tier: false,
  },
}));

serveCustomer(pearlRoutes, loyaltyGet, asked => {
  const {account} = asked;
  if (!account.pearls) {
    return {data: {}};
  }
  const name = say(TIERS[account.pearls.tier], asked);
  const expiring = expiringOf(asked);
  const pending = movementsOf(asked).reduce((sum, one) => sum + (one.pending ? one.value : 0), 0);
  return {
    data: {
      loyalty_data: customerRecord(account, asked).loyalty_data,
      widget: ownLanding(asked).loyalty_info?.widget,
      redeemables: {cannot_be_redeemed: cannotBeRedeemed(asked)},
      greeting: say([`Welcome to ${name}`, `أهلاً بك في ال${name}`], asked),
      pearl_info: {
        expiring_pearls: expiring && {
          value: expiring.value,
          subtitle: say(expiryWords(expiring.days), asked),
        },
        pending_pearls: {value: pending, subtitle: say(['Pending', 'قيد الانتظار'], asked)},
      },
    },
  };
});
