import {bookOf} from '@dev-backend/town/addresses';
import {getWorld} from '@dev-backend/world';
import {requestsTo} from '@test/requests';
import {answerOnly} from '@test/sparseAnswers';

import {KeyConstants} from '@/constants/buildSettings';
import {askPermission} from '@/device/position';
import {storage} from '@/device/storage';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import {createAppStore} from '@/store/store';

import {runSplash} from './splashFlow';

jest.mock('@/device/position', () => ({
  askPermission: jest.fn(async () => false),
  readPosition: async () => ({latitude: 25.3877, longitude: 51.5215}),
}));

const shipping = {code: 4, english_name: 'Elsewhere', flagImg: '', currency_en: 'AED', GCC: true};
const onMap = {latitude: 25.2856, longitude: 51.531};
const posted = {latitude: null, longitude: null, address_id: 7};

afterEach(() => jest.restoreAllMocks());

it.each([
  ['nothing', null, undefined, 'Common'],
  ['a point', onMap, undefined, 'InitialLoading'],
  ['a postal address, where parcels are sent', posted, shipping, 'InitialLoading'],
  ['a postal address, back in the local market', posted, undefined, 'Common'],
])(
  'without a position, a phone that holds %s opens the right page',
  async (_, held, market, page) => {
    const {store} = createAppStore();
    store.dispatch(setDeliveryDeatilsAction(held));
    store.dispatch(saveCountryData(market));

    expect((await store.dispatch(runSplash())).name).toBe(page);
  },
);

it('delivers to the same one of two doors in a house as before', async () => {
  const {local} = bookOf(getWorld('default'), 111);
  const home = local[0]!;
  const {latitude, longitude} = home;
  // Two pins that were set by hand, some metres apart, and one that the phone has left behind.
  local.push({...home, id: 7, latitude: latitude + 0.0001});
  local.push({...home, id: 8, latitude: latitude + 0.001});
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-111'));
  for (const [address_id, next] of [
    [7, 7],
    [home.id, home.id],
    [8, home.id],
  ]) {
    store.dispatch(setDeliveryDeatilsAction({latitude, longitude, address_id}));
    await store.dispatch(runSplash());
    expect(store.getState().app.deliveryDetails?.address_id).toBe(next);
  }
});

it('starts a customer whose phone has no room left', async () => {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  store.dispatch(updateUserData({id: 102}));
  store.dispatch(setDeliveryDeatilsAction(onMap));
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('The storage is full'));

  expect((await store.dispatch(runSplash())).name).toBe('InitialLoading');
});

it('gives a shipping market with nothing stored the place where the phone is', async () => {
  const {store} = createAppStore();
  store.dispatch(saveCountryData(shipping));
  jest.mocked(askPermission).mockResolvedValueOnce(true);

  await store.dispatch(runSplash());

  expect(store.getState().app.deliveryDetails).toMatchObject({latitude: 25.3877, location_id: 2});
});

it('starts with the least that a back end may say', async () => {
  const sayMore = answerOnly({'customer/location/nearst': {location: {}}});
  const {store} = createAppStore();
  jest.mocked(askPermission).mockResolvedValueOnce(true);
  const {name} = await store.dispatch(runSplash());
  sayMore();

  expect(name).toBe('Bottom');
  expect(store.getState().app.deliveryDetails).toMatchObject({latitude: 25.3877, cell_id: null});
});

it.each([false, true])(
  'starts as a guest with a revoked token (developer mode: %s)',
  async isDev => {
    jest.replaceProperty(KeyConstants, 'IS_DEV_MODE', isDev);
    const {store} = createAppStore();
    store.dispatch(updateAuthToken('t-999'));
    store.dispatch(updateUserData({id: 999}));
    store.dispatch(setDeliveryDeatilsAction({...onMap, address_id: 7}));

    await store.dispatch(runSplash());

    const {auth, app, splash} = store.getState();
    expect(auth).toMatchObject({isLogin: false, token: null});
    expect(app.deliveryDetails?.address_id).toBeNull();
    expect(splash.splashData.currency).toBe('QAR');
    const last = requestsTo('bootstrap').at(-1);
    expect(last?.token).toBe('t-guest');
    // A developer build repeats the refused request as it was.
    expect(last?.fields.userData).toEqual(isDev ? {id: 999} : {});
  },
);
