import {selectProType, updateAuthToken} from '@/store/auth/authSlice';
import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {basketStore} from '@test/carts';

import {getSubscriptionDetailsAction, movaroProConfigAction} from './proSubscriptionRequests';
import {selectSelectedPlanItem, selectSubscriptionDetails} from './proSubscriptionSelectors';
import {selectPlan, selectProSubscription, setPlanType} from './proSubscriptionSlice';

async function storeOf(customer: number) {
  const store = await basketStore();
  store.dispatch(updateAuthToken(`t-${customer}`));
  return store;
}

it('follows the type with its first plan, but keeps a custom one', async () => {
  const {dispatch, getState} = await storeOf(102);
  const selected = () => selectSelectedPlanItem(getState())?.id;
  await dispatch(movaroProConfigAction({}));
  expect(selected()).toBe(11);
  dispatch(setPlanType(2));
  expect(selected()).toBe(21);
  dispatch(selectPlan(31));
  dispatch(setPlanType(1));
  expect(selected()).toBe(31);
});

it('keeps the offer when a later configuration is refused', async () => {
  const {dispatch, getState} = await storeOf(102);
  await dispatch(movaroProConfigAction({voucher_code: 'pro30'}));
  await expect(
    dispatch(movaroProConfigAction({voucher_code: 'PROOLD'})).unwrap(),
  ).rejects.toMatchObject({
    proConfigError: 'voucher_error',
    details: {title: 'This code does not work'},
  });
  expect(selectProSubscription(getState())).toMatchObject({
    isLoading: false,
    is_voucher_subscription: true,
    pro_voucher_code: 'pro30',
  });
});

it.each([
  [{answer: 'none'}, 'single'],
  [{answer: 'garbage'}, 'single'],
  [{status: 503}, 'single'],
  [{status: 404}, undefined],
] as const)('after details that fail with %j the membership is %s', async (fault, type) => {
  const {dispatch, getState} = await storeOf(121);
  await dispatch(getSubscriptionDetailsAction());
  faultsIn(getWorld('default')).push({path: 'customer/rpro/subscription', ...fault});
  await dispatch(getSubscriptionDetailsAction());

  expect(selectProType(getState())).toBe(type);
  expect(selectSubscriptionDetails(getState())?.pro_data?.pro_type).toBe(type);
});
