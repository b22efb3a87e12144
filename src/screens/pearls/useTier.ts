import {shallowEqual} from 'react-redux';

import {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppSelector} from '@/store/hooks';
import {selectInViewTierDetails} from '@/store/pearls/pearlsSelectors';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';
import type {RootState} from '@/store/store';

const FIRST_LEVEL: number = PEARL_TIER_LEVEL.BRONZE;

/** A customer outside the club stands on the first tier. */
export const selectOwnLevel = (state: RootState): number =>
  selectPearlLoyaltyData(state)?.tier_level || FIRST_LEVEL;

export function selectTierStates(state: RootState) {
  const inView = selectInViewTierDetails(state)?.level;
  const level = inView ?? FIRST_LEVEL;
  const ownLevel = selectOwnLevel(state);
  return {
    isFinalTier: selectPearlsTiers(state).at(-1)?.level === inView,
    isFirstTier: level === FIRST_LEVEL,
    isCurrentTierInView: level === ownLevel,
    /** Still to be reached. */
    isTierLocked: level > ownLevel,
    /** Already passed. */
    isTierUnlocked: level < ownLevel,
  };
}

/** How the tier in view stands against the customer's own. */
export const useTier = () => useAppSelector(selectTierStates, shallowEqual);
