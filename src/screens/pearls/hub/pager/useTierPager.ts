import {useEffect, useImperativeHandle, useLayoutEffect} from 'react';
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated';

import {haptic} from '@/device/haptics';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectTierInView} from '@/store/pearls/pearlsSelectors';
import {selectPearlsTiers, setTierInView} from '@/store/pearls/pearlsSlice';
import type {RootState} from '@/store/store';

import {useAnimationContext} from './animationContext';

const MOVE = {duration: 340, easing: Easing.bezier(0.25, 0.1, 0.25, 1)};

function selectOwnPage(state: RootState) {
  const level = selectPearlLoyaltyData(state)?.tier_level;
  return Math.max(
    0,
    selectPearlsTiers(state).findIndex(tier => tier.level === level),
  );
}

/** The pager has no page of its own: `progress` follows the tier in view, so the two cannot drift apart. */
export function useTierPager() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const ownPage = useAppSelector(selectOwnPage);
  const page = useAppSelector(selectTierInView);
  /** In pages: 1.5 is halfway from the second tier to the third. */
  const progress = useSharedValue(ownPage);

  useLayoutEffect(() => {
    dispatch(setTierInView(ownPage));
  }, [dispatch, ownPage]);
  useEffect(() => {
    progress.set(withTiming(page, MOVE));
  }, [page, progress]);

  const step = (by: number) => {
    const from = selectTierInView(readState());
    const isMoving = progress.get() !== from;
    if (!isMoving && selectPearlsTiers(readState())[from + by]) {
      haptic('impactLight');
      dispatch(setTierInView(from + by));
    }
  };
  const steps = {goNext: () => step(1), goPrev: () => step(-1)};
  useImperativeHandle(useAnimationContext().pearlsPagerSwipeHandlersRef, () => steps);

  return {page, progress, ...steps};
}
