import {CommonActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import axios from 'axios';
import {Platform, View} from 'react-native';
import {PanGestureHandler} from 'react-native-gesture-handler';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {deferred} from '@test/deferred';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor} from '@test/leaveFor';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {createScreenStack} from '@/components/screenStack';
import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {Point} from '@/records/common';
import {GoApiClient} from '@/services/api/GoApiClient';
import {bookingAPI} from '@/store/rideBooking/rideBookingRequests';
import {
  addCurrentLocation,
  dropRidePrices,
  RideStep,
  selectContact,
  selectRideBooking,
  selectRideOption,
  setDropAddress,
  setPickUpAddress,
} from '@/store/rideBooking/rideBookingSlice';

import RideNavigator from './RideNavigator';

let mockPhone: Point | Promise<Point> | undefined;
jest.mock('@/device/position', () => ({
  askPermission: async () => mockPhone !== undefined,
  readPosition: async () => mockPhone,
}));
afterEach(() => {
  mockPhone = undefined;
  GoApiClient.defaults.adapter = devBackendAdapter;
});

const ESTIMATE = 'ride/api/v1/estimate';
const DETAILS = `${SERVICE_HOSTS.maps}maps/api/place/details/json`;
const HARBOUR = {lat: 25.2856, lng: 51.531, address: 'Harbour'};
const PALMS = {lat: 25.3877, lng: 51.5215, address: 'Palms'};

const rideAddress = ({lat, lng: long, address: title}: typeof HARBOUR) =>
  ({country: 'QA', title, description: '', type: 'City', lat, long}) as const;

function open(params?: object, customer = 102) {
  const {store} = renderOnScreen(<RideNavigator route={{params}} />, {customer});
  return {...store, ride: () => selectRideBooking(store.getState())};
}
const fail = (times: number) =>
  faultsIn(getWorld('default')).push({path: ESTIMATE, status: 500, times});
const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', {name}));
const vehicle = (name: RegExp) => screen.findByRole('radio', {name});

it('prices two places that came along, once, and gives up neither class nor places by itself', async () => {
  const {ride, dispatch} = open({isMovaroAI: true, pickup: HARBOUR, dropoff: PALMS});
  fireEvent.press(await vehicle(/^Comfort/));
  expect(await vehicle(/^Comfort/)).toBeChecked();
  // Found late: the customer has chosen another pick-up.
  const here = {title: 'Here', description: '', type: 'City', country: 'QA'} as const;
  act(() => {
    dispatch(addCurrentLocation({...here, latitude: 25.3, longitude: 51.4, currentLocation: true}));
  });
  press(/^Choose Comfort/);
  expect(ride()).toMatchObject({
    step: RideStep.map,
    rideOption: {vehicleType: 'comfort'},
    pickUpAddress: {title: 'Harbour'},
  });
  expect(sentTo(ESTIMATE)).toHaveLength(1);

  press(/^Go back/i);
  press(/^Go back/i);
  await screen.findByLabelText('Where to?');
  expect(ride()).toMatchObject({step: RideStep.places, dropAddress: null});
  await screen.findByRole('button', {name: /^My saved/});
  expect(sentTo(ESTIMATE)).toHaveLength(1);
});

const closesBySwipe = () =>
  screen.UNSAFE_getAllByType(PanGestureHandler).some(({props}) => props.enabled === true);

it("an iPhone's swipe leaves the rides before two places are chosen, and never while a ride is", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  // As the assistant opens them: in a stack of its own.
  const OverChat = createScreenStack<Record<string, object | undefined>>(
    {RIDE_NAVIGATOR: {component: RideNavigator as never}},
    {passesParams: true},
  );
  const Root = createScreenStack<Record<string, object | undefined>>({
    Home: {component: View as never},
    OverChat: {component: OverChat as never},
  });
  renderOnScreen(<Root />, {customer: 102});
  const places = {isMovaroAI: true, pickup: HARBOUR, dropoff: PALMS};
  act(() => rootNavigationRef.dispatch(CommonActions.navigate('OverChat', places)));
  await vehicle(/^Comfort/);
  expect(closesBySwipe()).toBe(false);
  press(/^Go back/i);
  await screen.findByLabelText('Where to?');
  expect(closesBySwipe()).toBe(true);
});

