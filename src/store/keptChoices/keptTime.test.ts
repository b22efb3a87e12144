import {createAppStore} from '@/store/store';

import {forgetChoices} from './keptChoicesSlice';
import {keepTime, keptTime} from './keptTime';

const TIME = {
  ScheduleChoosenDate: '2027-01-02',
  ScheduleChoosenTime: '7:30 – 8:00 PM',
  reorder_date_time_to_send: '2027-01-02 19:30:00',
};

it.each([
  ['is for later with one thing more', ['pizza', 'cake', 'tea'], false, true],
  ['is for now without the shop that only takes later ones', ['pizza'], false, false],
  ['stays for later without that shop, if the customer wanted it so before', ['pizza'], true, true],
])('an order whose time was chosen because it had to wait %s', (_, lines, wanted, later) => {
  const {store} = createAppStore();
  store.dispatch(keepTime(['pizza'], {isScheduleOrder: wanted}));
  store.dispatch(keepTime(['pizza', 'cake'], TIME));
  expect(keptTime(store.getState(), lines)).toEqual({...TIME, isScheduleOrder: later});
  store.dispatch(keepTime(lines, {isScheduleOrder: false}));
  expect(keptTime(store.getState(), lines)).toEqual({...TIME, isScheduleOrder: false});
});

it('goes on without what is paid for, and ends with the last of it', () => {
  const {store} = createAppStore();
  store.dispatch(keepTime(['pizza', 'cake'], {isScheduleOrder: true}));
  store.dispatch(forgetChoices(['pizza']));
  expect(keptTime(store.getState(), ['cake']).isScheduleOrder).toBe(true);
  expect(keptTime(store.getState(), ['pizza']).isScheduleOrder).toBe(false);
  store.dispatch(forgetChoices(['cake']));
  expect(keptTime(store.getState(), ['cake']).isScheduleOrder).toBe(false);
});
