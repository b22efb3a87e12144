import {summaryRow, trackedOrder} from '@/records/orderTrack';
import {billRow} from '@/records/verify';
import {filterPearlCheckoutItems, formatValue} from '@/screens/orders/shared/bill/earnRows';

import {orderTime} from './cards/OrderInfo';
import {fromSummaryItems} from './earnings/earnings';
import {orderKind} from './orderKind';

it.each([
  [{}, 'shipment'],
  [{driver_id: 'd-7'}, 'delivery'],
  [{driver_id: 0}, 'shipment'],
  [{is_without_delivery: true}, 'withoutDelivery'],
])('in a shipping market takes an order with %j for "%s"', (fields, kind) => {
  expect(orderKind(trackedOrder.read({id: 1, order_status: 5, ...fields})!, true)).toBe(kind);
});

it.each([
  ['2026-01-07 00:05:00', '01/07/26, 12:05 AM'],
  ['2026-11-30 12:00:00', '11/30/26, 12:00 PM'],
  ['2026-11-30 23:59:00', '11/30/26, 11:59 PM'],
  [undefined, ''],
])('writes %s as "%s"', (timestamp, shown) => {
  expect(orderTime(timestamp)).toBe(shown);
});

it.each([
  ['verified', billRow],
  ['tracked', summaryRow],
])('finds, writes and adds up what a %s order earns', (_, row) => {
  const rows = [
    {id: 'total', value: 90, is_visible: true},
    {id: 'Pearls_earned', value: '25'},
    {id: 'pearls_bonus', value: 0},
    {id: 'pearls_hidden', value: 7, is_visible: false},
    {id: 'pearls_empty', value: ''},
    {id: 'pearls_null', value: null},
    {id: 'CASHBACK', value: '5.50'},
  ].flatMap(sent => row.read(sent) ?? []);

  expect(filterPearlCheckoutItems(rows).map(row => formatValue(row, 'SAR'))).toEqual([
    '+25',
    '+0',
    'SAR\u00A05.5',
  ]);
  expect(fromSummaryItems([{summary: rows}, {summary: rows}])).toMatchObject({
    pearlsValue: 50,
    cashbackValue: 11,
  });
});
