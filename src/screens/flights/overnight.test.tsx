import {act, fireEvent, screen} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {leaveFor, NIGHT} from '@test/leaveFor';
import {renderOnScreen} from '@test/renderOnScreen';

import {addDays, today} from '@/i18n/days';
import {selectFlightsState, setDates, setFrom, setTo} from '@/store/flights/flightsSlice';

import FlightsSearchResults from './results/FlightsSearchResults';
import {FlightsContent} from './search/FlightsContent';

const yesterday = addDays(today(), -1);

it.each([
  ['forgets a day that has passed', yesterday, null],
  ['keeps one that is still to come', today(), today()],
])('a form that was left open overnight %s', async (_, startDate, kept) => {
  const {store} = renderOnScreen(<FlightsContent />);
  await screen.findByText('London');
  act(() => void store.dispatch(setDates({startDate, endDate: null})));
  await leaveFor(NIGHT);
  expect(selectFlightsState(store.getState()).startDate).toBe(kept);
});

it.each([
  ['asks for another day once the searched one has passed', yesterday, ['EditSearch']],
  ['searches a day that is still to come again', today(), []],
])('a list that was left open overnight %s', async (_, startDate, opened) => {
  const {store, asked, redraw} = renderOnScreen(<View />);
  act(() => {
    [setFrom({code: 'VDV'}), setTo({code: 'LHR'})].forEach(store.dispatch);
    store.dispatch(setDates({startDate, endDate: null}));
  });
  faultsIn(getWorld('default')).push({path: 'flights/search', status: 500});
  redraw(<FlightsSearchResults route={{}} />);
  fireEvent.press(await screen.findByText('Try again'));
  expect(asked.map(({payload}) => (payload as {name: string}).name)).toEqual(opened);
});
