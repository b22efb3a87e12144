import {type RouteProp, useRoute} from '@react-navigation/native';
import {act, fireEvent, screen} from '@testing-library/react-native';
import {View} from 'react-native';

import {devBackendAdapter} from '@test/devBackendAdapter';
import {chooseFlight, contact} from '@test/flightBooking';
import {giveUpEarly} from '@test/giveUpEarly';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {type Doubt, newDoubt} from '@/payment/doubts';
import type {Lookup} from '@/payment/types';
import {leg} from '@/records/flight';
import {paymentCheckBody} from '@/screens/flights/contact/paymentCheck';
import {ApiClient} from '@/services/api/ApiClient';
import {verifyFlightPaymentAction} from '@/store/flights/flightRequests';
import {setDates} from '@/store/flights/flightsSlice';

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

it('knows a booking that is told by other names, and cannot tell by one that leaves its flights out', async () => {
  const ways = [{day: '2031-03-04', from: 'VDV', to: 'LHR', time: '07:35'}];
  const flight = {dep: {time: '07:35', code: 'VDV'}, arr: {airport: 'LHR'}};
  const known = [{booking_id: 7, status: 'completed'}, {booking_id: 8}];
  let lookup: Lookup | undefined;
  const Probe = () => {
    const own = leg.read({...flight, departure_date: '4 March'})!;
    lookup = useFlightLookup({itinerary: {segments: [own]}});
    return null;
  };
  const {store, redraw} = renderOnScreen(<View />, {customer: 102});
  act(() => void store.dispatch(setDates({startDate: '2031-03-04', endDate: null})));
  redraw(<Probe />);
  expect(lookup!.subjects).toEqual(['flight 2031-03-04 VDV-LHR 07:35']);
  const find = (booking?: object, doubt: Partial<Doubt> = {}) => {
    ApiClient.defaults.adapter = config => {
      const bookings = [booking && {status: 'Confirmed', ...booking}, ...known];
      const data = {data: {bookings}};
      return Promise.resolve({status: 200, statusText: '', headers: {}, config, data});
    };
    const clue = {ways, earlier: [7, 8]};
    return lookup!.find({...newDoubt({payer: '', subjects: [], clue}), ...doubt});
  };
  const paid = {status: 'paid', id: 'HB-9'};
  const named = {id: 'HB-9', date: '2031-03-04'};
  expect(await find({...named, segments: [flight]})).toMatchObject(paid);
  expect(await find({...named, legs: [{...flight, arr: {code: 'CDG'}}]})).toEqual({
    status: 'unseen',
  });
  expect(await find()).toEqual({status: 'unseen'});
  await expect(find(named)).rejects.toThrow('may be the payment');
  await expect(find({...named, status: 'failed'}, {id: 'HB-9'})).rejects.toThrow('may be the');
  // A second try may pay for what waits since the first.
  expect(await lookup!.before!().now).toEqual([7, 8]);
  expect(await find(named, {id: 'HB-9'})).toMatchObject(paid);
  const moved = {...flight, dep: {time: '07:50', code: 'VDV'}};
  expect(await find({...named, segments: [moved]}, {id: 'HB-9'})).toMatchObject(paid);
  ApiClient.defaults.adapter = devBackendAdapter;
});
