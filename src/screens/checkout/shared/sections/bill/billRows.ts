import type {BillRow, OrderSummary} from '@/records/verify';
import {roundToCents} from '@/utils/price/cents';

const isTipDeliveryModeEligible = (order: OrderSummary) => !order.is_delivery_by_vendor;
const hasEvoucherProducts = (order: OrderSummary) => order.products.some(one => one.isEvoucher);

/** One of our riders brings this order. */
export const isTipEligibleVendor = (order: OrderSummary) =>
  isTipDeliveryModeEligible(order) && !hasEvoucherProducts(order);

export const tipOrderCountOf = (orders: readonly OrderSummary[]) =>
  orders.filter(isTipEligibleVendor).length;

/** What the customer has added at the checkout. */
export type LocalCharges = {tip: number; donation: number};
export const NO_CHARGES: LocalCharges = {tip: 0, donation: 0};

function getUpdatedItem(row: BillRow, {tip, donation}: LocalCharges): BillRow {
  switch (row.id) {
    case 'tip':
      return {...row, value: tip, is_visible: tip !== 0};
    case 'donation':
      return {...row, value: donation, is_visible: donation !== 0};
    case 'total':
      return {...row, value: roundToCents((row.value ?? 0) + tip + donation), is_visible: true};
    default:
      return row;
  }
}

export function splitBill(rows: readonly BillRow[], charges: LocalCharges) {
  const updated = rows.map(row => getUpdatedItem(row, charges));
  return {
    summary: updated.filter(({id}) => id !== 'total'),
    total: updated.find(({id}) => id === 'total'),
  };
}

/** The tip is shared among the orders with a rider of ours; the donation is given once, with the first. */
export function vendorBillsOf(orders: readonly OrderSummary[], {tip, donation}: LocalCharges) {
  return orders.map((order, index) => ({
    vendor_name: order.vendor_name,
    ...splitBill(order.summary, {
      tip: isTipEligibleVendor(order) ? roundToCents(tip / tipOrderCountOf(orders)) : 0,
      donation: index === 0 ? donation : 0,
    }),
  }));
}
