import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {basketStore} from '@test/carts';

import {membership} from '@/records/customer';
import {selectProType, updateAuthToken} from '@/store/auth/authSlice';

import {getSubscriptionDetailsAction, movaroProConfigAction} from './proSubscriptionRequests';
import {selectSelectedPlanItem, selectSubscriptionDetails} from './proSubscriptionSelectors';
import {selectPlan, selectProSubscription, setPlanType} from './proSubscriptionSlice';

async function storeOf(customer: number) {
  const store = await basketStore();
  store.dispatch(updateAuthToken(`t-${customer}`));
  return store;
}

it('follows the type with its first plan, but keeps a custom one', async () => {
  const store = await storeOf(102);
  const selected = () => selectSelectedPlanItem(store.getState())?.id;
  await store.dispatch(movaroProConfigAction({}));
  expect(selected()).toBe(11);
  store.dispatch(setPlanType(2));
  expect(selected()).toBe(21);
  store.dispatch(selectPlan(31));
  store.dispatch(setPlanType(1));
  expect(selected()).toBe(31);
});

it('keeps the offer when a later configuration is refused', async () => {
  const store = await storeOf(102);
  await store.dispatch(movaroProConfigAction({voucher_code: 'pro30'}));
  await expect(
    store.dispatch(movaroProConfigAction({voucher_code: 'PROOLD'})).unwrap(),
  ).rejects.toMatchObject({
    proConfigError: 'voucher_error',
    details: {title: 'This code does not work'},
  });
  expect(selectProSubscription(store.getState())).toMatchObject({
    isLoading: false,
    is_voucher_subscription: true,
    pro_voucher_code: 'pro30',
  });
});

it.each([[true], [1], ['family']])('takes a membership of the type %j for one', type => {
  expect(membership.read({pro_type: type})?.pro_type).toBe(String(type));
});

it.each([[false], [0], ['0'], [''], [null]])('takes the type %j for no membership', type => {
  expect(membership.read({pro_type: type})?.pro_type).toBeUndefined();
});

it.each([
  [{answer: 'none'}, 'single'],
  [{answer: 'garbage'}, 'single'],
  [{status: 503}, 'single'],
  [{status: 404}, undefined],
] as const)('after details that fail with %j the membership is %s', async (fault, type) => {
  const store = await storeOf(121);
  await store.dispatch(getSubscriptionDetailsAction());
  faultsIn(getWorld('default')).push({path: 'customer/rpro/subscription', ...fault});
  await store.dispatch(getSubscriptionDetailsAction());

  expect(selectProType(store.getState())).toBe(type);
  expect(selectSubscriptionDetails(store.getState())?.pro_data?.pro_type).toBe(type);
});
