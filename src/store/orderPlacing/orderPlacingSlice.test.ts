import {verifyReply} from '@/records/verify';
import {createAppStore} from '@/store/store';

import {
  openCheckout,
  responseOperation,
  selectOrderPlacing,
  updateSheduledOrderStatus,
} from './orderPlacingSlice';

it.each([
  ['is still for later with one thing more', ['pizza', 'cake', 'tea'], true],
  ['is for now again without the shop that only takes orders for later', ['pizza'], false],
])('an order that had to be scheduled %s', (_, lines, isScheduleOrder) => {
  const {store} = createAppStore();
  store.dispatch(openCheckout({id: 'first', lines: ['pizza', 'cake']}));
  store.dispatch(responseOperation({data: verifyReply.read({isScheduleOrderFourced: 1})!}));
  store.dispatch(updateSheduledOrderStatus({isScheduleOrder: true}));
  store.dispatch(openCheckout({id: 'second', lines}));
  expect(selectOrderPlacing(store.getState())).toMatchObject({isScheduleOrder});
});
