import type {PearlRedeemable} from '@/records/pearls';

/** A reward as it stands for this member. Always a copy: the stored records stay as they came. */
export type OfferedReward = PearlRedeemable & {unRedemptible?: boolean};

export const offerReward = (
  reward: PearlRedeemable,
  isTierLocked: boolean,
  cannotBeRedeemed: readonly number[] = [],
): OfferedReward => ({
  ...reward,
  is_locked: Boolean(reward.is_locked) || isTierLocked,
  unRedemptible: cannotBeRedeemed.includes(reward.id),
});

export type RewardState = 'unavailable' | 'locked' | 'tooDear' | 'redeemable';

export function rewardState(reward: OfferedReward, balance = 0): RewardState {
  if (reward.unRedemptible) {
    return 'unavailable';
  }
  if (reward.is_locked) {
    return 'locked';
  }
  return balance < reward.redeem_price ? 'tooDear' : 'redeemable';
}
