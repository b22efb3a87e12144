/*
 * Drives useCodeRequest through its delays with a fake clock, once to a success and once with the
 * flow closed midway.
 */
import {act, renderHook} from '@testing-library/react-native';

import {useCodeRequest} from './useCodeRequest';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('every other request fails, and a success closes the flow', () => {
  const close = jest.fn();
  const {result} = renderHook(() => useCodeRequest(true, close));

  // The first attempt is odd and therefore fails when its 1200 ms are over.
  act(() => result.current.send());
  expect(result.current.submitting).toBe(true);
  act(() => jest.advanceTimersByTime(1200));
  expect(result.current).toMatchObject({submitting: false, result: 'error'});

  // The second attempt is even and succeeds.
  act(() => result.current.send());
  act(() => jest.advanceTimersByTime(1200));
  expect(result.current.result).toBe('success');
  expect(close).not.toHaveBeenCalled();
  // The success stays visible for 1100 ms before the flow is told to close.
  act(() => jest.advanceTimersByTime(1100));
  expect(close).toHaveBeenCalledTimes(1);
});

test('a flow that was closed while it asked stays silent', () => {
  const {result, rerender} = renderHook((opened: boolean) => useCodeRequest(opened, jest.fn()), {
    initialProps: true,
  });

  act(() => result.current.send());
  // Runs the cleanup that clears the request's timer, so the 5000 ms below pass without a result.
  rerender(false);
  act(() => jest.advanceTimersByTime(5000));

  expect(result.current).toMatchObject({submitting: false, result: undefined});
});
