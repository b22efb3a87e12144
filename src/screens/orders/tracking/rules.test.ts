import {trackedOrder} from '@/records/orderTrack';
import {fromSummaryItems} from '@/screens/orders/shared/bill/earnings';
import {filterPearlCheckoutItems, formatValue} from '@/screens/orders/shared/bill/earnRows';

import {orderTime} from './cards/OrderInfo';
import {followRoute} from './map/followRoute';
import {orderKind} from './orderKind';

it('shortens the route behind the driver, and gives it up beyond so many metres', () => {
  const at = (north: number, east = 0) => ({latitude: north / 100, longitude: east / 100});
  const route = [at(0), at(1), at(2), at(3)];
  // 111 metres beside the third point.
  const driver = at(2, 0.1);

  expect(followRoute(route, driver, 0)).toEqual([driver, at(2), at(3)]);
  expect(followRoute(route, at(0, 0.1))).toBe(route);
  expect(followRoute(route, driver, 50)).toBeUndefined();
  expect(followRoute([], driver)).toBeUndefined();
});

it.each([
  [{}, 'shipment'],
  [{driver_id: 'd-7'}, 'delivery'],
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

it('finds, writes and adds up what orders earn', () => {
  const rows = [
    {id: 'total', label: '', value: 90, is_visible: true},
    {id: 'Pearls_earned', label: '', value: '25'},
    {id: 'pearls_bonus', label: '', value: 0},
    {id: 'pearls_hidden', label: '', value: 7, is_visible: false},
    {id: 'pearls_empty', label: '', value: ''},
    {id: 'CASHBACK', label: '', value: '5.50'},
  ];

  expect(filterPearlCheckoutItems(rows).map(row => formatValue(row, 'SAR'))).toEqual([
    '+25',
    '+0',
    'SAR 5.5',
  ]);
  expect(fromSummaryItems([{summary: rows}, {summary: rows}])).toMatchObject({
    pearlsValue: 50,
    cashbackValue: 11,
  });
});
