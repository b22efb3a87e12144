import {act, render, screen} from '@testing-library/react-native';
import {createRef, type Ref, useImperativeHandle} from 'react';
import {Platform, View} from 'react-native';

import type * as SystemMap from './systemMap';
import type {AppMapProps, MapCamera} from './types';

const moveTo = jest.fn();
function MockMap({ref, ...others}: {ref: Ref<object>}) {
  useImperativeHandle(ref, () => ({animateToRegion: moveTo}));
  return <View testID="map" {...others} />;
}
jest.mock('react-native-maps', () => ({__esModule: true, default: MockMap}));

const TOWN = {latitude: 25.3, longitude: 51.5, latitudeDelta: 0.1, longitudeDelta: 0.1};
const HOUSE = {...TOWN, latitude: 25.4};
const PHONE = {...TOWN, latitude: 25.5};

function open(props: Partial<AppMapProps>) {
  // The map asks which phone it is as soon as it is loaded.
  jest.replaceProperty(Platform, 'OS', 'ios');
  const {AppMap} = jest.requireActual<typeof SystemMap>('./systemMap');
  render(<AppMap region={TOWN} {...props} />);
}
const hear = (event: string, ...answer: unknown[]) =>
  act(() => void screen.getByTestId('map').props[event](...answer));

beforeEach(() => {
  jest.useFakeTimers();
  moveTo.mockClear();
});
afterEach(() => jest.useRealTimers());

const camera = createRef<MapCamera>();
const touch = () => hear('onTouchMove');

it.each([
  ["a finger on Google's map", true, [], 1],
  ["the app on Google's map", false, [], 0],
  ["a finger on Apple's map, which never tells", false, [touch], 1],
  ["Apple's map by itself, later", false, [touch, () => jest.advanceTimersByTime(300)], 0],
  ["the app on Apple's map", false, [touch, () => camera.current?.moveTo(HOUSE)], 0],
])('knows who moves it: %s', (_, isGesture, before, calls) => {
  const onMove = jest.fn();
  open({onMove, camera});
  hear('onMapReady');
  before.forEach(step => step());
  hear('onRegionChangeStart', TOWN, {isGesture});
  expect(onMove).toHaveBeenCalledTimes(calls);
});

it('goes where it was told before it was ready, or under another page, and no further', () => {
  open({camera});
  camera.current?.moveTo(HOUSE);
  hear('onRegionChangeComplete', TOWN);
  expect(moveTo).not.toHaveBeenCalled();
  hear('onMapReady');
  expect(moveTo.mock.lastCall).toEqual([HOUSE, 0]);
  hear('onRegionChangeComplete', HOUSE);

  hear('onMapReady');
  expect(moveTo).toHaveBeenCalledTimes(1);

  camera.current?.moveTo(PHONE);
  hear('onMapReady');
  expect(moveTo.mock.lastCall).toEqual([PHONE, 0]);

  hear('onRegionChangeStart', PHONE, {isGesture: true});
  hear('onMapReady');
  expect(moveTo).toHaveBeenCalledTimes(3);
});

it("does not animate Apple's map to where it stands, which would tell of no move", () => {
  open({camera});
  hear('onMapReady');
  camera.current?.moveTo(HOUSE);
  expect(moveTo.mock.lastCall).toEqual([HOUSE, 500]);
  hear('onRegionChangeComplete', HOUSE);
  camera.current?.moveTo(HOUSE);
  expect(moveTo.mock.lastCall).toEqual([HOUSE, 0]);
});
