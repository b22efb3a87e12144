import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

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
