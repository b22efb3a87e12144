import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {movaroPearlsLandingAction} from '@/store/pearls/pearlsRequests';
import {selectPearls} from '@/store/pearls/pearlsSlice';

/** Asks for the club's landing while no tiers are held, and when those held were made for another level. */
export function usePearlsLanding(has_joined: boolean, isWanted = true) {
  const dispatch = useAppDispatch();
  const level = useAppSelector(state => selectPearlLoyaltyData(state)?.tier_level);
  const isHeld = useAppSelector(state => {
    const {tiers, landingLevel} = selectPearls(state);
    return tiers.length > 0 && landingLevel === level;
  });
  const isDue = isWanted && !isHeld;
  const landing = useLoad(
    async signal =>
      isDue && (await dispatch(movaroPearlsLandingAction({has_joined}, {signal})).unwrap()),
    [isDue, level],
  );

  // Home and the account stay open for the whole run, and offer no other try.
  const isFocused = useIsFocused();
  const catchUp = useEffectEvent(() => landing.status === 'failed' && landing.retry());
  useEffect(() => {
    if (isFocused) {
      catchUp();
    }
  }, [isFocused]);
  return landing;
}
