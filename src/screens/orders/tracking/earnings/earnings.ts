import type {SummaryRow} from '@/records/orderTrack';
import type {OrderLoyalty} from '@/records/verify';
import {
  filterPearlCheckoutItems,
  isCashbackSummaryId,
  isPearlsSummaryId,
} from '@/screens/orders/shared/bill/earnRows';
import {roundToCents} from '@/utils/price/cents';

export type LoyaltyEarnings = NonNullable<OrderLoyalty['loyalty_earnings']>;
/** The rows of one bill, or one bill for each basket. */
export type SummaryItems = readonly (SummaryRow | {summary: SummaryRow[]})[];

export type Earnings = {
  pearlsValue: number | null;
  cashbackValue: number | null;
  upgradeMessage: string | null;
  upgradeIcon: string | null;
  tierName: string | null;
};

const ifEarned = (amount: number) => (amount > 0 ? amount : null);

export const fromLoyaltyEarnings = (earnings: LoyaltyEarnings): Earnings => ({
  pearlsValue: ifEarned(earnings.pearls_earned),
  cashbackValue: ifEarned(earnings.cashback_earned),
  upgradeMessage: earnings.upgrade_message || null,
  upgradeIcon: earnings.upgrade_icon || null,
  tierName: earnings.tier_name || null,
});

const flattenOrderSummaryItems = (items: SummaryItems) =>
  items.flatMap(item => ('summary' in item ? item.summary : [item]));

const sumVisibleAmounts = (rows: SummaryRow[], isOfKind: (id: string) => boolean) =>
  roundToCents(rows.reduce((sum, {id, value}) => sum + ((isOfKind(id) && Number(value)) || 0), 0));

export function fromSummaryItems(items: SummaryItems): Earnings {
  const rows = filterPearlCheckoutItems(flattenOrderSummaryItems(items));
  return {
    pearlsValue: ifEarned(sumVisibleAmounts(rows, isPearlsSummaryId)),
    cashbackValue: ifEarned(sumVisibleAmounts(rows, isCashbackSummaryId)),
    upgradeMessage: null,
    upgradeIcon: null,
    tierName: null,
  };
}
