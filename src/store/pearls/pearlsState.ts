import type {PearlFaq, PearlLevels, PearlRedeemable, PearlTier} from '@/records/pearls';
import type {
  PearlOnboardingContent,
  PearlsHistory,
  PearlStoreFilter,
  PearlTransactionType,
  PearlUserTierConfig,
} from '@/records/pearlsClub';

export type PearlsState = {
  store: {
    redeemables: PearlRedeemable[];
    filters: PearlStoreFilter[];
    has_more: boolean;
    /** The first page has not come yet. */
    loading: boolean;
    /** Any page is under way. */
    isFetching: boolean;
    /** Only this request may still write here. */
    latestRequest?: string;
  };
  pearl_interests_data?: PearlOnboardingContent;
  /** The joining content is under way. */
  loading: boolean;
  /** The join itself is under way. */
  pearl_intrest_loading: boolean;
  historyLoading: boolean;
  /** The last answer of each tab. */
  historyData: Partial<Record<PearlTransactionType, PearlsHistory>>;
  join_club_image?: string;
  join_club_banner?: string;
  tiers: PearlTier[];
  faqs: PearlFaq[];
  levels: PearlLevels | null;
  terms_and_conditions: string | null;
  hub_config?: {show_pearl_store_locked_tier: boolean; show_pearl_store_prev_tier: boolean};
  /** The member's level when the held landing was asked for; none for a customer outside the club. */
  landingLevel?: number;
  userTierConfig?: PearlUserTierConfig;
  /** The member's first tier configuration is under way. */
  landingLoading: boolean;
  /** The place in `tiers` of the one that the hub shows. */
  tierInView: number;
  /** From a redemption's request until the sheet or alert that answers it is open. */
  isRedeeming: boolean;
  /** Counts failed requests too: one without an answer may have gone through. */
  endedRedemptions: number;
};

export const initialState: PearlsState = {
  store: {redeemables: [], filters: [], has_more: true, loading: true, isFetching: false},
  loading: false,
  pearl_intrest_loading: false,
  historyLoading: false,
  historyData: {},
  tiers: [],
  faqs: [],
  levels: null,
  terms_and_conditions: null,
  landingLoading: false,
  tierInView: 0,
  isRedeeming: false,
  endedRedemptions: 0,
};