it('saves a further place for whoever a banner leads to the editor', async () => {
  const Root = createScreenStack<Record<string, object | undefined>>({
    Home: {component: View as never},
    RIDE_NAVIGATOR: {component: RideNavigator as never},
  });
  renderOnScreen(<Root />, {customer: 102});
  const page = {screen: 'GoAddressSelection'};
  act(() => rootNavigationRef.dispatch(CommonActions.navigate('RIDE_NAVIGATOR', page)));
  fireEvent.changeText(await screen.findByLabelText('Choose Location'), 'Caravan Street');
  fireEvent.press(await screen.findByRole('button', {name: /^Caravan Street/}));
  fireEvent.press(await screen.findByRole('button', {name: 'Continue'}));
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Club');
  press(/^Save/);
  await waitFor(() =>
    expect(sentTo('ride/api/v1/saved-locations')).toContainEqual(
      expect.objectContaining({custom_name: 'Club', label_type: 'other'}),
    ),
  );
});

it('shows the ride under way also when it is heard of late', async () => {
  faultsIn(getWorld('default')).push({path: 'ride/api/v1/history', delay_ms: 500});
  open(undefined, 151);
  await screen.findByText('Where to?');
  await screen.findByLabelText('Share the trip link');
  expect(screen.queryByText('Where to?')).toBeNull();
});

it('begins where the customer stands, and leaves a field alone while they type', async () => {
  const {ride, dispatch} = open();
  const standAt = (latitude: number) =>
    act(() => {
      const here = {title: 'Here', description: '', type: 'City', country: 'QA'} as const;
      dispatch(addCurrentLocation({...here, latitude, longitude: 51.4, currentLocation: true}));
    });
  const whereTo = async () => {
    fireEvent.press(await screen.findByText('Where to?'));
    return screen.findByLabelText('Current Location');
  };
  const from = await whereTo();
  fireEvent(from, 'focus');
  fireEvent.changeText(from, 'Old S');
  standAt(25.3);
  expect(from).toHaveProp('value', 'Old S');
  fireEvent.changeText(from, 'Old Souq');
  fireEvent.press(await screen.findByRole('button', {name: /^Old Souq/}));
  await waitFor(() => expect(ride().pickUpAddress?.title).toMatch(/^Old Souq/));

  press(/^Go back/i);
  await waitFor(() => expect(ride().pickUpAddress?.lat).toBe(25.3));
  expect(await whereTo()).toHaveProp('value', 'Here');
});

it('keeps the booking in which a saved place was chosen as the pick-up', async () => {
  const {ride} = open();
  fireEvent.press(await screen.findByText('Where to?'));
  fireEvent(await screen.findByLabelText('Current Location'), 'focus');
  fireEvent.press(await screen.findByRole('button', {name: /^My saved/}));
  await screen.findByRole('button', {name: 'Edit'});
  const gym = screen.getAllByRole('button', {name: /^Gym/}).at(-1)!;
  act(() => {
    fireEvent.press(gym);
    fireEvent.press(gym);
  });
  fireEvent.press(await screen.findByRole('button', {name: /^Set location on/}));
  press(/^Go back/i);
  expect(await screen.findByLabelText('Current Location')).toHaveProp('value', 'Gym');
  expect(ride()).toMatchObject({step: RideStep.places, pickUpAddress: {title: 'Gym'}});
});

it('begins anew where a ride has brought the customer', async () => {
  mockPhone = {latitude: 25.3, longitude: 51.4};
  const {ride} = open();
  await waitFor(() => expect(ride().pickUpAddress?.lat).toBe(25.3));
  fireEvent.press(await screen.findByText('Where to?'));
  await screen.findByLabelText('Current Location');
  mockPhone = {latitude: 25.31, longitude: 51.45};
  press(/^Go back/i);
  await waitFor(() => expect(ride().pickUpAddress?.lat).toBe(25.31));
});

/** With the phone somewhere else. */
async function comeBackAfterAnHour(position: typeof mockPhone) {
  mockPhone = position;
  await leaveFor(3_600_000);
}

it('rides from where the customer is after an hour away, to the place that they were typing', async () => {
  mockPhone = {latitude: 25.3, longitude: 51.4};
  const {ride} = open();
  await waitFor(() => expect(ride().pickUpAddress?.lat).toBe(25.3));
  fireEvent.press(await screen.findByText('Where to?'));
  const to = (await screen.findAllByLabelText('Where to?')).at(-1)!;
  fireEvent(to, 'focus');
  fireEvent.changeText(to, 'Airport');

  const found = deferred<Point>();
  await comeBackAfterAnHour(found.promise);
  fireEvent.press(await screen.findByRole('button', {name: /^Airport/}));
  await waitFor(() => expect(ride().dropAddress?.title).toMatch(/^Airport/));
  expect(ride()).toMatchObject({step: RideStep.places, pickUpAddress: null});
  found.resolve({latitude: 25.31, longitude: 51.45});
  await vehicle(/^Go/);
  expect(sentTo(ESTIMATE)).toMatchObject([{pickup_location: {lat: 25.31, lng: 51.45}}]);
});

