import {type Doubt, newDoubt, settleDoubt} from '@/payment/doubts';
import type {OrderRow} from '@/records/orderList';

import {findOrder} from './findOrder';

const DAY = 24 * 60 * 60_000;
const dayOf = (daysAgo: number) => new Date(Date.now() - daysAgo * DAY).toISOString().slice(0, 10);
const row = (id: number, order_status: number, daysAgo = 0) => ({
  id,
  vendor_id: 7,
  vendor_name: '',
  service_name: '',
  track_message: '',
  order_status,
  order_placement_date: dayOf(daysAgo),
});
const errand = (id: number, order_status: number, service_type = 1) => ({
  ...row(id, order_status),
  vendor_id: 0,
  service_type,
});
const doubt = (clue: Doubt['clue'], id?: string): Doubt => ({
  ...newDoubt({payer: '102', subjects: [], clue: {vendorIds: [7], ...clue}}),
  id,
});

it.each<[string, Doubt, OrderRow[], unknown]>([
  ['the order of its id', doubt({}, '2'), [row(3, 1), row(2, 0)], {status: 'paid', id: '2'}],
  ['a scheduled order', doubt({}, '2'), [row(2, 15)], {status: 'paid', id: '2'}],
  ['an order that waits for its page', doubt({}, '2'), [row(2, -1)], {status: 'unseen'}],
  ['a refused payment', doubt({}, '2'), [row(2, -2)], {status: 'unpaid'}],
  ['an errand whose offers are in', doubt({order_id: 2}), [errand(2, 2)], {status: 'unseen'}],
  ['a paid errand', doubt({order_id: 2}), [errand(2, 4)], {status: 'paid', id: '2'}],
  [
    'a new parcel',
    doubt({vendorIds: [], service_type: 2, earlier: []}),
    [row(4, 1), errand(3, 4), errand(2, 1, 2)],
    {status: 'paid', id: '2'},
  ],
  ['an order that was given up', doubt({}, '2'), [row(2, 8)], {status: 'unpaid'}],
  ['no order of its id', doubt({}, '2'), [row(3, 1)], {status: 'unseen'}],
  ['a new order', doubt({earlier: [1]}), [row(3, 0), row(1, 7)], {status: 'paid', id: '3'}],
  ['only the orders from before', doubt({earlier: [1]}), [row(1, 7)], {status: 'unseen'}],
  [
    'one order that stands in two lists',
    doubt({earlier: [1]}),
    [row(1, 7), row(1, 7)],
    {status: 'unseen'},
  ],
  [
    'a new order that waits for its payment in an older list',
    doubt({earlier: []}),
    [row(3, -1), row(3, 0)],
    {status: 'paid', id: '3'},
  ],
  ['an old order that has moved up', doubt({earlier: [2]}), [row(1, 7, 5)], {status: 'unseen'}],
  ['only old orders', doubt({}), [row(1, 7, 5)], {status: 'unseen'}],
  [
    'an order of days later',
    {...doubt({earlier: []}), sentAt: Date.now() - 3 * DAY},
    [row(1, 7)],
    {status: 'unseen'},
  ],
  [
    'an order of today by a clock that is days slow',
    doubt({earlier: []}),
    [row(1, 7, -3)],
    {status: 'paid', id: '1'},
  ],
  [
    'the order of the same amount among new ones',
    doubt({earlier: [], due: 2150}),
    [
      {...row(3, 1), total_order_value: 18},
      {...row(2, 1), total_order_value: 21.5},
    ],
    {status: 'paid', id: '2'},
  ],
  [
    'the other shop’s order, when the first shop has cancelled its own',
    doubt({vendorIds: [7, 8], earlier: []}, '2'),
    [{...row(3, 1), vendor_id: 8}, row(2, 8)],
    {status: 'paid', id: '3'},
  ],
])('finds %s', (_, sought, rows, finding) => {
  expect(findOrder(rows, sought)).toEqual(finding);
});

it('cannot tell whether a recent order is the one, without the list from before', () => {
  expect(() => findOrder([row(1, 7)], doubt({}))).toThrow();
});

it('cannot tell whether an order of another amount is the one', () => {
  const other = {...row(1, 7), total_order_value: 18};
  expect(() => findOrder([other], doubt({earlier: [], due: 2150}))).toThrow();
});

it('cannot tell whose order it is where only one of two vendors has a new one', () => {
  expect(() => findOrder([row(1, 7)], doubt({vendorIds: [7, 8], earlier: []}))).toThrow();
});

it('leaves an order to the payment that is known to have made it', async () => {
  const parcel = {service_type: 2, earlier: []};
  const other = newDoubt({payer: '102', subjects: ['parcel from home to work'], clue: {}});
  await settleDoubt({...other, id: '2'}, true);
  const sought = {...doubt(parcel), subjects: ['parcel from home to the beach']};
  expect(findOrder([errand(2, 4, 2)], sought)).toEqual({status: 'unseen'});
});
