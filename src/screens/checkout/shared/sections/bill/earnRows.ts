import type {BillRow} from '@/records/verify';

export const isPearlsSummaryId = (id: string) => id.toLowerCase().includes('pearl');
export const isCashbackSummaryId = (id: string) => id.toLowerCase().includes('cashback');

/** The row tells what the order earns, not what it costs. */
export const isPearlCheckoutId = (id: string) => isPearlsSummaryId(id) || isCashbackSummaryId(id);

export const filterPearlCheckoutItems = (rows: readonly BillRow[]) =>
  rows.filter(({id, value, is_visible}) => isPearlCheckoutId(id) && is_visible && value > 0);