it('finds the customer anew when they had emptied the pick-up and chosen their location', async () => {
  mockPhone = {latitude: 25.3, longitude: 51.4};
  const {ride} = open();
  fireEvent.press(await screen.findByText('Where to?'));
  fireEvent(await screen.findByDisplayValue('My current location'), 'focus');
  press(/^Clear/);
  fireEvent.press(await screen.findByRole('button', {name: /^My current location/}));
  await comeBackAfterAnHour({latitude: 25.31, longitude: 51.45});
  await waitFor(() => expect(ride().pickUpAddress?.lat).toBe(25.31));
});

/** A pick-up has been chosen, and its point is still on the way. */
async function lookUpOldSouq() {
  const {ride} = open();
  fireEvent.press(await screen.findByText('Where to?'));
  const from = await screen.findByLabelText('Current Location');
  const to = screen.getAllByLabelText('Where to?').at(-1)!;
  fireEvent(from, 'focus');
  fireEvent.changeText(from, 'Old Souq');
  const found = await screen.findByRole('button', {name: /^Old Souq/});
  const answer = holdAnswer(DETAILS, axios);
  fireEvent.press(found);
  await answer.isAnswered();
  return {ride, from, to, answer};
}

it('takes a found pick-up also when the next field is touched before it is looked up', async () => {
  const {ride, from, to, answer} = await lookUpOldSouq();
  fireEvent(to, 'focus');
  fireEvent.changeText(to, 'Air');
  await answer.release();
  expect(from).toHaveProp('value', expect.stringMatching(/^Old Souq/));
  expect(to).toHaveProp('value', 'Air');
  expect(ride()).toMatchObject({dropAddress: null, focusedField: 'DROP'});
});

it('leaves whoever sets the drop-off on the map there when the pick-up has been looked up', async () => {
  const {ride, to, answer} = await lookUpOldSouq();
  fireEvent(to, 'focus');
  fireEvent.press(await screen.findByRole('button', {name: /^Set location on/}));
  await answer.release();
  expect(ride()).toMatchObject({
    step: RideStep.map,
    showDropOffAddressModal: true,
    pickUpAddress: {title: expect.stringMatching(/^Old Souq/)},
  });
});

it('leaves the next booking without the pick-up of one that was given up while it was looked up', async () => {
  const {ride, answer} = await lookUpOldSouq();
  press(/^Go back/i);
  await answer.release();
  expect(ride().pickUpAddress).toBeNull();
});

it('starts at the current location when that was chosen after a place that is looked up', async () => {
  mockPhone = {latitude: 25.3, longitude: 51.4};
  const {ride, from, answer} = await lookUpOldSouq();
  fireEvent.changeText(from, '');
  fireEvent.press(await screen.findByRole('button', {name: /^My current location/}));
  await answer.release();
  expect(ride().pickUpAddress?.lat).toBe(25.3);
});

it('waits for the pick-up that is looked up when the drop-off has been chosen', async () => {
  mockPhone = {latitude: 25.3, longitude: 51.4};
  const {ride, from, to, answer} = await lookUpOldSouq();
  [to, from, to].forEach(field => fireEvent(field, 'focus'));
  fireEvent.press(await screen.findByRole('button', {name: /^Gym/}));
  expect(ride()).toMatchObject({step: RideStep.places, dropAddress: {title: 'Gym'}});
  await answer.release();
  await vehicle(/^Go/);
  expect(ride().pickUpAddress?.title).toMatch(/^Old Souq/);
  expect(sentTo(ESTIMATE)).toHaveLength(1);
});

it('starts at the current location when a pick-up was emptied while it is looked up', async () => {
  mockPhone = {latitude: 25.3, longitude: 51.4};
  const {ride, to, answer} = await lookUpOldSouq();
  press(/^Clear/);
  fireEvent(to, 'focus');
  await answer.release();
  expect(ride().pickUpAddress?.lat).toBe(25.3);
});

it('rides to the place that was chosen last, though another one is looked up longer', async () => {
  mockPhone = {latitude: 25.3, longitude: 51.4};
  const {ride} = open();
  fireEvent.press(await screen.findByText('Where to?'));
  const to = (await screen.findAllByLabelText('Where to?')).at(-1)!;
  fireEvent(to, 'focus');
  fireEvent.changeText(to, 'Airport');
  const airport = await screen.findByRole('button', {name: /^Airport/});
  const answer = holdAnswer(DETAILS, axios);
  fireEvent.press(airport);
  await answer.isAnswered();
  fireEvent.changeText(to, 'Old Souq');
  fireEvent.press(await screen.findByRole('button', {name: /^Old Souq/}));
  await vehicle(/^Go/);
  await answer.release();
  expect(ride()).toMatchObject({
    step: RideStep.vehicles,
    dropAddress: {title: expect.stringMatching(/^Old Souq/)},
  });
});

