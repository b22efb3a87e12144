import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import MapView from 'react-native-maps';

import {vendorsIn} from '@dev-backend/shops/town';
import {getWorld} from '@dev-backend/world';
import {deferred} from '@test/deferred';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import type {Point} from '@/records/common';
import {favouriteVendorUpdate} from '@/records/routes/favourites';
import * as stampLocation from '@/screens/coffeeStamps/shared/stampLocation';
import {ApiClient} from '@/services/api/ApiClient';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {selectHearts} from '@/store/listing/heartsSlice';
import {selectTakewayMap} from '@/store/takewayMap/takewayMapSlice';

import {queryBoxOf, regionAround} from './area';
import CoffeeStampMap from './CoffeeStampMap';
import {MapPin} from './MapPin';
import TakeWaymap from './TakeWaymap';
import {useMapPosition} from './useMapPosition';

const HARBOUR = regionAround({latitude: 25.2856, longitude: 51.531}, 0.03);
const LAGOON = regionAround({latitude: 25.372, longitude: 51.55}, 0.026);

async function open(page: ReactElement, params: object) {
  const app = renderOnScreen(
    <NavigationRouteContext value={{key: 'map', name: 'Test', params}}>
      {page}
    </NavigationRouteContext>,
    {customer: 102},
  );
  await screen.findByTestId('map_vendors');
  return app;
}

const settle = (region: object) =>
  fireEvent(screen.UNSAFE_getByType(MapView), 'regionChangeComplete', region);
const pins = () => screen.UNSAFE_getAllByType(MapPin);
const pressPin = (index: number) => act(() => void pins()[index]?.props.onPress());
const selected = () => pins().findIndex(pin => pin.props.isSelected);
const areas = () => [...new Set(pins().map(pin => pin.props.vendor.location_name))];
const firstRow = () => within(screen.getByTestId('map_vendors')).getAllByRole('button')[0]!;

afterEach(() => jest.useRealTimers());

it('asks for the middle 70 % of the map', () => {
  expect(queryBoxOf({latitude: 20, longitude: 50, latitudeDelta: 10, longitudeDelta: 20})).toEqual({
    northEast: {latitude: 23.5, longitude: 57},
    southWest: {latitude: 16.5, longitude: 43},
  });
});

it('shows the area that was looked at last, and filters within it', async () => {
  await open(<TakeWaymap />, {});
  const late = holdAnswer('customer/vendors/nearby');
  settle(LAGOON);
  await late.isAnswered();
  settle(HARBOUR);
  await waitFor(() => expect(areas()).toEqual(['Old Harbour']));
  await late.release();
  expect(areas()).toEqual(['Old Harbour']);

  const all = pins().length;
  fireEvent.press(screen.getByRole('button', {name: 'Top rated'}));
  await waitFor(() => expect(pins().length).toBeLessThan(all));
  expect(areas()).toEqual(['Old Harbour']);
});

it('drops a position that comes after the customer has moved the map', async () => {
  const position = deferred<{coords: Point; isGps: boolean}>();
  jest.spyOn(stampLocation, 'getCurrentCoordsForStamps').mockReturnValue(position.promise);
  const camera = {current: {moveTo: jest.fn(), fit: jest.fn()}};
  const map = {} as ReturnType<typeof useMapPosition>;
  const Probe = () => <>{Object.assign(map, useMapPosition(camera)) && null}</>;
  renderOnScreen(<Probe />);
  map.recenter();
  map.onMove();
  map.recenter();
  await act(async () => position.resolve({coords: HARBOUR, isGps: true}));
  expect(camera.current.moveTo).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});

it('filters before the map has settled', async () => {
  await open(<TakeWaymap />, {});
  const all = pins().length;
  fireEvent.press(screen.getByRole('button', {name: 'Top rated'}));
  await waitFor(() => expect(pins().length).toBeLessThan(all));
});

it('lets a filter go off again after an answer without vendors and filters', async () => {
  await open(<TakeWaymap />, {});
  const all = pins().length;
  const chip = () => screen.getByRole('button', {name: 'Top rated'});
  const nothing = {data: {data: {vendors: [], filters: []}}};
  jest.spyOn(ApiClient, 'request').mockResolvedValueOnce(nothing);
  fireEvent.press(chip());
  await screen.findByText(/^Nothing here yet/);
  fireEvent.press(chip());
  await waitFor(() => expect(pins()).toHaveLength(all));
});

