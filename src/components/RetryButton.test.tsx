import {NavigationContext} from '@react-navigation/native';
import {act, screen} from '@testing-library/react-native';
import type {ContextType} from 'react';

import {returnNetwork} from '@test/network';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {useLoad} from '@/hooks/useLoad';
import {checkInternetError} from '@/services/api/errors';
import {wait} from '@/utils/wait';

import {CustomText} from './CustomText';
import {Page} from './Page';
import {RetryButton} from './RetryButton';

/** A page whose first request is refused. */
function open(status: number, customer?: number) {
  const request = jest.fn().mockResolvedValue('Trips');
  request.mockRejectedValueOnce({code: String(status), message: 'No.'});
  const Trips = () => (
    <Page load={useLoad<string>(request)}>{reply => <CustomText>{reply}</CustomText>}</Page>
  );
  return renderOnScreen(<Trips />, {customer});
}

it('leads to the sign-in where the session has ended, and a page that stays open is then a guest’s', async () => {
  const {store} = open(401, 102);
  await press('Sign in');
  await screen.findByText('Trips');
  expect(store.getState().auth.isLogin).toBe(false);
});

it.each([
  ['another refusal', 500, 102],
  ['a guest', 401, undefined],
])('offers another try for %s', async (_, status, customer) => {
  open(status, customer);
  await press('Try again');
  await screen.findByText('Trips');
});

describe('when the network returns', () => {
  beforeEach(() => void jest.spyOn(Math, 'random').mockReturnValue(0));
  afterEach(() => jest.restoreAllMocks());
  const comeBack = async () => {
    act(returnNetwork);
    await act(() => wait(50));
  };

  it.each([
    ['asks again for a page that had no network', checkInternetError(), 2],
    ['asks again for a page that does not know why it failed', {message: ''}, 2],
    ['leaves a page alone that was refused', {code: '500', message: 'No.'}, 1],
  ])('%s', async (_, failure, times) => {
    const request = jest.fn().mockResolvedValue('Trips').mockRejectedValueOnce(failure);
    const Trips = () => <Page load={useLoad<string>(request)}>{() => null}</Page>;
    renderOnScreen(<Trips />);
    await screen.findByText('Try again');
    await comeBack();
    expect(request).toHaveBeenCalledTimes(times);
  });

  it('waits with a covered page until the customer is back', async () => {
    const listeners = new Set<() => void>();
    let isFocused = false;
    const page = {
      isFocused: () => isFocused,
      addListener: (_: string, listener: () => void) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    } as unknown as ContextType<typeof NavigationContext>;
    const retry = jest.fn();
    renderOnScreen(
      <NavigationContext value={page}>
        <RetryButton failure={checkInternetError()} onRetry={retry} />
      </NavigationContext>,
    );
    await comeBack();
    expect(retry).not.toHaveBeenCalled();

    isFocused = true;
    act(() => listeners.forEach(listener => listener()));
    expect(retry).toHaveBeenCalledTimes(1);
  });
});
