import {act, render} from '@testing-library/react-native';
import {useEffect, useEffectEvent} from 'react';

import {returnNetwork} from '@test/network';

import {Picture} from './Picture';

const mockAsked: string[] = [];
const mockMissing = new Set<string>();

/** Asks for its picture as the package does: when it appears, and when it is given another one. */
function MockImage({source, onError}: {source: string; onError: (event: object) => void}) {
  const fail = useEffectEvent(onError);
  useEffect(() => {
    mockAsked.push(source);
    if (mockMissing.has(source)) {
      fail({error: 'No answer'});
    }
  }, [source]);
  return null;
}
jest.mock('expo-image', () => ({Image: MockImage}));

beforeEach(() => {
  jest.useFakeTimers();
  mockAsked.length = 0;
  mockMissing.clear();
});
afterEach(() => jest.useRealTimers());
/** In steps, because React draws only between them. */
async function pass(seconds: number) {
  for (let step = 0; step < seconds; step += 5) {
    await act(() => jest.advanceTimersByTimeAsync(5000));
  }
}

it('asks again for a picture that failed, until it comes', async () => {
  mockMissing.add('dish.png');
  render(<Picture source="dish.png" />);
  await pass(5);
  expect(mockAsked).toHaveLength(2);

  mockMissing.clear();
  act(returnNetwork);
  await pass(600);
  expect(mockAsked).toHaveLength(3);
});

it('leaves a picture that does not exist alone in the end, however many rows show it', async () => {
  mockMissing.add('gone.png');
  const rows = Array.from({length: 4}, (_, row) => <Picture key={row} source="gone.png" />);
  render(<>{rows}</>);
  await pass(600);
  const rounds = mockAsked.length / rows.length;
  expect(rounds).toBeLessThan(8);

  act(returnNetwork);
  await pass(600);
  expect(mockAsked).toHaveLength((rounds + 1) * rows.length);
});

it('forgets the failure of a row that shows another item', async () => {
  mockMissing.add('first.png');
  const {rerender} = render(<Picture source="first.png" />);
  rerender(<Picture source="second.png" />);
  await pass(600);
  expect(mockAsked).toEqual(['first.png', 'second.png']);
});
