import {waitFor} from '@testing-library/react-native';

import {bookOf} from '@dev-backend/town/addresses';
import {getWorld} from '@dev-backend/world';
import {deferred} from '@test/deferred';
import {requestsTo} from '@test/requests';

import {askPermission, readPosition} from '@/device/position';
import type {Point} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import {setCurrentLocationOnlyForFirstLoad, updateFCMToken} from '@/store/app/appSlice';
import {changeDeliveryAddress, savedPoint} from '@/store/app/deliveryPoint';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {signedOut} from '@/store/auth/signedOut';
import {signOut} from '@/store/auth/signOut';
import {splashScreenAction} from '@/store/splash/splashRequests';
import {createAppStore} from '@/store/store';

import {GetLoadingDetails} from './registrationPosition';
import {nearLocation, reportSignedIn} from './signedInSteps';

jest.mock('@/device/position', () => ({askPermission: jest.fn(), readPosition: jest.fn()}));

/** Customer 102, whose phone tells its position when the test says so. */
async function setUp() {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  const {addressSchema} = await store.dispatch(splashScreenAction({})).unwrap();
  const position = deferred<Point>();
  jest.mocked(askPermission).mockResolvedValue(true);
  jest.mocked(readPosition).mockReturnValue(position.promise);
  const [near, other] = addressSchema.local;
  const here = {latitude: near!.latitude, longitude: near!.longitude};
  const place = () => store.getState().app.deliveryDetails;
  return {store, near: near!, other: other!, here, place, tell: () => position.resolve(here)};
}

it('delivers to the saved address that the phone is near', async () => {
  const {store, near, place, tell} = await setUp();
  tell();
  const {edition} = store.getState().filter;
  await store.dispatch(nearLocation());
  expect(place()?.address_id).toBe(near.id);
  // The page below the sign-in lists the shops of the former place.
  expect(store.getState().filter.edition).toBe(edition + 1);
});

it('finds the saved address at the place of the start before the phone has found itself again', async () => {
  const {store, near, other, here, place, tell} = await setUp();
  store.dispatch(setCurrentLocationOnlyForFirstLoad(other));
  await store.dispatch(changeDeliveryAddress({...savedPoint(other), address_id: null}));
  const automatic = store.dispatch(nearLocation());
  await waitFor(() => expect(place()?.address_id).toBe(other.id));
  // The phone has been carried on since.
  tell();
  await automatic;
  expect(place()).toMatchObject({address_id: near.id, ...here});
});

it('keeps the place that a guest has chosen away from the phone, or takes the address saved there', async () => {
  const {store, other, here, place, tell} = await setUp();
  store.dispatch(setCurrentLocationOnlyForFirstLoad(here));
  tell();
  const airport = {latitude: 25.26, longitude: 51.565};
  await store.dispatch(changeDeliveryAddress(airport));
  await store.dispatch(nearLocation());
  expect(place()).toMatchObject(airport);
  await store.dispatch(changeDeliveryAddress({...savedPoint(other), address_id: null}));
  await store.dispatch(nearLocation());
  expect(place()?.address_id).toBe(other.id);
});

it('keeps a chosen place for whoever signs in again, but not for the next customer', async () => {
  const {store, near, other, here, place, tell} = await setUp();
  const airport = {latitude: 25.26, longitude: 51.565};
  const signInAs = async (id: number) => {
    store.dispatch(updateAuthToken('t-102'));
    store.dispatch(updateUserData({id}));
    await store.dispatch(splashScreenAction({}));
    await store.dispatch(nearLocation());
  };
  store.dispatch(updateUserData({id: 102}));
  store.dispatch(setCurrentLocationOnlyForFirstLoad(here));
  await store.dispatch(changeDeliveryAddress(airport));
  tell();
  await signOut();
  // A page that has been refused as well leads to the sign-in once more.
  await signOut();
  await signInAs(102);
  expect(place()).toMatchObject(airport);

  await signOut();
  await signInAs(131);
  expect(place()?.address_id).toBe(near.id);

  await signOut();
  // A guest wants to eat at the airport, as the first customer did.
  await store.dispatch(changeDeliveryAddress(airport));
  await signInAs(102);
  expect(place()).toMatchObject(airport);

  // The next customer knows somebody where the last one ate, and the phone does not find itself.
  await store.dispatch(changeDeliveryAddress(savedPoint(other)));
  jest.mocked(readPosition).mockRejectedValue(new Error('No position'));
  await signOut();
  await signInAs(131);
  expect(place()?.address_id).toBe(near.id);
});

