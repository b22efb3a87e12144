import {act, renderHook} from '@testing-library/react-native';
import {useSharedValue} from 'react-native-reanimated';

import {useSheetMotion} from './useSheetMotion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('rises although a measurement from before the rise arrives late', async () => {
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

it('leaves although a finger still pulls it', async () => {
  const onGone = jest.fn();
  const {result, rerender} = renderHook(
    ({isOpen}: {isOpen: boolean}) =>
      useSheetMotion({isOpen, canSwipe: true, scrollY: useSharedValue(0), onSwipe() {}, onGone}),
    {initialProps: {isOpen: true}},
  );
  await act(async () => result.current.resize(500));
  await act(async () => jest.advanceTimersByTime(3000));
  const {onUpdate, onEnd} = result.current.pull(false).handlers;

  rerender({isOpen: false});
  await act(async () => {
    onUpdate?.({translationY: 40} as never);
    onEnd?.({velocityY: 0} as never, false);
    jest.advanceTimersByTime(3000);
  });

  expect(onGone).toHaveBeenCalled();
});

it('grows in one go although each step of it measures another fraction', async () => {
  const {result, rerender} = renderHook(
    ({isOpen}: {isOpen: boolean}) =>
      useSheetMotion({
        isOpen,
        canSwipe: true,
        scrollY: useSharedValue(0),
        onSwipe() {},
        onGone() {},
      }),
    {initialProps: {isOpen: true}},
  );
  await act(async () => result.current.resize(500));
  for (let step = 0; step < 20; step++) {
    await act(async () => {
      result.current.resize(600 + (step % 2) * 0.4);
      jest.advanceTimersByTime(16);
    });
  }

  // It leaves by its whole height.
  rerender({isOpen: false});
  await act(async () => jest.advanceTimersByTime(3000));

  expect(result.current.offset.get()).toBe(600);
});
