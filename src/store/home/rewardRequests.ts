import {rewardClaimed} from '@/records/routes/addresses';
import {rewardClaim, rewardStatus} from '@/records/routes/rewards';
import {createRouteAction} from '@/store/createRequestAction';

export const ClaimRewardAction = createRouteAction('home/clainReward', rewardClaim);
export const getRewardStatusAction = createRouteAction('home/getRewardStatus', rewardStatus);

export const UpdateRewardAddressAction = createRouteAction(
  'home/updateRewardAddress',
  rewardClaimed,
);
