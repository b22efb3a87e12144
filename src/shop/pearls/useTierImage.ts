import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';

import {findCurrentTier} from './pearlFigures';

/** The picture of the tier with this name; else that of the customer's own, if there is one. */
export const useTierImage = (name?: string | null) =>
  useAppSelector(state => {
    const tiers = selectPearlsTiers(state);
    const named = name ? tiers.find(tier => tier.name?.toLowerCase() === name.toLowerCase()) : null;
    return named?.image || findCurrentTier(tiers, selectPearlLoyaltyData(state))?.image;
  });