it('shows both places again, and how to go on, when their ride was refused', async () => {
  const {ride, dispatch} = open({isMovaroAI: true, pickup: HARBOUR, dropoff: PALMS});
  await vehicle(/^Comfort/);
  act(() => void dispatch(dropRidePrices()));
  fireEvent.press(await screen.findByRole('button', {name: 'See prices'}));
  await vehicle(/^Comfort/);
  expect(ride().dropAddress?.title).toBe('Palms');
  expect(sentTo(ESTIMATE)).toHaveLength(2);
});

it('says why there are no prices, and asks again for the same places', async () => {
  fail(2);
  const {dispatch} = open();
  fireEvent.press(await screen.findByText('Where to?'));
  act(() => {
    dispatch(setPickUpAddress(rideAddress(HARBOUR)));
    dispatch(setDropAddress(rideAddress(PALMS)));
  });
  await screen.findByText('Planted fault');
  expect(screen.queryByText('No Driver Found')).toBeNull();
  press(/^Retry|^Try again/);
  await waitFor(() => expect(sentTo(ESTIMATE)).toHaveLength(2));
  await screen.findByText('Planted fault');
  press(/^Retry|^Try again/);
  expect(await vehicle(/^Go/)).toBeChecked();
  expect(await vehicle(/^Black/)).toBeDisabled();
});

it('leads to the sign-in where the session has ended', async () => {
  faultsIn(getWorld('default')).push({path: ESTIMATE, status: 401});
  const store = open({isMovaroAI: true, pickup: HARBOUR, dropoff: PALMS});
  fireEvent.press(await screen.findByRole('button', {name: 'Sign in'}));
  await waitFor(() => expect(store.getState().auth.isLogin).toBe(false));
});

it('leads from two places to the trip with no more than a back end has to say', async () => {
  const answers: Partial<Record<string, unknown>> = {
    'ride/api/v1/estimate': {estimates: [{id: 9, enabled: 1, vehicleName: 'Go'}], fare: {id: 77}},
    'ride/api/v1/confirm': {fare: {id: 78}, trip: {id: 501}, total_amount: '1,250.00'},
    'ride/api/v1/book': {payment_status: 'success', trip: {id: 501}},
    'ride/api/v1/trip/501': {trip: {status: 'accepted'}},
  };
  const sent: Record<string, unknown> = {};
  GoApiClient.defaults.adapter = async config => {
    const {url = '', data: body} = config;
    if (!(url in answers)) {
      return devBackendAdapter(config);
    }
    sent[url] = JSON.parse((body as string | undefined) ?? '{}');
    return {data: answers[url], status: 200, statusText: '', headers: {}, config};
  };
  open({isMovaroAI: true, pickup: HARBOUR, dropoff: PALMS});
  await vehicle(/^Go/);
  press(/^Choose/);
  const confirm = await screen.findByRole('button', {name: /^Confirm/});
  await waitFor(() => expect(confirm).toBeEnabled());
  fireEvent.press(confirm);
  await screen.findByText('QAR 1,250.00', undefined, {timeout: 5000});
  expect(screen.getByRole('button', {name: /^Add Voucher/})).toBeEnabled();
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(sent).toHaveProperty(['ride/api/v1/trip/501']));
  expect(sent).toMatchObject({
    'ride/api/v1/confirm': {fare_id: 77, vehicle_id: 9},
    'ride/api/v1/book': {
      fare_id: 78,
      ref_trip_id: 501,
      vehicle_id: 9,
      payment: {method: 'cash', amount: 1250, amount_to_pay: 1250},
      recipient: null,
    },
  });
});

