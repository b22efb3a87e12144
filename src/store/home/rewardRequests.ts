import {rewardClaimed} from '@/records/routes/addresses';
import {createRouteAction} from '@/store/createRequestAction';

export const UpdateRewardAddressAction = createRouteAction(
  'home/updateRewardAddress',
  rewardClaimed,
);
