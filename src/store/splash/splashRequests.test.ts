import {faultsIn} from '@dev-backend/faults';
import {markets} from '@dev-backend/town/countries';
import {getWorld} from '@dev-backend/world';
import {requestsTo} from '@test/requests';

import {storage} from '@/device/storage';
import type {Country} from '@/records/startup';
import {ApiClient} from '@/services/api/ApiClient';
import {updateAuthToken} from '@/store/auth/authSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import store from '@/store/store';

import {primeSplashPublicData, splashScreenAction} from './splashRequests';

const world = getWorld('default');
const start = () => store.dispatch(splashScreenAction({latitude: 25.3, longitude: 51.5}));
const asked = (path: string) => requestsTo(path).length;

beforeEach(async () => {
  await storage.removeItem('@languageKeys');
  await storage.removeItem('@languagePackVersion');
});

it('merges what the back end decides, and opens the sealed part for its owner', async () => {
  store.dispatch(updateAuthToken('t-102'));
  faultsIn(world).push({path: 'customer/splash/bootstrap', answer: 'garbage'});
  expect(splashScreenAction.rejected.match(await start())).toBe(true);
  expect(await storage.getItem('@languageKeys')).toBeNull();

  await start();

  const {splashData, PlatfromList} = store.getState().splash;
  expect(splashData.userData?.id).toBe(102);
  expect(splashData.addressSchema?.local.length).toBeGreaterThan(0);
  expect(PlatfromList.length).toBeGreaterThan(0);
  expect(splashData.keys?.OK).toBe('OK');
});

it('fetches the texts again only when the back end names another version', async () => {
  await start();
  const version = await storage.getItem('@languagePackVersion');
  expect(asked('app/language')).toBe(1);
  await start();
  expect(asked('app/language')).toBe(1);

  await storage.setItem('@languagePackVersion', '0');
  faultsIn(world).push({path: 'public/app/language', status: 500});
  await start();
  expect(await storage.getItem('@languagePackVersion')).toBe('0');
  expect(store.getState().splash.splashData.keys?.OK).toBe('OK');
  await start();
  expect(await storage.getItem('@languagePackVersion')).toBe(version);
});

it('takes what was asked for early, once', async () => {
  await primeSplashPublicData({});
  await start();
  expect(asked('app/config')).toBe(1);
  await start();
  expect(asked('app/config')).toBe(2);
});

it('asks again for what failed before the start-up request', async () => {
  faultsIn(world).push(
    {path: 'public/app/config', answer: 'none'},
    {path: 'public/app/language', answer: 'garbage'},
  );
  await primeSplashPublicData({});
  await start();
  expect(store.getState().splash.splashData).toMatchObject({currency: 'QAR', keys: {OK: 'OK'}});
});

it.each(['{damaged', '"text"', '{"en": null}'])(
  'fetches the texts when %s is stored in their place',
  async stored => {
    await start();
    await storage.setItem('@languageKeys', stored);
    await start();
    expect(store.getState().splash.splashData.keys?.OK).toBe('OK');
  },
);

it('keeps what the configuration says where the bootstrap has null or nonsense', async () => {
  const data = {currency: null, platforms: 'none', userData: {id: '7', customer_name: null}};
  store.dispatch(updateAuthToken(null));
  await primeSplashPublicData({});
  jest.spyOn(ApiClient, 'request').mockResolvedValueOnce({status: 200, data: {data}});
  const merged = await start().unwrap();
  expect(merged.currency).toBe('QAR');
  expect(merged.platforms.length).toBeGreaterThan(0);
  expect(merged.userData).toEqual({id: 7});
});

it('runs in the chosen market while the configuration does not come, else in the one that it names', async () => {
  const fail = () => faultsIn(world).push({path: 'public/app/config', status: 500});
  const currency = async () => (await start().unwrap()).currency;
  const [home, , , kuwait] = markets('') as Country[];
  fail();
  expect(await currency()).toBeUndefined();
  store.dispatch(saveCountryData(kuwait));
  fail();
  expect(await start().unwrap()).toMatchObject({
    currency: 'KWD',
    selectedCurrency: 'KWD',
    country: [{code: 4}],
  });
  expect(await currency()).toBe('QAR');
  store.dispatch(saveCountryData(home));
  fail();
  expect(await currency()).toBe('QAR');
});