it('keeps means and code of a ride that is priced anew: for another spot, or when its price has ended', async () => {
  const {dispatch} = open({isMovaroAI: true, pickup: HARBOUR, dropoff: PALMS});
  await vehicle(/^Go/);
  press(/^Choose/);
  const confirmSpot = async () => {
    await waitFor(() => expect(screen.getByRole('button', {name: /^Confirm/})).toBeEnabled());
    press(/^Confirm/);
    return screen.findByRole('radio', {name: 'Cash'});
  };
  fireEvent.press(await confirmSpot());
  press(/^Add Voucher/i);
  fireEvent.press(await screen.findByRole('button', {name: 'Apply RIDE5'}));
  await screen.findByText('QAR 5 off this ride');
  press(/^Go back/i);
  expect(await confirmSpot()).toBeChecked();
  act(() => void dispatch(dropRidePrices()));
  fireEvent.press(await screen.findByRole('button', {name: 'See prices'}));
  await vehicle(/^Go/);
  press(/^Choose/);
  expect(await confirmSpot()).toBeChecked();
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() =>
    expect(sentTo('ride/api/v1/book')).toMatchObject([
      {coupon_code: 'RIDE5', payment: {method: 'cash'}},
    ]),
  );
});

it.each([
  ['501', 'Dana Haddad', /^Comfort/],
  ['502', undefined, /^Go/],
])('books trip %s once more for %s, in the class %s', async (again, rider, chosen) => {
  const {store, redraw} = renderOnScreen(<View />, {customer: 102});
  const comfort = {vehicleType: 'comfort', vehicleName: 'Comfort', vehicleNameAr: '', currency: ''};
  act(() => {
    store.dispatch(selectContact({id: 'c1', display_name: 'Dana Haddad', phone_e164: ''}));
    store.dispatch(selectRideOption({...comfort, enabled: true}));
    store.dispatch(bookingAPI.pending('1', {ref_trip_id: 501} as Parameters<typeof bookingAPI>[0]));
  });
  const params: object = {isMovaroAI: true, pickUp: HARBOUR, dropOff: PALMS, again};
  redraw(<RideNavigator route={{params}} />);
  expect(await vehicle(chosen)).toBeChecked();
  expect(selectRideBooking(store.getState()).createdUser?.display_name).toBe(rider);
});

/** A ride for Dana is priced when a notice leads to the first page of the rides. */
async function leavePricedRide(notice?: object) {
  const {ride, dispatch} = open();
  fireEvent.press(await screen.findByText('Where to?'));
  await screen.findByLabelText('Current Location');
  act(() => {
    dispatch(selectContact({id: 'c1', display_name: 'Dana Haddad', phone_e164: ''}));
    dispatch(setPickUpAddress(rideAddress(HARBOUR)));
    dispatch(setDropAddress(rideAddress(PALMS)));
  });
  await vehicle(/^Comfort/);
  act(() => rootNavigationRef.dispatch(CommonActions.navigate('Ride', notice)));
  return ride;
}

it('keeps for whom a ride is that was left once priced, until it is given up', async () => {
  const ride = await leavePricedRide();
  fireEvent.press(await screen.findByText('Where to?'));
  await vehicle(/^Comfort/);
  expect(ride().createdUser?.display_name).toBe('Dana Haddad');
  press(/^Go back/i);
  expect(ride().createdUser).toBeNull();
});

it('books an earlier ride anew for the customer, also between the places of one for somebody else', async () => {
  const ride = await leavePricedRide({isMovaroAI: true, pickup: HARBOUR, dropoff: PALMS});
  await vehicle(/^Comfort/);
  expect(ride().createdUser).toBeNull();
});

it('searches for what is typed last, and fills the field in which it was typed', async () => {
  const asked = jest.spyOn(axios, 'get');
  const {ride} = open();
  fireEvent.press(await screen.findByText('Where to?'));
  const from = await screen.findByLabelText('Current Location');
  const to = screen.getAllByLabelText('Where to?').at(-1)!;
  fireEvent(from, 'focus');
  fireEvent.changeText(from, 'Sou');
  fireEvent.changeText(from, 'Souq');
  fireEvent.press(await screen.findByRole('button', {name: /^Old Souq/}));
  await waitFor(() => expect(from).toHaveProp('value', expect.stringMatching(/^Old Souq/)));

  fireEvent(to, 'focus');
  fireEvent.changeText(to, 'Air');
  fireEvent(from, 'focus');
  expect(to).toHaveProp('value', '');
  fireEvent(to, 'focus');
  fireEvent.changeText(to, 'zzz');
  await screen.findByText('No place found');
  fireEvent.changeText(to, 'Airport');
  fireEvent.press(await screen.findByRole('button', {name: /^Airport/}));
  expect(await vehicle(/^Go/)).toBeChecked();
  const inputs = asked.mock.calls.flatMap(
    ([, request]) => (request?.params as {input?: string} | undefined)?.input ?? [],
  );
  expect(inputs).toEqual(['souq', 'zzz', 'airport']);
  asked.mockRestore();
  expect(sentTo(ESTIMATE)).toHaveLength(1);
  expect(ride().autoSuggestions).toHaveLength(1);
});