it('asks how far cafés are from the customer, but not anew when the phone finds them late', async () => {
  const {latitude, longitude} = HARBOUR;
  const position = deferred<{coords: Point; isGps: boolean}>();
  jest.spyOn(stampLocation, 'getCurrentCoordsForStamps').mockReturnValue(position.promise);
  await open(<TakeWaymap />, {is_stamp: true});
  settle(HARBOUR);
  await waitFor(() => expect(areas()).toEqual(['Old Harbour']));
  const asked = () => sentTo('customer/vendors/nearby');
  const {length} = asked();
  await act(async () => position.resolve({coords: {latitude, longitude}, isGps: true}));
  expect(asked()).toHaveLength(length);
  settle(LAGOON);
  await waitFor(() => expect(asked()).toHaveLength(length + 1));
  expect(asked().at(-1)).toMatchObject({latitude, longitude});
  jest.restoreAllMocks();
});

it('keeps the second of two quickly pressed pins until its own lock ends', async () => {
  const {store} = await open(<TakeWaymap />, {});
  jest.useFakeTimers();
  pressPin(0);
  act(() => jest.advanceTimersByTime(900));
  pressPin(1);
  act(() => jest.advanceTimersByTime(900));
  settle(HARBOUR);
  expect([selected(), selectTakewayMap(store.getState()).isLoading]).toEqual([1, false]);
  act(() => jest.advanceTimersByTime(300));
  jest.useRealTimers();
  settle(HARBOUR);
  expect(selected()).toBe(-1);
  await waitFor(() => expect(areas()).toEqual(['Old Harbour']));
});

it('turns a heart at once, and back when it is refused', async () => {
  await open(<TakeWaymap />, {});
  const heart = () => screen.getAllByRole('checkbox')[0]!;
  const town = vendorsIn(getWorld('default'));
  const {id} = pins()[0]!.props.vendor;
  const gone = town[id]!;
  delete town[id];
  fireEvent.press(heart());
  expect(heart()).toBeChecked();
  await waitFor(() => expect(heart()).not.toBeChecked());
  town[id] = gone;
});

it("shows a branch's heart as it was left on the café's own page", async () => {
  const {store} = await open(<CoffeeStampMap />, {vendor_id: 11201});
  const [vendor_id, other] = pins().map(pin => pin.props.vendor.id);
  const changed = () => selectHearts(store.getState()).changed;
  const heart = (index = 0) => screen.getAllByRole('checkbox')[index]!;
  const late = holdAnswer(favouriteVendorUpdate.path);
  fireEvent.press(heart());
  await late.isAnswered();
  fireEvent.press(heart(1));
  await waitFor(() => expect(changed()).toEqual({[other]: 1}));
  expect(heart()).toBeChecked();
  await late.release();
  expect(changed()).toEqual({[vendor_id]: 1, [other]: 1});
  await act(() => store.dispatch(addFavoriteVendorAction({vendor_id, platform_id: 1, status: 0})));
  expect(heart()).not.toBeChecked();
});

it('leads from a coffee brand to its branches', async () => {
  const {asked} = await open(<TakeWaymap />, {is_stamp: true});
  fireEvent.press(firstRow());
  expect(asked.at(-1)?.payload).toMatchObject({
    params: {screen: 'CoffeeStampMap', params: {is_stamp: true, discovery_source: 'map_list'}},
  });
});

it.each([true, false])('shows all branches, unless the map was moved first: %s', async isMoved => {
  const held = holdAnswer('customer/vendors/nearby');
  const opened = open(<CoffeeStampMap />, {vendor_id: 11201});
  await held.isAnswered();
  if (isMoved) {
    fireEvent(screen.UNSAFE_getByType(MapView), 'regionChangeStart', HARBOUR, {isGesture: true});
  }
  await held.release();
  await opened;
  expect(pins()).toHaveLength(4);
  expect(screen.getByTestId('map').props.shown === undefined).toBe(isMoved);
});

it('opens a branch for take-away, with the way that led to it', async () => {
  const params = {vendor_id: 11201, platform_id: 112, discovery_source: 'swimline'};
  const {asked, store} = await open(<CoffeeStampMap />, params);
  expect(pins()).toHaveLength(4);
  const {id} = pins()[1]!.props.vendor;
  pressPin(1);
  pressPin(1);
  expect(store.getState().vendorProductlist.takeAwayId).toBe(id);
  expect(asked.at(-1)?.payload).toMatchObject({
    params: {
      screen: 'VendorDetails',
      params: {
        vendor_id: id,
        is_stamp: true,
        vendor_open_event_params: {Position: 2, discovery_source: 'swimline'},
      },
    },
  });
});
