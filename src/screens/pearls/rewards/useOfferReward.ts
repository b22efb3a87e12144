import type {PearlRedeemable} from '@/records/pearls';
import {useTier} from '@/screens/pearls/useTier';
import {useAppSelector} from '@/store/hooks';
import {selectUserTierConfig} from '@/store/pearls/pearlsSelectors';

import {offerReward} from './rewardState';

/** Gives the function that makes a card's copy of a reward, for the hub and the store alike. */
export function useOfferReward() {
  const {isTierLocked} = useTier();
  const spent = useAppSelector(
    state => selectUserTierConfig(state)?.redeemables?.cannot_be_redeemed,
  );
  return (reward: PearlRedeemable) => offerReward(reward, isTierLocked, spent);
}
