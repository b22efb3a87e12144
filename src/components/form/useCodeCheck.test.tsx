import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {returnNetwork, setOffline} from '@test/network';

import {checkInternetError} from '@/services/api/errors';
import store from '@/store/store';

import {useCodeCheck} from './useCodeCheck';

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);

/** A check that ends when the test says so. */
function setUp() {
  const ends: ((refusal: string | null) => void)[] = [];
  const asked: string[] = [];
  const request = (code: string) => {
    asked.push(code);
    return new Promise<void>((resolve, reject) =>
      ends.push(refusal => (refusal === null ? resolve() : reject(new Error(refusal)))),
    );
  };
  const {result} = renderHook(() => useCodeCheck(code => ({request: () => request(code)})), {
    wrapper,
  });
  const come = (code: string) =>
    act(async () => {
      result.current.enter(code);
      void result.current.verify(code);
    });
  const answer = (refusal: string | null) => act(async () => ends.shift()?.(refusal));
  return {asked, result, come, answer};
}

it('sends a code that is typed while the message with it is read only once', async () => {
  const {asked, come, answer} = setUp();
  await come('123456');
  await come('123456');
  await answer(null);
  await come('123456');
  expect(asked).toEqual(['123456']);
});

it('goes on with the code that came while an older one was refused', async () => {
  const {asked, result, come, answer} = setUp();
  await come('111111');
  await come('123456');
  await answer('This code is not right.');
  expect(asked).toEqual(['111111', '123456']);
  expect(result.current.error).toBe('');

  await answer('This code has ended.');
  expect(result.current.error).toBe('This code has ended.');
  await act(async () => result.current.enter('12345'));
  expect(result.current.error).toBe('');
});

describe('a code that got no answer', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    setOffline(false);
    jest.useRealTimers();
  });
  const comeBack = async () => {
    setOffline(false);
    act(returnNetwork);
    await act(() => jest.advanceTimersByTimeAsync(3000));
  };

  it('is sent by itself when the network returns, if it had not left the phone', async () => {
    const {asked, result, come, answer} = setUp();
    setOffline(true);
    await come('123456');
    await answer(checkInternetError());
    expect(result.current.error).toBe(checkInternetError());
    await comeBack();
    expect(asked).toEqual(['123456', '123456']);
    expect(result.current.error).toBe('');

    await answer(null);
    await comeBack();
    expect(asked).toHaveLength(2);
  });

  it('waits for the customer if it may have been checked', async () => {
    const {asked, result, come, answer} = setUp();
    await come('123456');
    await answer(checkInternetError());
    await comeBack();
    expect(asked).toEqual(['123456']);

    await act(async () => result.current.sendAgain?.());
    expect(asked).toEqual(['123456', '123456']);
    await answer('This code is not right.');
    expect(result.current.sendAgain).toBeUndefined();
  });

  it('stays away once another one is typed', async () => {
    const {asked, result, come, answer} = setUp();
    setOffline(true);
    await come('123456');
    await answer(checkInternetError());
    await act(async () => result.current.enter('12345'));
    await comeBack();
    expect(asked).toEqual(['123456']);
  });
});
