import type {PearlTransactionType} from '@/records/pearlsClub';
import {isSameId} from '@/records/shape';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import type {RootState} from '@/store/store';

import {selectPearls, selectPearlsTiers} from './pearlsSlice';

export const selectPearlsFaqs = (state: object) => selectPearls(state).faqs;
export const selectPearlsTermsAndConditions = (state: object) =>
  selectPearls(state).terms_and_conditions;
export const selectPearlsLevels = (state: object) => selectPearls(state).levels;
export const selectPearlsLandingLoading = (state: object) => selectPearls(state).landingLoading;
export const selectPearlHubConfig = (state: object) => selectPearls(state).hub_config;

export const selectTierInView = (state: object) => selectPearls(state).tierInView;
export const selectInViewTierDetails = (state: object) =>
  selectPearlsTiers(state)[selectTierInView(state)];
export const selectInViewTierBubbles = (state: object) => selectInViewTierDetails(state)?.bubble;
export const selectCurrentTierBenefits = (state: object) =>
  selectInViewTierDetails(state)?.benefits;
export const selectCurrentTierRedeemables = (state: object) =>
  selectInViewTierDetails(state)?.redeemables;

/** The member's own tier; none for a customer outside the club. */
export function selectCurrentTierDetails(state: RootState) {
  const tiers = selectPearlsTiers(state);
  const {tier_level, tier_id} = selectPearlLoyaltyData(state) ?? {};
  return (
    tiers.find(({level}) => level === tier_level) ?? tiers.find(({id}) => isSameId(id, tier_id))
  );
}

export const selectUserTierConfig = (state: object) => selectPearls(state).userTierConfig;
export const selectUserPearlInfo = (state: object) => selectUserTierConfig(state)?.pearl_info;

/** None while the held one is for another tier: a profile may tell of a new level before the club does. */
export function selectUserGreeting(state: RootState) {
  const {greeting, loyalty_data} = selectUserTierConfig(state) ?? {};
  const ownLevel = selectPearlLoyaltyData(state)?.tier_level;
  return (loyalty_data?.tier_level ?? ownLevel) === ownLevel ? greeting : undefined;
}

export const selectIsRedeeming = (state: object) => selectPearls(state).isRedeeming;
/** A page that tells of spent pearls asks anew when this changes. */
export const selectEndedRedemptions = (state: object) => selectPearls(state).endedRedemptions;

export const selectPearlStore = (state: object) => selectPearls(state).store.redeemables;
export const selectPearlStoreFilters = (state: object) => selectPearls(state).store.filters;
/** No screen uses it. */
export const selectPearlStoreLoading = (state: object) => selectPearls(state).store.loading;
/** No screen uses it. */
export const selectPearlStoreIsFetching = (state: object) => selectPearls(state).store.isFetching;
export const selectPearlStoreHasMore = (state: object) => selectPearls(state).store.has_more;

export const selectPearlsInterestsData = (state: object) =>
  selectPearls(state).pearl_interests_data;
export const selectPearlsLoading = (state: object) => selectPearls(state).loading;

export const selectPearlsHistory = (state: object, type: PearlTransactionType) =>
  selectPearls(state).historyData[type];
