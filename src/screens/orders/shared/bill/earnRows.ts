import {DEFAULT_CURRENCY, formatCurrency, spaceSeparated} from '@/i18n/money';
import type {SummaryRow} from '@/records/orderTrack';

const holds = (word: string) => (id: unknown) =>
  typeof id === 'string' && id.toLowerCase().includes(word);

export const isPearlsSummaryId = holds('pearl');
export const isCashbackSummaryId = holds('cashback');
/** What an order earns is never a line of its bill. */
export const isPearlCheckoutId = (id: unknown) => isPearlsSummaryId(id) || isCashbackSummaryId(id);

const isVisibleSummaryValue = (row?: SummaryRow) =>
  row !== undefined && row.is_visible !== false && (row.value ?? '') !== '';

export const filterPearlCheckoutItems = (rows: readonly SummaryRow[] = []) =>
  rows.filter(row => isPearlCheckoutId(row.id) && isVisibleSummaryValue(row));

/** "+25" for pearls, "QAR 5.5" for cashback. */
export function formatValue({id, value = ''}: SummaryRow, currency = DEFAULT_CURRENCY) {
  if (value === '') {
    return undefined;
  }
  const amount = Number(value);
  const isNumber = Number.isFinite(amount);
  if (isPearlsSummaryId(id)) {
    return `+${isNumber ? spaceSeparated(amount) : value}`;
  }
  if (!isCashbackSummaryId(id)) {
    return String(value);
  }
  return isNumber ? formatCurrency(amount, currency) : `${currency} ${value}`;
}
