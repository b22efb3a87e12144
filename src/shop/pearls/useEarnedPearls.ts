import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';
import type {RootState} from '@/store/store';

import {findCurrentTier, getPearlsFromPrice} from './pearlFigures';
import {useLoyaltyExperiment} from './useLoyaltyExperiment';

function earnsPearls(state: RootState) {
  const loyalty = selectPearlLoyaltyData(state);
  return Boolean(
    state.splash.splashData.is_loyalty_program_enabled &&
    state.auth.isLogin &&
    loyalty &&
    // Outside the club nothing is earned, though `findCurrentTier` lends such a customer the first tier.
    loyalty.tier_level !== 0 &&
    findCurrentTier(selectPearlsTiers(state), loyalty),
  );
}

/** The figure for `ProductLoyaltyBadges`; null for a customer who is not to see pearls. */
export function useEarnedPearls(price: number | undefined): number | null {
  const isEligible = useAppSelector(earnsPearls);
  const rate = useAppSelector(state => state.splash.splashData.loyalty_conversion_rate);
  const isInTestGroup = useLoyaltyExperiment(isEligible);
  return isEligible && isInTestGroup ? getPearlsFromPrice(price, rate) : null;
}
