import {rewardClaimed} from '@/records/routes/addresses';
import {createRouteAction} from '@/store/createRequestAction';

// TODO(challenge): a success clears `address_info` of the home partition's `reward`.
export const UpdateRewardAddressAction = createRouteAction(
  'home/updateRewardAddress',
  rewardClaimed,
);
