import 'react-native-gesture-handler/jestSetup';
import '@/app/effectEvent';
import AsyncStorage from '@react-native-async-storage/async-storage';
import {configure} from '@testing-library/react-native';
import axios from 'axios';
import {setUpTests} from 'react-native-reanimated';

import {getWorld, resetWorld} from '@dev-backend/world';

import {devBackendAdapter} from './devBackendAdapter';
import {DevBackendSocket} from './DevBackendSocket';

jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('./bottomSheetMock'));
jest.mock('react-native-maps', () => jest.requireActual('./mapsMock'));
jest.mock('@legendapp/list/reanimated', () => jest.requireActual('./listMock'));
jest.mock('@/device/video', () => jest.requireActual('./videoMock'));
jest.mock('@/device/video/frame', () => jest.requireActual('./videoMock'));
jest.mock('@/device/outside/channel', () => jest.requireActual('./outside'));
jest.mock('@/device/outside/report', () => jest.requireActual('./outside'));
jest.mock('@/device/network', () => jest.requireActual('./network'));
jest.mock('@/device/microphone', () => jest.requireActual('./voice'));
jest.mock('@/device/speaker', () => jest.requireActual('./voice'));
jest.mock('@/device/speech', () => jest.requireActual('./voice'));
// What a call needs of a phone; a test of calls brings its own line.
jest.mock('@/device/voiceCall', () => jest.requireActual('@/device/voiceCall/index.web'));
jest.mock('@/device/voiceRoute', () => jest.requireActual('@/device/voiceRoute/index.web'));
jest.mock('@/device/keepAwake', () => jest.requireActual('@/device/keepAwake/index.web'));
jest.mock('@/device/contacts', () => jest.requireActual('@/device/contacts/index.web'));
jest.mock('@/payment/patience', () => jest.requireActual('./impatience'));
jest.mock('@/device/downloads', () => jest.requireActual('@/device/downloads/index.web'));
jest.mock('@/device/phoneWallet', () => jest.requireActual('@/device/phoneWallet/index.web'));
// A phone whose owner shares no position.
jest.mock('expo-location', () => {
  const refusal = async () => ({granted: false, canAskAgain: true, status: 'undetermined'});
  const fail = () => Promise.reject(new Error('No permission for the position'));
  return {
    Accuracy: {},
    getForegroundPermissionsAsync: refusal,
    requestForegroundPermissionsAsync: refusal,
    getLastKnownPositionAsync: fail,
    watchPositionAsync: fail,
  };
});
jest.mock('expo-media-library', () => ({}));
jest.mock('react-native-webview', () => ({WebView: 'WebView'}));
jest.mock('@/device/push', () => jest.requireActual('./outside'));
jest.mock('@/device/push/localNotices', () => jest.requireActual('./outside'));
jest.mock('react-native-otp-verify', () => ({
  getHash: async () => ['FA+9qCX9VSu'],
  getOtp: async () => true,
  addListener: () => ({remove: () => {}}),
}));
jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
  };
});

setUpTests();
// As in the journeys, a fault that the app reports fails the test. One that plants a fault gives
// `console.error` a mock that writes nothing.
const faults: unknown[] = [];
const write = console.error;
console.error = (...said: unknown[]) => {
  if (String(said[0]).startsWith('[error]')) {
    faults.push(said[0]);
  }
  write(...said);
};
afterEach(() => expect(faults.splice(0)).toEqual([]));
// Each test begins in the town as it is seeded, on a phone that has stored nothing.
beforeEach(async () => {
  resetWorld(getWorld('default'));
  await AsyncStorage.clear();
});
// Clients copy this when they are created: from then on they ask the local back end in this process.
axios.defaults.adapter = devBackendAdapter;
Object.assign(globalThis, {WebSocket: DevBackendSocket});
// The first render of a run compiles modules; a busy machine needs more than one second.
configure({asyncUtilTimeout: 20_000});
