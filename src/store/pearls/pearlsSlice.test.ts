import {holdAnswer} from '@test/holdAnswer';

import {ApiClient} from '@/services/api/ApiClient';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {
  pearlRedeemAction,
  pearlStoreAction,
  pearlUserInterestsList,
  pearlUserTierConfigurationAction,
} from './clubRequests';
import {
  selectPearlStore,
  selectPearlStoreFilters,
  selectPearlStoreHasMore,
  selectUserTierConfig,
} from './pearlsSelectors';
import {resetStore} from './pearlsSlice';

function signedIn() {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-113'));
  return store;
}
const answer = (data: unknown) =>
  jest.spyOn(ApiClient, 'request').mockResolvedValueOnce({status: 200, data: {data}});

it('adds pages, keeps the first chips, and ends the paging on a short page', async () => {
  const store = signedIn();
  const page = async (start: number, ids: (number | null)[], chip: string) => {
    answer({
      redeemables: ids.map(id => ({id})),
      filters: [{id: 1, name: chip}],
      pagination: {has_more: true},
    });
    await store.dispatch(pearlStoreAction({start, limit: 2}));
    const state = store.getState();
    return [selectPearlStore(state).map(({id}) => id), selectPearlStoreHasMore(state)];
  };

  expect(await page(0, [1, 2], 'First')).toEqual([[1, 2], true]);
  expect(await page(2, [3], 'Second')).toEqual([[1, 2, 3], false]);
  // The second reward cannot be read, and still fills its page.
  expect(await page(0, [8, null], 'Third')).toEqual([[8], true]);
  expect(selectPearlStoreFilters(store.getState())).toEqual([{id: 1, name: 'First'}]);
});

it('drops a page that comes after the store has closed', async () => {
  const store = signedIn();
  const late = holdAnswer('public/loyalty/store');
  const request = store.dispatch(pearlStoreAction({tier_id: 3, start: 0, limit: 16}));
  await late.isAnswered();
  store.dispatch(resetStore());
  await late.release();

  expect((await request.unwrap()).redeemables).not.toEqual([]);
  expect(selectPearlStore(store.getState())).toEqual([]);
});

it.each([
  [{redeemables: {cannot_be_redeemed: [4, 7]}}, [4, 7]],
  [{redeemables: {cannot_be_redeemed: []}}, []],
  [{title: 'Enjoy'}, [4]],
  [null, [4]],
])('after the redeem result %j the blocked rewards are %j', async (result, blocked) => {
  const store = signedIn();
  answer({redeemables: {cannot_be_redeemed: [4]}});
  await store.dispatch(pearlUserTierConfigurationAction());
  answer(result);
  await store.dispatch(pearlRedeemAction({redeemable_id: 7})).unwrap();

  expect(selectUserTierConfig(store.getState())?.redeemables?.cannot_be_redeemed).toEqual(blocked);
});

it("lays the tier configuration over the member's standing and home's widget", async () => {
  const store = signedIn();
  store.dispatch(updateUserData({loyalty_data: {tier_level: 3, available_pearls: 10}}));
  answer({loyalty_data: {available_pearls: '4'}, widget: {subtitle: '4 pearls'}});
  await store.dispatch(pearlUserTierConfigurationAction());

  expect(store.getState().auth.userData.loyalty_data).toEqual({tier_level: 3, available_pearls: 4});
  expect(store.getState().home.loyalty_info?.widget).toMatchObject({subtitle: '4 pearls'});
});

it.each([
  ['the status of its body', '400', {message: 'Choose one.', status: 302}],
  ['what leads to the sign-in', '401', expect.objectContaining({code: '401'})],
])('rejects a refused join with %s', async (_, code, rejection) => {
  const refusal = {message: 'Choose one.', code, response: {status: 400, data: {status: 302}}};
  jest.spyOn(ApiClient, 'request').mockRejectedValueOnce(refusal);

  await expect(
    signedIn()
      .dispatch(pearlUserInterestsList({preferences: {}}))
      .unwrap(),
  ).rejects.toEqual(rejection);
});
