import {act, fireEvent, screen} from '@testing-library/react-native';

import {answerWith} from '@test/answerWith';
import {renderOnScreen} from '@test/renderOnScreen';

import {getBoatsBookings} from '@/store/boats/boatRequests';
import {setSelectedBooking} from '@/store/boats/boatsSlice';

import BookingDetailsScreen from './BookingDetailsScreen';

it('shows that a trip is cancelled when the answer was lost, or another phone did it', async () => {
  const trip = {id: 7, status: 'Confirmed', canCancel: true};
  const answers = {'/bookings': {data: [trip]}};
  const {stop} = answerWith(answers);
  const {store} = renderOnScreen(<BookingDetailsScreen />, {customer: 102});
  await act(async () => {
    const {list} = await store.dispatch(getBoatsBookings({type: 'incoming'})).unwrap();
    store.dispatch(setSelectedBooking(list[0]!));
  });
  answers['/bookings'] = {data: [{...trip, status: 'Cancelled', canCancel: false}]};
  fireEvent.press(await screen.findByText(/^Cancel/));
  // The town knows no such trip, and refuses.
  fireEvent.press(await screen.findByText('Yes'));
  expect(await screen.findByText('Cancelled')).toBeTruthy();
  expect(screen.queryByText('Confirmed')).toBeNull();
  stop();
});
