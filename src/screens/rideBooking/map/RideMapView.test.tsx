import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import type {Point} from '@/records/common';
import type {RideAddress} from '@/records/ride';
import {GoApiClient} from '@/services/api/GoApiClient';
import {estimatedQuotesAPI} from '@/store/rideBooking/rideBookingRequests';
import {
  RideStep,
  selectRideBooking,
  selectRideOption,
  selectStep,
  setDropAddress,
  setPickUpAddress,
  setShowDropOffAddressModal,
} from '@/store/rideBooking/rideBookingSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';

import {RideMapView} from './RideMapView';

const CONFIRM = 'ride/api/v1/confirm';
const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const place = (title: string, lat: number, long: number): RideAddress => ({
  country: 'QA',
  title,
  description: '',
  type: 'City',
  lat,
  long,
});
const HARBOUR = place('Harbour', 25.2856, 51.531);
const PALMS = place('Palms', 25.3877, 51.5215);
const latLng = ({lat, long: lng}: RideAddress) => ({lat, lng});

/** A ride from the harbour that is priced, but for the exact spot. */
async function openMap(isForDropOff = false) {
  const {store, redraw} = renderOnScreen(<View />, {customer: 102});
  const {dispatch} = store;
  await act(async () => {
    await dispatch(splashScreenAction({}));
    dispatch(setPickUpAddress(HARBOUR));
    dispatch(setDropAddress(PALMS));
    const {estimates} = await dispatch(
      estimatedQuotesAPI({
        pickup_location: latLng(HARBOUR),
        dropoff_location: latLng(PALMS),
        currency: 'QAR',
        save_location: false,
        trip_id: null,
        lang: 'en',
      }),
    ).unwrap();
    dispatch(selectRideOption(estimates[0] ?? null));
    dispatch(setShowDropOffAddressModal(isForDropOff));
    dispatch(selectStep(RideStep.map));
  });
  redraw(<RideMapView />);
  return {dispatch, ride: () => selectRideBooking(store.getState())};
}

/** The customer moves the map, until this point lies under the pin. */
function drag(point: Point) {
  const {onRegionChangeStart, onRegionChangeComplete} = screen.getByTestId('map').props;
  act(() => {
    onRegionChangeStart(null, {isGesture: true});
    onRegionChangeComplete({...point, latitudeDelta: 0.003, longitudeDelta: 0.003});
  });
}
async function confirm(name: string) {
  await waitFor(() => expect(screen.getByRole('button', {name})).toBeEnabled());
  fireEvent.press(screen.getByRole('button', {name}));
}

test.each<[where: string, point: Point, asked: {lat: number; lng: number}, notices: number]>([
  [
    'where the pin stands',
    {latitude: 25.2856, longitude: 51.5305},
    {lat: 25.2856, lng: 51.5305},
    0,
  ],
  [
    'at the suggested spot beside it',
    {latitude: 25.28625, longitude: 51.53155},
    {lat: 25.2862, lng: 51.5315},
    0,
  ],
  [
    'where it was priced, after a way too long',
    {latitude: 25.2896, longitude: 51.531},
    latLng(HARBOUR),
    1,
  ],
])('lets the car come %s', async (_, point, expected, notices) => {
  const {ride} = await openMap();
  drag(point);
  expect(screen.queryAllByText(/too far/)).toHaveLength(notices);
  await confirm('Confirm pick-up');

  await waitFor(() => expect(ride().step).toBe(RideStep.payment), {timeout: 4000});
  const {lat, lng} = expected;
  expect(sentTo(CONFIRM)).toMatchObject([
    {
      final_pickup_location: {lat: expect.closeTo(lat, 6), lng: expect.closeTo(lng, 6)},
      final_dropoff_location: latLng(PALMS),
      fare_id: ride().fare?.id,
      vehicle_id: 'go',
      pickup_address: ride().confirmPickUp?.title,
      drop_off_address: 'Palms',
    },
  ]);
  expect(ride().confirmPickUp?.title).toBeTruthy();
  expect(ride().loading).toBe(false);
});

it('keeps both places, and nothing else, when the ride is refused', async () => {
  const {ride} = await openMap();
  faultsIn(world).push({path: CONFIRM, status: 500});
  await confirm('Confirm pick-up');

  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(ride()).toMatchObject({
    step: RideStep.places,
    loading: false,
    pickUpAddress: HARBOUR,
    dropAddress: PALMS,
    confirmPickUp: null,
    estimatedQuotes: [],
  });
});

it('forgets a ride whose answer comes after the customer has gone back', async () => {
  const {ride, dispatch} = await openMap();
  const answer = holdAnswer(CONFIRM, GoApiClient);
  await confirm('Confirm pick-up');
  await answer.isAnswered();
  expect(ride().loading).toBe(true);
  act(() => void dispatch(selectStep(RideStep.vehicles)));
  expect(ride().loading).toBe(false);
  await answer.release();
  expect(ride()).toMatchObject({step: RideStep.vehicles, booking: null});
});

it('takes another drop-off from anywhere in the country', async () => {
  const {ride} = await openMap(true);
  drag({latitude: 25.2702, longitude: 51.5205});
  await confirm('Confirm drop-off');
  expect(ride()).toMatchObject({
    step: RideStep.places,
    showDropOffAddressModal: false,
    pickUpAddress: HARBOUR,
    dropAddress: {lat: 25.2702, long: 51.5205},
  });
  expect(ride().dropAddress?.title).not.toBe('Palms');
  expect(sentTo(CONFIRM)).toEqual([]);
});

it('brings a pin from abroad back to the town', async () => {
  const {ride} = await openMap(true);
  drag({latitude: 26.5, longitude: 52.5});
  await confirm('Confirm drop-off');
  expect(ride().dropAddress).toMatchObject({lat: 25.3876511, long: 51.521478888888886});
});
