import axios from 'axios';

import type {RideAddress, RideCurrentLocation, SavedRideLocation} from '@/records/ride';

import {offeredPlaces} from './addressLists';
import {fetchPlaceDetails, GooglePlaces} from './GooglePlaces';

const LONG = 'https://www.google.com/maps/place/Harbour/@25.2854,51.5310,17z';

it.each([
  [LONG, true, false],
  [` ${LONG} `, true, false],
  ['https://maps.google.qa/?q=1', true, false],
  ['HTTPS://maps.app.goo.gl/AbC', true, true],
  ['https://goo.gl/maps/AbC', true, true],
  ['https://goo.gl/photos', false, false],
  ['see https://goo.gl/maps/AbC', false, false],
  ['maps', false, false],
])('knows whether %s is a link of a map', (text, isLink, isShort) => {
  expect(GooglePlaces.isMapUrl(text)).toBe(isLink);
  expect(GooglePlaces.isMapUrl(text, true)).toBe(isShort);
});

it('finds the point of a link, and nothing for a link without one', async () => {
  const [place] = (await GooglePlaces.fetchPlaces(LONG)) ?? [];
  const point = await fetchPlaceDetails(place!.place_id);
  expect(point?.latitude).toBeCloseTo(25.2854, 3);
  expect(point?.longitude).toBeCloseTo(51.531, 3);

  const asked = jest.spyOn(axios, 'get');
  expect(await GooglePlaces.fetchPlaces('https://maps.google.com/@25,51')).toEqual([]);
  expect(await GooglePlaces.fetchPlaces('')).toEqual([]);
  expect(asked).not.toHaveBeenCalled();
  asked.mockRestore();
});

it('follows a short link as it was typed', async () => {
  const follow = jest.spyOn(global, 'fetch').mockResolvedValue({
    url: 'https://www.google.com/maps/@20.3700625,2.7821875,9z',
  } as Response);
  expect(await GooglePlaces.searchByUrl('https://goo.gl/maps/AbC')).toBe('7FG49QCJ+2V');
  expect(follow).toHaveBeenCalledWith('https://goo.gl/maps/AbC', {method: 'HEAD'});
  follow.mockRejectedValue(new Error('offline'));
  expect(await GooglePlaces.searchByUrl('https://goo.gl/maps/AbC')).toBeNull();
  follow.mockRestore();
});

const here = {title: 'Here', description: '', latitude: 25, longitude: 51} as RideCurrentLocation;
const metresNorth = (metres: number) => 25 + metres / 111_194.93;
const saved = (id: number, metres: number) =>
  ({
    id,
    label_type: 'other',
    custom_name: `${metres} m`,
    address_text: '',
    coords: {latitude: metresNorth(metres), longitude: 51},
  }) satisfies SavedRideLocation;
const last = {title: 'Airport', description: '', lat: 25.2, long: 51.6} as RideAddress;

it('offers what fits the field that is in focus', () => {
  const known = {
    focusedField: 'PICK' as 'PICK' | 'DROP',
    savedAddresses: [saved(1, 999), saved(2, 1001)],
    currentLocation: here as RideCurrentLocation | null,
    autoSuggestions: [last],
  };
  const titles = (change: Partial<typeof known>, delivered: {latitude: number}[] = []) =>
    offeredPlaces({...known, ...change}, delivered).map(({title}) => title);
  const drop = {focusedField: 'DROP'} as const;

  expect(titles({})).toEqual(['Here']);
  expect(titles(drop)).toEqual(['1001 m']);
  expect(titles({...drop, currentLocation: null})).toEqual([]);
  expect(titles({...drop, savedAddresses: []})).toEqual(['Airport']);
  const delivered = [{latitude: 25.2, longitude: 51.6}];
  expect(titles({...drop, savedAddresses: []}, delivered)).toEqual([]);
});
