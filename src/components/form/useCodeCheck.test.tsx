import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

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
