import AsyncStorage from '@react-native-async-storage/async-storage';
import {waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {requestsTo, sentTo} from '@test/requests';

import {readRecord} from '@/device/storage';
import {updateAuthToken} from '@/store/auth/authSlice';
import {askOrderAgain} from '@/store/home/orderAgainRequests';
import store from '@/store/store';

import {getCountriesAction, getMobileCountryCodeListAction} from './appRequests';
import {
  beginPlaceChoice,
  changeDeliveryAddress,
  changeDeliveryAddressFromCoords,
  nearestAddress,
  placeUnderWay,
} from './deliveryPoint';

const world = getWorld('default');
const harbour = {latitude: 25.2856, longitude: 51.531};

it('names a point on the map and keeps store and storage equal', async () => {
  const region = {...harbour, latitudeDelta: 0.01};
  const writing = store.dispatch(changeDeliveryAddressFromCoords(region));
  // A checkout waits for it.
  expect(placeUnderWay()).toBeDefined();
  await writing;
  expect(placeUnderWay()).toBeUndefined();
  expect(JSON.stringify(requestsTo(''))).not.toContain('latitudeDelta');

  const {deliveryDetails} = store.getState().app;
  expect(deliveryDetails).toMatchObject({
    ...harbour,
    delivery_address_shortname: 'Old Harbour',
    location_id: 1,
    cell_id: 'cell-1',
    address_id: null,
  });
  expect(await readRecord('DeliveryDetails')).toEqual(deliveryDetails);
});

it('has past orders asked anew where other shops deliver, and only there', async () => {
  store.dispatch(updateAuthToken('t-102'));
  const placesAsked = () =>
    sentTo('customer/orders/reorder').map(({location_id}) => Number(location_id));
  await store.dispatch(changeDeliveryAddress(harbour));
  // Also when the first answer comes after the move.
  faultsIn(world).push({path: 'customer/orders/reorder', delay_ms: 100});
  const first = store.dispatch(askOrderAgain());
  await store.dispatch(changeDeliveryAddress({latitude: 25.31, longitude: 51.44}));
  await first;
  await waitFor(() => expect(placesAsked()).toEqual([1, 5]));
  await store.dispatch(changeDeliveryAddress({latitude: 25.3101, longitude: 51.44}));
  await store.dispatch(changeDeliveryAddress(harbour));
  await waitFor(() => expect(placesAsked()).toEqual([1, 5, 1]));
});

it('keeps what the customer has just chosen when an older answer comes late', async () => {
  faultsIn(world).push({path: 'customer/location/nearst', delay_ms: 100});
  const late = store.dispatch(changeDeliveryAddressFromCoords(harbour));
  await store.dispatch(changeDeliveryAddress({latitude: 25.3, longitude: 51.5, address_id: 7}));
  await late;

  expect(store.getState().app.deliveryDetails?.address_id).toBe(7);
  expect(await readRecord('DeliveryDetails')).toMatchObject({address_id: 7});
});

it('leaves no ids of a place that was dropped', async () => {
  faultsIn(world).push({path: 'customer/location/resolve', delay_ms: 100});
  const late = store.dispatch(changeDeliveryAddress({...harbour, address_id: 6}));
  await store.dispatch(changeDeliveryAddress({latitude: 25.31, longitude: 51.44, address_id: 7}));

  expect(await late).toBeUndefined();
  expect(store.getState().app).toMatchObject({cellId: 'cell-5', locationId: 5, zoneId: 5});
});

it('keeps the ids of a place that has not moved when their answer is lost', async () => {
  await store.dispatch(changeDeliveryAddress(harbour));
  for (const [place, locationId] of [
    [{...harbour, address_id: 7}, 1],
    [{latitude: 25.31, longitude: 51.44}, null],
  ] as const) {
    faultsIn(world).push({path: 'customer/location/resolve', answer: 'lost'});
    await store.dispatch(changeDeliveryAddress(place));
    expect(store.getState().app).toMatchObject({locationId, deliveryDetails: place});
  }
});

it('lets a tapped address win over an automatic pick that began before it', async () => {
  const automatic = beginPlaceChoice();
  faultsIn(world).push({path: 'customer/location/resolve', delay_ms: 100});
  const tapped = store.dispatch(changeDeliveryAddress({...harbour, address_id: 8}));
  await store.dispatch(changeDeliveryAddress({...harbour, address_id: 9}, null, automatic));
  await tapped;

  expect(store.getState().app.deliveryDetails?.address_id).toBe(8);
});

it.each([
  ['customer/location/nearst', () => store.dispatch(changeDeliveryAddressFromCoords(harbour))],
  ['customer/country/code', () => store.dispatch(getMobileCountryCodeListAction())],
  ['index2.json', () => store.dispatch(getCountriesAction())],
])('keeps what it knows when %s answers with a login page', async (path, ask) => {
  expect((await ask()).meta.requestStatus).toBe('fulfilled');
  const known = store.getState().app;
  faultsIn(world).push({path, answer: 'garbage'});

  expect((await ask()).meta.requestStatus).toBe('rejected');
  expect(store.getState().app).toEqual(known);
});

it('takes the nearest saved address inside the radius, of equals the first', () => {
  const at = (id: number, latitude: number) => ({
    id,
    latitude,
    longitude: 51.5,
    delivery_address_shortname: '',
    custumer_address: '',
  });
  const saved = [at(1, 25.31), at(2, 25.307), at(3, 25.307)];
  const here = {latitude: 25.3, longitude: 51.5};

  expect(nearestAddress(saved, here, 1)?.id).toBe(2);
  expect(nearestAddress(saved, here, 0.5)).toBeUndefined();
  expect(nearestAddress([at(9, 30)], here, null)?.id).toBe(9);
});

it('asks for the shops of the new place also on a phone that is full', async () => {
  store.dispatch(updateAuthToken('t-102'));
  await store.dispatch(changeDeliveryAddress(harbour));
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('database or disk is full'));
  await store.dispatch(changeDeliveryAddress({latitude: 25.31, longitude: 51.44}));
  await store.dispatch(askOrderAgain());

  expect(sentTo('customer/orders/reorder').at(-1)).toMatchObject({location_id: 5});
});
