import {type RouteProp, useRoute} from '@react-navigation/native';
import {act, fireEvent, screen} from '@testing-library/react-native';

import {devBackendAdapter} from '@test/devBackendAdapter';
import {chooseFlight, contact} from '@test/flightBooking';
import {giveUpEarly} from '@test/giveUpEarly';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {newDoubt} from '@/payment/doubts';
import type {Lookup} from '@/payment/types';
import {paymentCheckBody} from '@/screens/flights/contact/paymentCheck';
import {ApiClient} from '@/services/api/ApiClient';
import {verifyFlightPaymentAction} from '@/store/flights/flightRequests';
import {bookingIdOf, selectFlightsState} from '@/store/flights/flightsSlice';

import ReviewAndPayScreen from './ReviewAndPayScreen';
import {useFlightLookup} from './useFlightLookup';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: jest.fn(),
}));

const BOOK = 'bookings/flights/booking';

async function payWithoutAnswer() {
  const {store, flightsOf, redraw} = await chooseFlight();
  const {data: paymentData} = await act(() =>
    store.dispatch(verifyFlightPaymentAction(paymentCheckBody(flightsOf(), contact))).unwrap(),
  );
  const params = {contactDetails: contact, selectedFlight: null, selectedCabin: null, paymentData};
  jest.mocked(useRoute).mockReturnValue({params} as unknown as RouteProp<never>);
  redraw(<ReviewAndPayScreen />);
  const work = giveUpEarly(BOOK);
  fireEvent.press(screen.getByTestId('pay_button'));
  await screen.findByText('Checking your payment');
  return work;
}

it('finds the booking whose answer was lost', async () => {
  const work = await payWithoutAnswer();
  await work.finish();
  await screen.findByText('Your flight is booked');
  expect(sentTo(BOOK)).toHaveLength(1);
});

it('cannot tell by a new booking that does not name its flights', async () => {
  let lookup: Lookup | undefined;
  const Probe = () => {
    lookup = useFlightLookup({itinerary: {segments: []}});
    return null;
  };
  const {store} = renderOnScreen(<Probe />, {customer: 102});
  ApiClient.defaults.adapter = async config => {
    const response = await devBackendAdapter(config);
    return {...response, data: String(response.data).replaceAll('"itinerary"', '"legless"')};
  };
  const find = (earlier: string[]) =>
    lookup!.find(newDoubt({payer: '', subjects: [], clue: {ways: '2031-03-04 VDV-LHR', earlier}}));
  await expect(find([])).rejects.toThrow('may be the payment');
  const known = selectFlightsState(store.getState()).flightBookings ?? [];
  expect(await find(known.map(bookingIdOf))).toEqual({status: 'unseen'});
  ApiClient.defaults.adapter = devBackendAdapter;
});
