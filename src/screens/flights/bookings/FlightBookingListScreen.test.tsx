import {act, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {clearFlightBookings} from '@/store/flights/flightsSlice';

import FlightBookingListScreen from './FlightBookingListScreen';

it('asks for the list again when a payment under it makes it out of date', async () => {
  const {store} = renderOnScreen(<FlightBookingListScreen />, {customer: 102});
  await screen.findByText('Past flights');
  act(() => void store.dispatch(clearFlightBookings()));
  expect(screen.queryByText('No flights yet')).toBeNull();
  await screen.findByText('Past flights');
});
