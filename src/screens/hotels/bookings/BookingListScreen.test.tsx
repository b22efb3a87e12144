import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import BookingListScreen from './BookingListScreen';

it('leads back to the page that has opened it, not on to the search', async () => {
  const {asked} = renderOnScreen(<BookingListScreen />, {customer: 102});
  fireEvent.press(await screen.findByLabelText('Go back'));
  expect(asked).toMatchObject([{type: 'GO_BACK'}]);
});

it('does not tell a guest, who may have some, that there are no bookings', async () => {
  const {asked} = renderOnScreen(<BookingListScreen />);
  fireEvent.press(await screen.findByText('Login'));
  expect(asked).toMatchObject([{payload: {name: 'Auth'}}]);
});

it.each([
  ['a press', () => fireEvent.press(screen.getByText('Try again'))],
  ['a pull', () => fireEvent(screen.getByText(/been$/), 'refresh')],
])('shows the one list that has come, and with %s asks again for the other', async (_, ask) => {
  faultsIn(getWorld('default')).push({path: 'bookings/hotels', status: 500, times: 1});
  renderOnScreen(<BookingListScreen />, {customer: 102});
  await screen.findByText(/been$/);
  expect(screen.queryByText('Upcoming trips')).toBeNull();
  ask();
  await screen.findByText('Upcoming trips');
  await waitFor(() => expect(screen.queryByText('Try again')).toBeNull());
});
