import {ApiClient} from '@/services/api/ApiClient';
import {createRequestAction} from '@/store/createRequestAction';

type Id = number | string;

/** Tells where a won reward goes. A refusal comes as a `status` other than 200. */
export const UpdateRewardAddressAction = createRequestAction<
  {status?: number; message_en?: string},
  {reward_id: Id; address_id: Id}
>(
  'home/updateRewardAddress',
  async body => (await ApiClient.post('customer/reward/claimed', body)).data,
);
