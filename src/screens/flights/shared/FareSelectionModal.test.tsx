import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {showSystemAlert} from '@/device/systemAlert';
import {addDays, today} from '@/i18n/days';
import {searchBody} from '@/screens/flights/pieces/searchBody';
import {ApiClient} from '@/services/api/ApiClient';
import {getFlightsSearchAction} from '@/store/flights/flightRequests';
import {
  initializePassengersInformation,
  selectFlightsState,
  setBaggageSelections,
  setSearchAgainAfterUnavailable,
} from '@/store/flights/flightsSlice';

import {FareSelectionModal} from './FareSelectionModal';

jest.mock('@/device/systemAlert', () => ({showSystemAlert: jest.fn()}));

it('leaves the other fares when one has gone, and keeps who flies after a failed payment', async () => {
  const {store, asked, redraw} = renderOnScreen(<></>, {customer: 102});
  const body = searchBody({
    ...selectFlightsState(store.getState()),
    from: {code: 'VDV'},
    to: {code: 'CAI'},
    startDate: addDays(today(), 30),
  });
  const pages = await Promise.all(
    [1, 2, 3].map(page =>
      store.dispatch(getFlightsSearchAction({...body, pagination: {page}})).unwrap(),
    ),
  );
  const flight = pages
    .flatMap(({flights}) => flights)
    .find(({cabins}) => cabins[0]?.fareId === 'GONE')!;
  store.dispatch(initializePassengersInformation({adults: 2}));
  store.dispatch(setBaggageSelections({adult_1: {departure: {optionId: 'bag-10'}}}));
  store.dispatch(setSearchAgainAfterUnavailable(true));
  // A check need not repeat the flight that it confirms.
  ApiClient.interceptors.response.use(response => {
    delete (response.data as {data?: {flight?: unknown}}).data?.flight;
    return response;
  });
  const onClose = jest.fn();
  redraw(<FareSelectionModal visible flight={flight} onClose={onClose} />);

  fireEvent.press((await screen.findAllByText('Select this fare'))[0]!);
  await waitFor(() => expect(showSystemAlert).toHaveBeenCalled());
  expect(onClose).not.toHaveBeenCalled();

  await waitFor(() => expect(screen.queryByLabelText('Checking your fare')).toBeNull());
  fireEvent.press(screen.getAllByText('Select this fare')[1]!);
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(asked).toMatchObject([
    {
      payload: {
        name: 'HospitalityNavigator',
        params: {screen: 'PassengerInformation', params: {cabin: flight.cabins[1]}},
      },
    },
  ]);
  const {passengersInformation, baggageSelections, selectedFlight, selectedCabin} =
    selectFlightsState(store.getState());
  expect(passengersInformation).toHaveLength(2);
  expect(baggageSelections).toEqual({});
  expect(selectedFlight?.id).toBe(flight.id);
  expect(selectedCabin?.id).toBe(flight.cabins[1]!.id);

  // So do those of another fare of this flight, but not of another flight.
  for (const [next, count] of [
    [flight, 2],
    [pages[0]!.flights.find(({id}) => id !== flight.id)!, 0],
  ] as const) {
    onClose.mockClear();
    redraw(<FareSelectionModal visible flight={next} onClose={onClose} />);
    fireEvent.press((await screen.findAllByText('Select this fare')).at(-1)!);
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(selectFlightsState(store.getState()).passengersInformation).toHaveLength(count);
  }
});
