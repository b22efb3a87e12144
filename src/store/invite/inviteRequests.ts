import {ApiClient} from '@/services/api/ApiClient';
import {createRequestAction} from '@/store/createRequestAction';

/** The customer's programme of inviting friends. */
export const getInviteInfo = createRequestAction<unknown>(
  'invite',
  async () => (await ApiClient.post('customer/invite')).data,
);
