import {formatDateTime} from '@/i18n/dates';
import {spaceSeparated} from '@/i18n/money';
import type {PearlTransaction} from '@/records/pearlsClub';

export const SUCCESS_GREEN = '#076D1B';

export type HistoryEntry = PearlTransaction & {id: string};
export type MonthSection = {title: string; data: HistoryEntry[]};

function parse(date: string) {
  const parsed = new Date(date);
  return Number.isNaN(parsed.getTime()) ? undefined : parsed;
}

/** "2025-03"; a date that cannot be read is its own key. */
function getMonthSortKey(date: string): string {
  const day = parse(date);
  return day ? `${day.getFullYear()}-${String(day.getMonth() + 1).padStart(2, '0')}` : date;
}

const getMonthTitle = (date: string) => formatDateTime(Date.parse(date), 'MMMM');

/** The newest month first; within a month the entries keep their order. */
export function buildSections(entries: readonly PearlTransaction[]): MonthSection[] {
  const months = new Map<string, MonthSection>();
  entries.forEach((entry, place) => {
    const key = getMonthSortKey(entry.date);
    const month = months.get(key) ?? {title: getMonthTitle(entry.date) || key, data: []};
    month.data.push({...entry, id: [entry.date, entry.type, entry.title, place].join('_')});
    months.set(key, month);
  });
  return [...months].sort(([one], [other]) => (one < other ? 1 : -1)).map(([, month]) => month);
}

export const formatPoints = (value: number, type: PearlTransaction['type']) =>
  `${type === 'earn' || value > 0 ? '+' : '-'}${spaceSeparated(Math.abs(value))}`;

export const isPendingTransaction = ({pending, status}: PearlTransaction) =>
  pending ?? status === 'pending';
