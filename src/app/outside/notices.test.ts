import * as Device from 'expo-device';

import {backgroundRecord} from '@/device/backgroundRecord';
import {deviceInfo} from '@/device/deviceInfo';
import {huawei} from '@/device/huawei';
import {push} from '@/device/push';
import {localNotices} from '@/device/push/localNotices';
import store from '@/store/store';

import {initAndroidLocationServiceSDK} from './huawei';
import {initialiseNotificationFunctions, onNotification, onRegister} from './notices';

const GOOGLE = 'com.google.android.feature.GOOGLE_BUILD';
jest.mock('@/constants/buildSettings', () => ({
  ...jest.requireActual<object>('@/constants/buildSettings'),
  HUAWEI_API_KEY: 'huawei-key',
}));

const HUAWEI = 'com.huawei.software.features.full';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

it.each([
  ['both', [GOOGLE, HUAWEI], false],
  ['Google alone', [GOOGLE], false],
  ['neither', ['android.hardware.wifi'], false],
  ['Huawei alone', [HUAWEI], true],
])('a phone with services of %s', async (_, features, isHuawei) => {
  // Android's list ends with the version of OpenGL, which has no name.
  const listed = [...features, null as unknown as string];
  jest.spyOn(Device, 'getPlatformFeaturesAsync').mockResolvedValue(listed);
  const createChannel = jest.spyOn(localNotices, 'createChannel').mockResolvedValue('');
  const askGoogle = jest.spyOn(push, 'checkPermission').mockResolvedValue('unknown');
  const askHuawei = jest.spyOn(huawei.push, 'getToken');

  await initialiseNotificationFunctions();
  await initAndroidLocationServiceSDK();

  expect(askHuawei).toHaveBeenCalledTimes(isHuawei ? 1 : 0);
  expect(askGoogle).toHaveBeenCalledTimes(isHuawei ? 0 : 1);
  expect(createChannel).toHaveBeenCalledTimes(isHuawei ? 0 : 1);
  expect(store.getState().app.isHuawei).toBe(isHuawei);
});

it('stores a token over a damaged record', async () => {
  await backgroundRecord.setData('{"user_id":');
  await onRegister('token-1');
  expect(JSON.parse((await backgroundRecord.getData()) ?? '')).toEqual({
    user_id: 'Guest User',
    fcm_token: 'token-1',
  });
});

describe('a message while the app is open', () => {
  const data = {notification_title: 'On its way', notification_body: 'Four minutes'};

  it.each([
    ['shows on an iPhone', 'ios', {data}, 1],
    ['shows nothing without a text', 'ios', {data: {order_id: '5'}}, 0],
    ['is left to Android', 'android', {data}, 0],
  ] as const)('%s', async (_, systemName, message, times) => {
    jest.replaceProperty(deviceInfo, 'systemName', systemName);
    const show = jest.spyOn(localNotices, 'show').mockResolvedValue();

    await onNotification(message);

    expect(show).toHaveBeenCalledTimes(times);
    if (times) {
      expect(show).toHaveBeenCalledWith(
        expect.objectContaining({
          channelId: 'default',
          title: 'On its way',
          message: 'Four minutes',
          playSound: true,
          soundName: 'default',
        }),
      );
    }
  });
});
