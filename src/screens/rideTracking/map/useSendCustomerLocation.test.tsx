import {act, renderHook} from '@testing-library/react-native';

import type {PositionWatch} from '@/device/position/types';
import {mutate} from '@/services/live/subscribe';

import {useSendCustomerLocation} from './useSendCustomerLocation';

let mockPhone: PositionWatch | undefined;
let mockAllowed = true;
jest.mock('@/device/position', () => ({
  askPermission: async () => mockAllowed,
  watchPosition: (watch: PositionWatch) => {
    mockPhone = watch;
    return () => {
      mockPhone = undefined;
    };
  },
}));
jest.mock('@/services/live/subscribe', () => ({mutate: jest.fn()}));
const upload = jest.mocked(mutate as (...given: unknown[]) => Promise<unknown>);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.useFakeTimers({now: 1_000_999});
  upload.mockReset().mockResolvedValue({});
});
afterEach(() => jest.useRealTimers());

const moveAfter = (seconds: number, latitude = 25.3) =>
  act(async () => {
    jest.setSystemTime(Date.now() + seconds * 1000);
    mockPhone?.onMove({latitude, longitude: 51.5});
  });

it('sends every five seconds at most, and at once after a failure', async () => {
  renderHook(() => useSendCustomerLocation({customerId: 102}));
  await act(async () => {});
  await moveAfter(0, 0);
  expect(upload).not.toHaveBeenCalled();

  await moveAfter(0);
  const place = {customerId: '102', latitude: 25.3, longitude: 51.5, timestamp: 1000};
  expect(upload).toHaveBeenCalledWith(expect.anything(), place);
  await moveAfter(2.5);
  expect(upload).toHaveBeenCalledTimes(1);
  upload.mockRejectedValueOnce(new Error('down'));
  await moveAfter(2.5);
  await moveAfter(0.1);
  expect(upload).toHaveBeenCalledTimes(3);
});

it.each([
  ['nobody has signed in', {customerId: undefined}, true],
  ['it is switched off', {customerId: 102, enabled: false}, true],
  ['the customer refuses', {customerId: 102}, false],
])('watches nobody when %s', async (_, options, allowed) => {
  mockAllowed = allowed;
  renderHook(() => useSendCustomerLocation(options));
  await act(async () => {});
  expect(mockPhone).toBeUndefined();
  mockAllowed = true;
});
