import {rewardClaimed} from '@/records/routes/addresses';
import {rewardClaim, rewardStatus} from '@/records/routes/rewards';
import {createRouteAction} from '@/store/createRequestAction';

/** Nobody can leave the boxes while one opens, and the form of a gift's address waits too. */
const PATIENCE = {timeout: 30_000};

export const ClaimRewardAction = createRouteAction('home/clainReward', rewardClaim, PATIENCE);
export const getRewardStatusAction = createRouteAction('home/getRewardStatus', rewardStatus);

export const UpdateRewardAddressAction = createRouteAction(
  'home/updateRewardAddress',
  rewardClaimed,
  PATIENCE,
);
