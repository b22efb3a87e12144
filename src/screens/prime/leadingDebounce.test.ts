import {leadingDebounce} from './leadingDebounce';

afterEach(() => jest.useRealTimers());

it.each([
  {calls: [0], runs: [0]},
  {calls: [0, 200, 600], runs: [0, 1100]},
  {calls: [0, 600], runs: [0, 600]},
])('runs calls at $calls at $runs', ({calls, runs}) => {
  jest.useFakeTimers({now: 0});
  const times: number[] = [];
  const {call} = leadingDebounce(() => times.push(Date.now()), 500);
  calls.forEach(time => setTimeout(call, time));
  jest.advanceTimersByTime(5000);
  expect(times).toEqual(runs);
});
