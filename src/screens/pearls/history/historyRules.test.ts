import type {PearlTransaction} from '@/records/pearlsClub';

import {buildSections, formatPoints, isPendingTransaction} from './historyRules';

const entry = (more: Partial<PearlTransaction>): PearlTransaction => ({
  date: '',
  title: '',
  subtitle: '',
  value: 1,
  ...more,
});

it('groups by month and year, the newest first, and keeps the order within a month', () => {
  const dates = [
    '2024-01-15T12:00',
    '2025-01-03T12:00',
    'soon',
    '2024-11-02T12:00',
    '2025-01-20T12:00',
  ];
  const sections = buildSections(dates.map((date, value) => entry({date, value})));
  expect(sections.map(({title, data}) => [title, data.map(({value}) => value)])).toEqual([
    ['soon', [2]],
    ['January', [1, 4]],
    ['November', [3]],
    ['January', [0]],
  ]);
});

it.each([
  [-5, 'earn', '+5'],
  [5, 'redeem', '+5'],
  [-5, 'expired', '-5'],
  [0, 'redeem', '-0'],
] as const)('writes %d of type %s as %s', (value, type, written) => {
  expect(formatPoints(value, type)).toBe(written);
});

it('lets the pending flag win over the status', () => {
  const entries = [{status: 'pending'}, {pending: false, status: 'pending'}, {pending: true}, {}];
  expect(entries.map(entry).map(isPendingTransaction)).toEqual([true, false, true, false]);
});
