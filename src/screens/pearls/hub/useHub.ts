import {useEffect} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {usePearlsLanding} from '@/screens/pearls/shared/usePearlsLanding';
import {selectOwnLevel, useTier} from '@/screens/pearls/useTier';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import {selectUserTierConfig} from '@/store/pearls/pearlsSelectors';
import {selectPearlsTiers} from '@/store/pearls/pearlsSlice';

/** Loads what the hub shows. Only without tiers has it failed: a member's standing is known from the sign-in. */
export function useHub() {
  const dispatch = useAppDispatch();
  const config = useLoad(signal =>
    dispatch(pearlUserTierConfigurationAction(undefined, {signal})).unwrap(),
  );
  const landing = usePearlsLanding(true);
  const hasTiers = useAppSelector(state => selectPearlsTiers(state).length > 0);
  const hasConfig = useAppSelector(state => selectUserTierConfig(state) !== undefined);

  const {tier_name, tier_level} = useAppSelector(selectPearlLoyaltyData) ?? {};
  useEffect(() => {
    if (tier_name && tier_level) {
      AnalyticService.recordEvent('loyalty_hub_viewed', null, {tier_name, tier_level});
    }
  }, [tier_name, tier_level]);

  const isWaiting = hasTiers
    ? !hasConfig && config.status === 'loading'
    : landing.status === 'loading';
  return {
    status: isWaiting ? 'loading' : hasTiers ? 'ready' : 'failed',
    failure: landing.failure,
    retry: () => {
      config.retry();
      landing.retry();
    },
  } as const;
}

/** The line in the bar that says how the tier in view stands. */
export function useHubTitle(): string {
  const text = useText();
  const {isTierLocked, isTierUnlocked, isFinalTier} = useTier();
  const ownLevel = useAppSelector(selectOwnLevel);
  const count = useAppSelector(state => selectPearlsTiers(state).length);
  if (isTierUnlocked) {
    return text('unlocked', 'Unlocked');
  }
  if (isTierLocked) {
    return text('locked', 'Locked');
  }
  return isFinalTier
    ? text('you_are_at_the_top', 'You are at the top')
    : `${text('your_level', 'Your Level')} ${ownLevel}/${count}`;
}
