import axios, {AxiosError, type AxiosInstance} from 'axios';

import {deviceInfo} from '@/device/deviceInfo';
import {storage} from '@/device/storage';
import {updateAuthToken} from '@/store/auth/authSlice';
import store from '@/store/store';

import {ApiClient} from './ApiClient';
import {GoApiClient} from './GoApiClient';

jest.mock('@/constants/buildSettings', () => {
  Object.assign(process.env, {
    EXPO_PUBLIC_CUSTOMER_API: 'https://customer.example/',
    EXPO_PUBLIC_PUBLIC_API: 'https://public.example/',
    EXPO_PUBLIC_GO_API: 'https://rides.example/',
    EXPO_PUBLIC_GO_STAGING_API: 'https://staging.example/',
    EXPO_PUBLIC_GUEST_TOKEN: 'guest-token',
  });
  // The local back end has read the settings already, without these.
  let settings: unknown;
  jest.isolateModules(() => (settings = jest.requireActual('@/constants/buildSettings')));
  return settings;
});

const info = {AppVersion: '2.0', country_code: 3, currency_code: 'QAR', language_id: 0};
const place = {latitude: 25.3, longitude: 51.5, location_id: 4};
const sent: unknown[] = [];
let status = 200;

function listenTo(client: AxiosInstance) {
  client.defaults.adapter = async config => {
    const {baseURL = '', url = '', headers, params} = config;
    sent.push({to: baseURL + url, token: headers.Authorization, params});
    const response = {data: {}, status, statusText: '', headers: {}, config};
    if (status !== 200) {
      throw new AxiosError('refused', undefined, config, undefined, response);
    }
    return response;
  };
}

beforeEach(async () => {
  [axios, ApiClient, GoApiClient].forEach(listenTo);
  sent.length = 0;
  status = 200;
  await storage.setItem('initialInfo', JSON.stringify(info));
  await storage.setItem('DeliveryDetails', JSON.stringify({...place, cell_id: 9}));
  // What a developer build on the same phone has left behind.
  await storage.setItem('baseURL', 'http://localhost:4010/');
  await storage.setItem('baseURLGuestToken', 't-guest');
});

it.each([
  ['a guest', null, 'Bearer guest-token'],
  ['a customer', 'own-token', 'Bearer own-token'],
])('asks each API at its own host, for %s', async (_, held, token) => {
  store.dispatch(updateAuthToken(held));

  await ApiClient.get('customer/wallet', {params: {page: 7}});
  await ApiClient.get('public/app/config');
  await GoApiClient.get('ride/history');

  expect(sent).toEqual([
    {to: 'https://customer.example/customer/wallet', token, params: {page: 7, ...info, ...place}},
    {to: 'https://public.example/public/app/config', token, params: {language_id: 0}},
    {
      to: 'https://rides.example/ride/history',
      token,
      params: {...info, lang: 'en', AppVersion: deviceInfo.appVersion},
    },
  ]);
});

it('does not repeat a refused request as a guest', async () => {
  store.dispatch(updateAuthToken('own-token'));
  status = 401;

  await expect(ApiClient.get('customer/wallet')).rejects.toMatchObject({code: '401'});

  expect(sent).toHaveLength(1);
});
