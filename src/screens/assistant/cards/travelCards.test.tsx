import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {answers, opened} from '@test/assistantAnswers';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {type Day, nightsBetween} from '@/i18n/days';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {MovaroAIFareModalProvider} from './MovaroAIFareModalProvider';

jest.mock('@/store/services/serviceGates', () => ({canOpen: () => true}));

it('opens a hotel with the search that found it, whatever else the chat shows', async () => {
  const {asked, store} = renderOnScreen(
    <MovaroAIFareModalProvider>
      {answers('hotels in Lagoon for the weekend')}
      {answers('hotels in Dunes')}
    </MovaroAIFareModalProvider>,
  );
  fireEvent.press(screen.getByRole('button', {name: /^Sandbar Resort/}));
  await waitFor(() => expect(sentTo('bookings/hotels/3019')).toHaveLength(1));
  expect(sentTo('bookings/hotels/3019')).toMatchObject([{suggestion: {title: 'Lagoon'}}]);
  expect(asked).toEqual([opened('Common', 'HotelDetails')]);
  // The rooms are asked for with what the store holds.
  const {selectedSuggestion, checkInDate, checkOutDate} = selectHotelBooking(store.getState());
  expect(selectedSuggestion.title).toBe('Lagoon');
  expect(nightsBetween(checkInDate as Day, checkOutDate as Day)).toBe(2);

  fireEvent.press(screen.getAllByRole('button', {name: 'The Pearl Diver'})[0]!);
  await screen.findByText('The Pearl Diver is currently sold out');
});

it('leads from a flight by its fares to the passengers', async () => {
  const {asked, store} = renderOnScreen(
    <MovaroAIFareModalProvider>{answers('flights to Cairo and back')}</MovaroAIFareModalProvider>,
    {customer: 102},
  );
  fireEvent.press(screen.getAllByRole('button', {name: /flight VDV to CAI$/})[0]!);
  fireEvent.press((await screen.findAllByText('Select this fare')).at(-1)!);
  await waitFor(() =>
    expect(asked).toEqual([opened('HospitalityNavigator', 'PassengerInformation')]),
  );
  expect(selectFlightsState(store.getState())).toMatchObject({
    to: {code: 'CAI'},
    tripType: 'return',
    aiAssistantUsed: true,
  });
});
