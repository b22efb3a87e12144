import {faultsIn} from '@dev-backend/faults';
import {requestsIn} from '@dev-backend/requestLog';
import {getWorld} from '@dev-backend/world';

import {storage} from '@/device/storage';
import {updateAuthToken} from '@/store/auth/authSlice';
import store from '@/store/store';

import {primeSplashPublicData, splashScreenAction} from './splashRequests';

const world = getWorld('default');
const start = () => store.dispatch(splashScreenAction({latitude: 25.3, longitude: 51.5}));
const asked = (path: string) =>
  requestsIn(world).filter(request => request.path.endsWith(path)).length;

beforeEach(async () => {
  requestsIn(world).length = 0;
  faultsIn(world).length = 0;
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
