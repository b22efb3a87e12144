import type * as Analytics from '@/services/analytics/AnalyticService';
import type * as Push from '@/services/push/FCMService';

/** Every call that reached a maker, as [name, ...arguments]. */
const mockCalls: unknown[][] = [];
const mockLoaded: string[] = [];

/** A package whose every function is recorded; some answer. */
function mockPackage(maker: string, answers: Record<string, unknown> = {}) {
  mockLoaded.push(maker);
  const member = (name: string) =>
    function (...given: unknown[]) {
      mockCalls.push([`${maker}.${name}`, ...given]);
      return answers[name];
    };
  return new Proxy({}, {get: (_, name: string) => name === '__esModule' || member(name)});
}

jest.mock('@amplitude/analytics-react-native', () => {
  const done = {promise: Promise.resolve()};
  return mockPackage('amplitude', {init: done, getDeviceId: 'device-1'});
});
jest.mock('@amplitude/plugin-session-replay-react-native', () => mockPackage('replay'));
jest.mock('@amplitude/experiment-react-native-client', () => ({
  Experiment: {
    initializeWithAmplitudeAnalytics: () => mockPackage('flags', {all: {prime: {value: 'on'}}}),
  },
}));
jest.mock('@braze/react-native-sdk', () => ({__esModule: true, default: mockPackage('braze')}));
jest.mock('@react-native-firebase/analytics', () => mockPackage('firebase'));
jest.mock('@react-native-firebase/messaging', () =>
  mockPackage('firebase', {
    getToken: Promise.resolve('token-1'),
    getInitialNotification: Promise.resolve({messageId: 'a', data: {vendor_id: '3'}}),
  }),
);
jest.mock('expo-tracking-transparency', () => mockPackage('tracking'));
jest.mock('react-native-adjust', () => {
  const {NativeModules} = jest.requireActual('react-native');
  NativeModules.Adjust = NativeModules.AdjustEventEmitter = mockPackage('adjust');
  return jest.requireActual('react-native-adjust');
});
jest.mock('expo-notifications', () => ({getPermissionsAsync: async () => ({granted: true})}));
jest.unmock('@/device/push');

function build(settings: Record<string, string>) {
  jest.resetModules();
  Object.assign(process.env, settings);
  require('@/store/store');
  return {
    analytics: (require('@/services/analytics/AnalyticService') as typeof Analytics).default,
    push: (require('@/services/push/FCMService') as typeof Push).default,
  };
}

const callsOf = (name: string) =>
  mockCalls.filter(([called]) => called === name).map(([, ...given]) => given);

it('loads no package of a maker without its key', () => {
  build({}).analytics.recordEvent('Vendor Open', 'abc123');

  expect(mockLoaded).toEqual([]);
});

it('talks to every maker that has its key', async () => {
  const {analytics, push} = build({
    EXPO_PUBLIC_ANALYTICS_KEY: 'analytics-key',
    EXPO_PUBLIC_ATTRIBUTION_KEY: 'app-token',
    EXPO_PUBLIC_FIREBASE_FILES: 'services',
    EXPO_PUBLIC_MESSAGING_ENDPOINT: 'messaging.example',
    EXPO_PUBLIC_MESSAGING_KEY_ANDROID: 'android-key',
  });
  const opened = jest.fn();
  const token = await new Promise(onRegister =>
    push.register({onRegister, onNotification: () => {}, onOpenNotification: opened}),
  );
  analytics.recordEvent('first-purchase-rides', 'abc123', {'Total fare': 12});
  await analytics.initConfig();

  const properties = expect.objectContaining({'Total fare': 12});
  expect(token).toBe('token-1');
  // An iPhone tells the listener too of the notice that launched the app.
  const [[, tell] = []] = callsOf('firebase.onNotificationOpenedApp');
  ['a', 'b'].forEach(id => (tell as (message: object) => void)({messageId: id, data: {id}}));
  expect(opened.mock.calls).toEqual([
    [{vendor_id: '3'}, false],
    [{id: 'b'}, true],
  ]);
  expect(analytics.isFeatureEnabled('prime')).toBe(true);
  expect(callsOf('amplitude.init')).toEqual([
    ['analytics-key', undefined, {migrateLegacyData: true}],
  ]);
  expect(callsOf('flags.start')).toStrictEqual([[{device_id: 'device-1'}]]);
  expect(callsOf('amplitude.track')).toEqual([['first-purchase-rides', properties]]);
  expect(mockCalls.filter(([name]) => String(name).startsWith('braze'))).toEqual([
    ['braze.initialize', 'android-key', 'messaging.example'],
    ['braze.logCustomEvent', 'first-purchase-rides', properties],
  ]);
  expect(callsOf('firebase.logEvent')).toEqual([
    [undefined, 'first_purchase_rides', expect.objectContaining({total_fare: 12})],
  ]);
  expect(mockCalls.filter(([name]) => /adjust.(init|track)/.test(String(name)))).toMatchObject([
    ['adjust.initSdk', {appToken: 'app-token', attConsentWaitingInterval: 15}],
    ['adjust.trackEvent', {eventToken: 'abc123'}],
  ]);
});