it('delivers to the same one of two doors in a house to whoever signs in again', async () => {
  const {store, near, place, tell} = await setUp();
  const {local} = bookOf(getWorld('default'), 102);
  local.push({...near, id: 7});
  tell();
  // Without a chosen one it is the first.
  for (const address_id of [near.id, 7, null]) {
    store.dispatch(updateUserData({id: 102}));
    await store.dispatch(changeDeliveryAddress({...savedPoint(near), address_id}));
    await signOut();
    await signOut();
    store.dispatch(updateAuthToken('t-102'));
    store.dispatch(updateUserData({id: 102}));
    await store.dispatch(splashScreenAction({}));
    await store.dispatch(nearLocation());
    expect(place()?.address_id).toBe(address_id ?? near.id);
  }
});

it('delivers to where the phone is when the next customer has no address near it', async () => {
  const {store, here, place, tell} = await setUp();
  const [airport, gate] = [
    {latitude: 25.26, longitude: 51.565},
    {latitude: 25.24, longitude: 51.52},
  ];
  store.dispatch(updateUserData({id: 102}));
  store.dispatch(setCurrentLocationOnlyForFirstLoad(gate));
  await store.dispatch(changeDeliveryAddress(airport));
  tell();
  await signOut();
  store.dispatch(updateAuthToken('t-101'));
  store.dispatch(updateUserData({id: 101}));
  await store.dispatch(nearLocation());
  expect(place()).toMatchObject({...here, address_id: null});

  // The place is theirs now, like any that they choose.
  await store.dispatch(changeDeliveryAddress(gate));
  await store.dispatch(nearLocation());
  expect(place()).toMatchObject(gate);
});

it('leaves the address that was tapped while the phone looked for its position', async () => {
  const {store, other, place, tell} = await setUp();
  const automatic = store.dispatch(nearLocation());
  const tapped = store.dispatch(changeDeliveryAddress(savedPoint(other)));
  tell();
  await Promise.all([automatic, tapped]);
  expect(place()?.address_id).toBe(other.id);
});

it('gives a guest no address of the customer who left meanwhile', async () => {
  const {store, place, tell} = await setUp();
  const automatic = store.dispatch(nearLocation());
  store.dispatch(signedOut());
  tell();
  await automatic;
  expect(place()?.address_id).toBeUndefined();
});

it('reads the position for the registration, and keeps the chosen place', async () => {
  const {store, other, here, place, tell} = await setUp();
  await store.dispatch(changeDeliveryAddress(savedPoint(other)));
  tell();
  await store.dispatch(GetLoadingDetails());
  expect(store.getState().app.current_latitude_only_for_first_load).toBe(here.latitude);
  expect(place()?.address_id).toBe(other.id);
});

it('records the registration under the new customer', () => {
  const steps: unknown[] = [];
  jest.spyOn(AnalyticService, 'recordEvent').mockImplementation(name => void steps.push(name));
  jest
    .spyOn(AnalyticService, 'profileSet')
    .mockImplementation(set => void steps.push(set?.Identity));
  const {store} = createAppStore();
  store.dispatch(updateUserData({id: 1001}));
  store.dispatch(reportSignedIn('registration'));
  expect(steps).toEqual(['Signup', 1001, 'Registration']);
});

it('tells the back end whose notices the phone gets, unless a start is about to', async () => {
  const {store} = createAppStore();
  const told = () =>
    requestsTo('splash/bootstrap').map(({token, fields}) => [
      token,
      fields.userData,
      fields.fcmToken,
    ]);
  store.dispatch(updateFCMToken('push'));
  // As a start does that finds its token revoked.
  await signOut();
  await store.dispatch(splashScreenAction({}));
  expect(told()).toHaveLength(1);

  store.dispatch(updateAuthToken('t-102'));
  store.dispatch(updateUserData({id: 102}));
  store.dispatch(reportSignedIn('login'));
  await waitFor(() => expect(told()[1]).toEqual(['t-102', {id: 102}, 'push']));
  await signOut();
  await waitFor(() => expect(told()[2]).toEqual(['t-guest', {}, 'push']));
  expect(told()).toHaveLength(3);
});
