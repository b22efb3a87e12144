import {FoodDelivery} from '@/device/liveActivity';
import type {OrderRow} from '@/records/orderList';
import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {CURRENT_ORDERS, getOrdersActionHome} from './homeOrdersRequest';
import {FIRST_ORDERS, getOrdersAction, loadMoreOrdersAction} from './ordersRequests';
import {setFragmentIndex} from './ordersSlice';
import {selectOrdersByTab} from './selectors';

jest.mock('@/device/liveActivity', () => ({FoodDelivery: {endAllActivities: jest.fn()}}));

it('files pages under the segment that asked, without doubles', async () => {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  const counts = () =>
    [0, 1, 2].map(segment => selectOrdersByTab(store.getState(), segment, 'PAST').length);

  const first = store.dispatch(getOrdersAction({...FIRST_ORDERS, segment: 1}));
  store.dispatch(setFragmentIndex(2));
  await first;
  await store.dispatch(loadMoreOrdersAction({...FIRST_ORDERS, start: 18, end: 38, segment: 1}));
  expect(counts()).toEqual([0, 38, 0]);

  await store.dispatch(getOrdersAction(FIRST_ORDERS));
  expect(counts()).toEqual([20, 38, 0]);
  expect(selectOrdersByTab(store.getState(), 0)).toEqual([]);
});

describe('an older list of running orders that comes late', () => {
  const {pending, fulfilled, rejected} = getOrdersActionHome;
  const order = {id: 1} as OrderRow;
  const answer = (requestId: string, order_list: OrderRow[]) =>
    fulfilled({order_list, sentCount: order_list.length}, requestId, CURRENT_ORDERS);
  function askTwice() {
    const {store} = createAppStore();
    store.dispatch(pending('first', CURRENT_ORDERS));
    store.dispatch(answer('first', []));
    jest.mocked(FoodDelivery!.endAllActivities).mockClear();
    store.dispatch(pending('older', CURRENT_ORDERS));
    store.dispatch(pending('newest', CURRENT_ORDERS));
    return store;
  }

  it('changes neither home nor the lock screen', () => {
    const store = askTwice();
    store.dispatch(answer('newest', [order]));
    store.dispatch(answer('older', []));
    expect(store.getState().orders.ordeListHome).toEqual([order]);
    expect(FoodDelivery!.endAllActivities).not.toHaveBeenCalled();
  });

  it('counts until another has come', () => {
    const store = askTwice();
    store.dispatch(answer('older', [order]));
    expect(store.getState().orders.ordeListHome).toEqual([order]);
    store.dispatch(answer('newest', []));
    expect(store.getState().orders.ordeListHome).toEqual([]);
  });

  it('counts when the newest has failed', () => {
    const store = askTwice();
    store.dispatch(rejected(new Error('No answer'), 'newest', CURRENT_ORDERS));
    store.dispatch(answer('older', [order]));
    expect(store.getState().orders.ordeListHome).toEqual([order]);
  });
});
