import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {createAppStore} from '@/store/store';

import {checkFirstLaunch, getUTMParams, setUTMParams} from './servicesRequests';

const MINUTE_MS = 60_000;
const LINK = 'kelvadi://kelvadi?utm_source=sms&vid=9';

afterEach(() => jest.useRealTimers());

it('keeps the parameters of a link, and that it brought the installation, also over a restart', async () => {
  const {store} = createAppStore();
  await store.dispatch(checkFirstLaunch());
  await store.dispatch(setUTMParams(LINK));

  expect(JSON.parse((await storage.getItem(STORAGE_KEYS.utmParams)) ?? '')).toEqual({
    utm_source: 'sms',
    vid: '9',
    utm_install: true,
  });
  expect(store.getState().services.utmParams).toEqual({
    utm_source: 'sms',
    utm_vid: '9',
    utm_install: true,
  });

  const {store: restarted} = createAppStore();
  await restarted.dispatch(checkFirstLaunch());
  await restarted.dispatch(setUTMParams(LINK));
  expect(restarted.getState().services.utmParams.utm_install).toBe(true);
  await storage.setItem(STORAGE_KEYS.onboardingRequired, 'false');
  await restarted.dispatch(setUTMParams(LINK));
  expect(restarted.getState().services.utmParams.utm_install).toBe(false);
});

it.each([
  ['23 hours and 59 minutes', 24 * 60 - 1, {utm_source: 'sms'}],
  ['24 hours and a minute', 24 * 60 + 1, null],
])('after %s a new run finds %p', async (_, minutes, expected) => {
  jest.useFakeTimers({
    now: new Date('2026-12-26T10:00:00Z'),
    doNotFake: ['nextTick', 'setImmediate'],
  });
  await createAppStore().store.dispatch(setUTMParams(LINK));
  jest.setSystemTime(Date.now() + minutes * MINUTE_MS);

  const {payload} = await createAppStore().store.dispatch(getUTMParams());

  expect(payload).toEqual(expected && expect.objectContaining(expected));
  expect((await storage.getItem(STORAGE_KEYS.utmParams)) !== null).toBe(expected !== null);
});
