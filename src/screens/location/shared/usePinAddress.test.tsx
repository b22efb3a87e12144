import {act, renderHook, waitFor} from '@testing-library/react-native';
import axios from 'axios';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {splashScreenAction} from '@/store/splash/splashRequests';
import {createAppStore} from '@/store/store';

import {usePinAddress} from './usePinAddress';

const world = getWorld('default');
const harbour = {latitude: 25.2856, longitude: 51.531};
const gardens = {latitude: 25.3877, longitude: 51.5215};
const abroad = {latitude: 26.5, longitude: 52.5};

const lookedUp: unknown[] = [];
axios.interceptors.request.use(config => {
  lookedUp.push(config.params?.latlng);
  return config;
});

async function startPin() {
  const {store} = createAppStore();
  await store.dispatch(splashScreenAction({}));
  lookedUp.length = 0;
  const onOutside = jest.fn();
  const {result} = renderHook(() => usePinAddress({start: harbour, onOutside}), {
    wrapper: ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>,
  });
  const rest = (point: typeof harbour) => act(() => result.current.drop(point));
  const named = () => waitFor(() => expect(result.current.pin.status).toBe('named'));
  return {result, rest, named, onOutside};
}

it('names the place where the pin stands, however late the answer for an earlier one comes', async () => {
  const {result, rest, named} = await startPin();
  const first = holdAnswer(`${SERVICE_HOSTS.maps}maps/api/geocode/json`, axios);
  rest(harbour);
  await first.isAnswered();
  act(() => result.current.lift());
  expect(result.current.pin.addressString).toBe('');
  expect(result.current.pin.enableButton).toBe(false);

  rest(gardens);
  await named();
  expect(result.current.pin).toMatchObject({currentLocation: gardens});
  expect(result.current.pin.addressString).toContain('Palm Gardens');
  await first.release();
  expect(result.current.pin.addressString).toContain('Palm Gardens');
});

it('looks up only the last of quick stops', async () => {
  const {rest, named} = await startPin();
  rest(harbour);
  rest(abroad);
  rest(gardens);
  rest(gardens);
  await named();
  expect(lookedUp).toEqual([`${gardens.latitude},${gardens.longitude}`]);
});

it('refuses a place abroad and takes the next one at home', async () => {
  const {result, rest, named, onOutside} = await startPin();
  rest(abroad);
  await named();
  expect(result.current.pin.enableButton).toBe(false);
  expect(onOutside).toHaveBeenCalledTimes(1);

  rest(gardens);
  await named();
  expect(result.current.pin.enableButton).toBe(true);
  expect(onOutside).toHaveBeenCalledTimes(1);
});

it('lets the customer go on when nobody can name the place', async () => {
  const {result, rest} = await startPin();
  faultsIn(world).push({path: 'geocode/json', status: 500});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  rest(harbour);
  await waitFor(() => expect(result.current.pin.status).toBe('unnamed'));
  expect(result.current.pin.enableButton).toBe(true);
});

it.each([
  ['ZERO_RESULTS', {status: 'named', enableButton: false}],
  ['OVER_QUERY_LIMIT', {status: 'unnamed', enableButton: true}],
])('takes only a geocoder that has looked at its word: %s', async (status, expected) => {
  const {result, rest} = await startPin();
  jest.spyOn(axios, 'get').mockResolvedValueOnce({data: {status, results: []}});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  rest(harbour);
  await waitFor(() => expect(result.current.pin).toMatchObject(expected));
});
