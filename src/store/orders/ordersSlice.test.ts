import type {OrderRow} from '@/records/orderList';
import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {CURRENT_ORDERS, getOrdersActionHome} from './homeOrdersRequest';
import {FIRST_ORDERS, getOrdersAction, loadMoreOrdersAction} from './ordersRequests';
import {setFragmentIndex} from './ordersSlice';
import {selectOrdersByTab} from './selectors';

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

it('keeps the newest list of running orders when an older one comes after it', () => {
  const {store} = createAppStore();
  const {pending, fulfilled} = getOrdersActionHome;
  const answer = (requestId: string, order_list: OrderRow[]) =>
    store.dispatch(
      fulfilled({order_list, sentCount: order_list.length}, requestId, CURRENT_ORDERS),
    );
  store.dispatch(pending('before the order', CURRENT_ORDERS));
  store.dispatch(pending('after it', CURRENT_ORDERS));
  const order = {id: 1} as OrderRow;
  answer('after it', [order]);
  answer('before the order', []);
  expect(store.getState().orders.ordeListHome).toEqual([order]);
});
