import {returnNetwork, setOffline} from '@test/network';

import {tryLater} from './tryLater';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  setOffline(false);
  jest.useRealTimers();
});
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

it('tries after pauses that grow, and at last only when the network returns', async () => {
  const again = jest.fn();
  const waits = [0, 1, 2, 3, 4].map(async tries => {
    const start = Date.now();
    await new Promise<void>(resolve => tryLater(resolve, tries));
    return Date.now() - start;
  });
  tryLater(again, 5);
  tryLater(again);
  await pass(3600);
  const lengths = await Promise.all(waits);
  expect(lengths).toEqual([...lengths].sort((one, other) => one - other));
  expect(again).not.toHaveBeenCalled();

  returnNetwork();
  await pass(3);
  expect(again).toHaveBeenCalledTimes(2);
  returnNetwork();
  await pass(3600);
  expect(again).toHaveBeenCalledTimes(2);
});

it('asks nothing without a network, and then not at the same moment as other phones', async () => {
  const times: number[] = [];
  setOffline(true);
  const stops = Array.from({length: 100}, () => tryLater(() => times.push(Date.now()), 0));
  await pass(60);
  expect(times).toEqual([]);

  setOffline(false);
  returnNetwork();
  stops.slice(50).forEach(stop => stop());
  await pass(60);
  expect(times).toHaveLength(50);
  expect(new Set(times).size).toBeGreaterThan(25);
});
