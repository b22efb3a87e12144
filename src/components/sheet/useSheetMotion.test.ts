import {act, renderHook} from '@testing-library/react-native';
import {useSharedValue} from 'react-native-reanimated';

import {useSheetMotion} from './useSheetMotion';

afterEach(() => jest.useRealTimers());

it('rises although a measurement from before the rise arrives late', async () => {
  jest.useFakeTimers();
  const {result} = renderHook(() =>
    useSheetMotion({
      isOpen: true,
      canSwipe: true,
      scrollY: useSharedValue(0),
      onSwipe: () => {},
      onGone: () => {},
    }),
  );
  const {resize, offset} = result.current;

  await act(async () => resize(500));
  await act(async () => resize(520));
  await act(async () => jest.advanceTimersByTime(3000));

  expect(offset.get()).toBe(0);
});
