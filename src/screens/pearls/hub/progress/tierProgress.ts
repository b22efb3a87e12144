import {selectTierStates} from '@/screens/pearls/useTier';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {selectInViewTierDetails, selectTierInView} from '@/store/pearls/pearlsSelectors';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';
import type {RootState} from '@/store/store';

/** How far a count is on the way between two bounds, from 0 to 1. A way without a length is done once it is reached. */
export function shareOfTier(count: number, lower: number, upper: number): number {
  if (upper <= lower) {
    return count > 0 && count >= lower ? 1 : 0;
  }
  return Math.min(1, Math.max(0, count - lower) / (upper - lower));
}

/** The figures of the tier in view. A tier begins where the one before it ends. */
export function selectTierProgress(state: RootState) {
  const {isTierLocked, isTierUnlocked} = selectTierStates(state);
  const {max_value: upper = 0, retain_value: retain = 0} = selectInViewTierDetails(state) ?? {};
  const lower = selectPearlsTiers(state)[selectTierInView(state) - 1]?.max_value ?? 0;
  const count = selectPearlLoyaltyData(state)?.progress_pearls ?? 0;
  return {
    count,
    upper,
    retain,
    fraction: isTierLocked ? 0 : isTierUnlocked ? 1 : shareOfTier(count, lower, upper),
    retainFraction: shareOfTier(retain, lower, upper),
  };
}
