import {rewardClaimed} from '@/records/routes/addresses';
import {rewardClaim, rewardStatus} from '@/records/routes/rewards';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

/** Nobody can leave the boxes while one opens. */
export const ClaimRewardAction = createRouteAction('home/clainReward', rewardClaim, REPEATABLE);
export const getRewardStatusAction = createRouteAction('home/getRewardStatus', rewardStatus);

export const UpdateRewardAddressAction = createRouteAction(
  'home/updateRewardAddress',
  rewardClaimed,
  REPEATABLE,
);
