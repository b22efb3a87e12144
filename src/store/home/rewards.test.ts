import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';

import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {getLandingDetailsAction} from './landingRequests';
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

it.each([
  ['first', 20, 200],
  ['last', 400, 20],
])('keeps the gifts on show while home is loaded anew, and they come %s', async (_, own, open) => {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  await store.dispatch(getLandingDetailsAction()).unwrap();
  let isShown = true;
  store.subscribe(() => (isShown &&= store.getState().home.gift_info !== null));
  faultsIn(getWorld('default')).push(
    {path: 'customer/landing', delay_ms: own},
    {path: 'public/landing', delay_ms: open},
  );
  await store.dispatch(getLandingDetailsAction()).unwrap();
  expect(isShown).toBe(true);
});
