import {AUDIO_TIMINGS, fillBoxes, flipDelay, STANDARD_TIMINGS, winDelay} from './boxes/reveal';
import {getTimeRemaining} from './shared/timeRemaining';

const [MINUTE, HOUR, DAY] = [60_000, 3_600_000, 86_400_000];

it.each([
  [2 * DAY + 3 * HOUR + 10 * MINUTE, '2 days 3 hours left'],
  [2 * DAY - MINUTE, '1 day 23 hours left'],
  [DAY + 5 * MINUTE, '1 day left'],
  [5 * HOUR, '5 hours left'],
  [HOUR + MINUTE, '1 hour 1 minute left'],
  [40_000, '1 minute left'],
  [0, ''],
  [NaN, ''],
])('tells %d ms as "%s"', (left, told) => {
  expect(getTimeRemaining(new Date(left), new Date(0), (_, english) => english)).toBe(told);
});

it.each([
  [STANDARD_TIMINGS, [0, 300, 400, 700], 2700],
  [AUDIO_TIMINGS, [150, 300, 350, 500], 1000],
])('turns the other boxes without a gap, then shows the win', (timings, delays, win) => {
  expect([0, 3, 5, 8].map(index => flipDelay(index, 4, timings))).toEqual(delays);
  expect(winDelay(timings)).toBe(win);
});

it('puts the prize into the chosen box, also from a short list', () => {
  const prizes = [1, 2, 3].map(id => ({id, title: '', description: '', isSelected: id === 2}));
  const ids = (chosen: number) => fillBoxes(prizes, chosen).map(prize => prize?.id ?? 0);
  expect(ids(0)).toEqual([2, 1, 3, 0, 0, 0, 0, 0, 0]);
  expect(ids(8)).toEqual([1, 3, 0, 0, 0, 0, 0, 0, 2]);
});
