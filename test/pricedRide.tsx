import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import {textTable} from '@dev-backend/texts/textTable';
import {tripsOf} from '@dev-backend/trips/trips';
import {getWorld} from '@dev-backend/world';

import type {RideAddress} from '@/records/ride';
import {PaymentScreen} from '@/screens/rideBooking/payment/PaymentScreen';
import AnalyticService from '@/services/analytics/AnalyticService';
import {estimatedQuotesAPI, initializeTripAPI} from '@/store/rideBooking/rideBookingRequests';
import {
  confirmPickUpAddress,
  RideStep,
  selectRideBooking,
  selectRideOption,
  selectStep,
  setDropAddress,
  setPickUpAddress,
} from '@/store/rideBooking/rideBookingSlice';

import {allowBaskets} from './carts';
import {renderOnScreen} from './renderOnScreen';

export const world = getWorld('default');
export const BOOK = 'ride/api/v1/book';
export const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => void alert.mockClear());

const place = (title: string, lat: number, long: number): RideAddress => ({
  country: 'QA',
  title,
  description: '',
  type: 'City',
  lat,
  long,
});
const pointOf = ({lat, long: lng}: RideAddress) => ({lat, lng});
export const HARBOUR = place('Harbour', 25.2856, 51.531);
/** Where the customer has put the pin. */
export const CORNER = place('Corner', 25.2859, 51.5312);
export const PALMS = place('Palms', 25.3877, 51.5215);

/** The payment step of a ride in the plainest car. The customer's wallet holds 250.50. */
export async function openRidePayment() {
  const {store, asked, redraw} = renderOnScreen(<View />, {customer: 102});
  await act(() =>
    allowBaskets(store, {
      language_keys: textTable.keys,
      payment_url_part: 'http://localhost:4010/w/default/pay',
    }),
  );
  const record = jest.spyOn(AnalyticService, 'recordEvent');
  record.mockClear();
  const ride = () => selectRideBooking(store.getState());
  const {dispatch} = store;

  async function price() {
    dispatch(setPickUpAddress(HARBOUR));
    dispatch(setDropAddress(PALMS));
    const ends = {pickup_location: pointOf(HARBOUR), dropoff_location: pointOf(PALMS)};
    const fixed = {currency: 'QAR', save_location: false, trip_id: null, lang: 'en'} as const;
    const {estimates, fare} = await dispatch(estimatedQuotesAPI({...ends, ...fixed})).unwrap();
    const [car] = estimates;
    dispatch(selectRideOption(car ?? null));
    dispatch(confirmPickUpAddress(CORNER));
    await dispatch(
      initializeTripAPI({
        final_pickup_location: pointOf(CORNER),
        final_dropoff_location: pointOf(PALMS),
        fare_id: fare?.id ?? null,
        vehicle_id: car?.id ?? null,
        pickup_address: CORNER.title,
        drop_off_address: PALMS.title,
      }),
    ).unwrap();
    dispatch(selectStep(RideStep.payment));
  }
  /** As somebody does who comes back to it. */
  async function openAgain() {
    redraw(<View />);
    await act(price);
    redraw(<PaymentScreen />);
    await screen.findByTestId('pay_button');
  }
  await openAgain();
  const earlier = tripsOf(world, 102).length;
  return {
    store,
    asked,
    redraw,
    ride,
    openAgain,
    booked: () => tripsOf(world, 102).slice(0, tripsOf(world, 102).length - earlier),
    events: (name: string) => record.mock.calls.filter(([event]) => event === name),
  };
}

export const pay = () => fireEvent.press(screen.getByTestId('pay_button'));
export const told = (words: RegExp) =>
  waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
export const payIsBack = () =>
  waitFor(() => expect(screen.getByTestId('pay_button')).toBeEnabled());
/** The page of this trip has taken the booking's place. */
export const leadsTo = (trip_id: string | undefined) => [
  expect.objectContaining({
    type: 'REPLACE',
    payload: expect.objectContaining({name: 'RideTrackingMap', params: {trip_id}}),
  }),
];
