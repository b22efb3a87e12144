import {fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {formatDateTime} from '@/i18n/dates';
import {today} from '@/i18n/days';
import {selectFlightsState} from '@/store/flights/flightsSlice';

import DateSelectionModal from './DateSelectionModal';

it('takes a trip there and back on one day, and one way without a day of return', async () => {
  const {store} = renderOnScreen(<DateSelectionModal route={{}} />);
  const dates = () => selectFlightsState(store.getState());
  fireEvent.press(await screen.findByRole('radio', {name: 'Return'}));
  const day = () => screen.getByRole('checkbox', {name: formatDateTime(today())});
  fireEvent.press(day());
  expect(screen.getByRole('button', {name: 'Done'})).toBeDisabled();
  fireEvent.press(day());
  expect(screen.getByRole('button', {name: 'Done'})).toBeEnabled();
  expect(dates()).toMatchObject({startDate: today(), endDate: today()});

  fireEvent.press(screen.getByRole('radio', {name: 'One way'}));
  expect(dates()).toMatchObject({startDate: today(), endDate: null});
});
