import {waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';

import store from '@/store/store';

import {trackOrderAction} from './trackRequests';

it('gives a poll up after ten seconds, so that the next one can follow', async () => {
  jest.useFakeTimers();
  faultsIn(getWorld('default')).push({path: 'orders/track', answer: 'silence'});
  const ended = jest.fn();
  const start = Date.now();
  void store.dispatch(trackOrderAction({order_id: 1})).then(ended);

  await waitFor(() => expect(ended).toHaveBeenCalled(), {timeout: 60_000});
  expect(ended.mock.lastCall[0]).toMatchObject({
    error: {message: 'Check your internet connection'},
  });
  expect((Date.now() - start) / 1000).toBeCloseTo(10, 0);
  jest.useRealTimers();
});
