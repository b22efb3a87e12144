/*
 * Sends real requests through both clients to the development back end and compares what arrived
 * there: fields, tokens and paths. The setup before each test signs the customer out and stores
 * the same start-up information and place, which the clients read back for each request. Tests
 * that need a customer dispatch a token themselves.
 */
import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {requestsTo} from '@test/requests';

import {deviceInfo} from '@/device/deviceInfo';
import {storage} from '@/device/storage';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';
import store from '@/store/store';

import {ApiClient} from './ApiClient';
import {GoApiClient} from './GoApiClient';

const world = getWorld('default');
const info = {AppVersion: '2.0', country_code: 1, currency_code: 'QAR', language_id: 0};
const place = {latitude: 25.3, longitude: 51.5, location_id: 4, cell_id: 9};

/** How a request to that path reached the back end, whatever it answered. */
async function sent(path: string, request: Promise<unknown>) {
  // The outcome does not matter here, so a rejection is swallowed; the recorded request is what
  // the tests look at.
  await request.catch(() => {});
  return requestsTo(path)[0]!;
}

beforeEach(async () => {
  store.dispatch(updateAuthToken(null));
  await storage.setItem('initialInfo', JSON.stringify(info));
  await storage.setItem('DeliveryDetails', JSON.stringify(place));
});

/**
 * Bodies carry the place without its cell_id, which travels in the landing queries alone.
 */
const {cell_id: _cell, ...sentPlace} = place;
const position = {latitude: place.latitude, longitude: place.longitude};

// Each row stands for one rule about who wins. The popup keeps the caller's latitude 1, while the
// order list overwrites it with the stored 25.3 and version '1' with '2.0'. The verify body gets
// just the missing longitude. The family edit drops both the unknown field and the null status.
it.each([
  ['customer/v2/popup', {latitude: 1}, {...info, ...sentPlace, latitude: 1}],
  ['customer/v3/orders/list', {latitude: 1, AppVersion: '1'}, {...info, ...position}],
  ['customer/v2/orders/verify', {latitude: 1}, {latitude: 1, longitude: 51.5}],
  [
    'customer/wallet/family/member/edit',
    {mobile_number: '5', nickname: 'Sam', status: null, family_member_id: 7, extra: 1},
    {...info, mobile_number: '5', nickname: 'Sam', family_member_id: 7},
  ],
])('a body to %s carries what its path asks for', async (path, body, expected) => {
  expect((await sent(path, ApiClient.post(path, body))).fields).toEqual(expected);
});

// Query values arrive as texts, hence '0' and '9'. The two landings differ in language: the public
// one keeps the caller's 1, the customer one replaces it with the phone's 0.
it.each([
  ['public/app/language', {}, {}],
  ['public/app/config', {a: '1'}, {a: '1', language_id: '0'}],
  ['public/loyalty/onboarding', {a: '1'}, {language_id: '0'}],
  [
    'public/landing',
    {language_id: 1},
    {language_id: '1', cell_id: '9', location_id: '4', AppVersion: '2.0', country_code: '1'},
  ],
  [
    'customer/landing',
    {language_id: 1},
    {language_id: '0', cell_id: '9', location_id: '4', AppVersion: '2.0', country_code: '1'},
  ],
])('a query to %s carries what its path asks for', async (path, params, expected) => {
  expect((await sent(path, ApiClient.get(path, {params}))).fields).toEqual(expected);
});

it('speaks for the customer, else for a guest, and for nobody on the public landing', async () => {
  await ApiClient.get('customer/country/code');
  store.dispatch(updateAuthToken('t-102'));
  await ApiClient.get('customer/country/code');
  // The customer is still signed in at this point, so the empty token shows that the header was
  // removed on purpose for this path.
  await ApiClient.get('public/landing');
  expect(requestsTo('country/code').map(({token}) => token)).toEqual(['t-guest', 't-102']);
  expect(requestsTo('public/landing').map(({token}) => token)).toEqual(['']);
});

it('turns every failure into the one shape', async () => {
  const path = 'customer/country/code';
  faultsIn(world).push(
    {path, status: 500, message: 'The kitchen is on fire'},
    {path, answer: 'none'},
  );

  await expect(ApiClient.get(path)).rejects.toMatchObject({
    message: 'The kitchen is on fire',
    code: '500',
  });
  await expect(ApiClient.get(path)).rejects.toBe('Check your internet connection');

  // A damaged stored place makes JSON.parse throw while the request is being prepared, so nothing
  // is sent. That is why the list below holds just the request answered with 500.
  await storage.setItem('DeliveryDetails', '{damaged');
  await expect(ApiClient.get(path)).rejects.toBe('Check your internet connection');
  expect(requestsTo(path)).toMatchObject([{status: 500}]);
});

it('signs out a customer whose token has ended, and asks again as a guest', async () => {
  store.dispatch(updateAuthToken('t-unknown'));
  store.dispatch(setDeliveryDeatilsAction({...place, address_id: 7}));

  // The replay must start from this body and not from the decorated one, so latitude 1 and the
  // note have to arrive a second time.
  const body = {latitude: 1, note: 'as the caller gave it'};
  await ApiClient.post('customer/v2/popup', body);

  expect(store.getState().auth.isLogin).toBe(false);
  const [first, replay] = requestsTo('popup');
  expect([first?.token, replay?.token]).toEqual(['t-unknown', 't-guest']);
  expect(replay?.fields).toMatchObject({...info, ...position, ...body});
  expect(store.getState().app.deliveryDetails?.address_id).toBeFalsy();
});

it('tells the rides API about the phone, but not where it delivers to', async () => {
  const body = {device_os: 'toaster', AppVersion: '0'};
  // The x in the address and the parameters added by the client end up in one query, so both are
  // found among the fields.
  const {path, fields} = await sent('book', GoApiClient.post('/ride/api/v1/book?x=1', body));

  expect(path).toBe('/go/ride/api/v1/book');
  expect(fields).toMatchObject({x: '1', lang: 'en', device_os: 'android'});
  expect(fields.AppVersion).toBe(deviceInfo.appVersion);
  expect(fields).not.toHaveProperty('latitude');
});
