import {act} from '@testing-library/react-native';
import {createRef} from 'react';
import {Alert, Linking} from 'react-native';

import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {MapAppPicker, type MapAppPickerHandle} from './MapAppPicker';
import type {Coordinate} from './mapApps';

const PLACE = {latitude: 25.2854, longitude: '51.5310'};

/** The question about any other app fails. Gives the addresses that were opened. */
async function openWith(installed: string[], place: Coordinate = PLACE) {
  jest
    .spyOn(Linking, 'canOpenURL')
    .mockImplementation(probe =>
      installed.some(app => probe.includes(app))
        ? Promise.resolve(true)
        : Promise.reject(new Error('no')),
    );
  const opened = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const picker = createRef<MapAppPickerHandle>();
  renderOnScreen(<MapAppPicker ref={picker} />);
  await act(() => picker.current!.open(place));
  return () => opened.mock.calls.flat();
}

it.each([
  [[], 'https://www.google.com/maps/dir/?api=1&destination=25.2854,51.5310&travelmode=driving'],
  [['waze'], 'waze://?ll=25.2854,51.5310&navigate=yes'],
])('opens directions at once with the apps %j', async (installed, address) => {
  expect((await openWith(installed))()).toEqual([address]);
});

it('asks which of several apps to take', async () => {
  const opened = await openWith(['google', 'waze']);
  expect(opened()).toEqual([]);
  await press('Waze');
  expect(opened()).toEqual(['waze://?ll=25.2854,51.5310&navigate=yes']);
});

it('opens no address for a coordinate that is no number', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const opened = await openWith(['waze'], {latitude: '25&q=elsewhere', longitude: 51});
  expect(opened()).toEqual([]);
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Error', 'Unable to open map application.']);
});
