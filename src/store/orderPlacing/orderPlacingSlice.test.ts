import {verifyReply} from '@/records/verify';
import {createAppStore} from '@/store/store';

import {
  openCheckout,
  responseOperation,
  selectOrderPlacing,
  updateSheduledOrderStatus,
} from './orderPlacingSlice';

it.each([
  ['is still for later with one thing more', ['pizza', 'cake', 'tea'], false, true],
  ['is for now again without the shop that only takes later ones', ['pizza'], false, false],
  ['stays for later without that shop, if the customer wanted it so before', ['pizza'], true, true],
])('an order that had to be scheduled %s', (_, lines, wantsLater, isScheduleOrder) => {
  const {store} = createAppStore();
  store.dispatch(openCheckout({id: 'first', lines: ['pizza']}));
  store.dispatch(updateSheduledOrderStatus({isScheduleOrder: wantsLater}));
  store.dispatch(openCheckout({id: 'second', lines: ['pizza', 'cake']}));
  store.dispatch(responseOperation({data: verifyReply.read({isScheduleOrderFourced: 1})!}));
  store.dispatch(updateSheduledOrderStatus({isScheduleOrder: true}));
  store.dispatch(openCheckout({id: 'third', lines}));
  expect(selectOrderPlacing(store.getState())).toMatchObject({isScheduleOrder});
});
