import {holdAnswer} from '@test/holdAnswer';

import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {ClaimRewardAction, getRewardStatusAction} from './rewardRequests';

it('keeps the question for a gift’s address when a status from before the claim comes late', async () => {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  const {data} = await store.dispatch(getRewardStatusAction()).unwrap();
  const status = holdAnswer('customer/reward/status');
  void store.dispatch(getRewardStatusAction());
  await status.isAnswered();
  const reward_id = data.gift_info?.id ?? 0;
  // The fourth box holds a gift that has to be sent.
  await store.dispatch(ClaimRewardAction({reward_id, selected_index: 3})).unwrap();
  await status.release();
  expect(store.getState().home.reward.address_info).toMatchObject({reward_id});
});
