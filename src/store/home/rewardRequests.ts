import {rewardClaimed} from '@/records/routes/addresses';
import {rewardClaim, rewardStatus} from '@/records/routes/rewards';
import {createRouteAction} from '@/store/createRequestAction';

/** Nobody can leave the boxes while one opens: a claim that hangs has to end. */
export const ClaimRewardAction = createRouteAction('home/clainReward', rewardClaim, {
  timeout: 30_000,
});
export const getRewardStatusAction = createRouteAction('home/getRewardStatus', rewardStatus);

export const UpdateRewardAddressAction = createRouteAction(
  'home/updateRewardAddress',
  rewardClaimed,
);
