import {orderSummary} from '@/records/verify';

import {vendorBillsOf} from './billRows';

const order = (total: number, more: object = {}) =>
  orderSummary.read({
    vendor_name: 'Shop',
    summary: [
      {id: 'tip', value: 0},
      {id: 'donation', value: 99, is_visible: true},
      {id: 'total', value: total},
    ],
    ...more,
  })!;

it('shares the tip among orders with our rider, and counts the donation once', () => {
  const orders = [
    order(10, {is_delivery_by_vendor: true}),
    order(20, {products: [{product_id: 1, isEvoucher: true}]}),
    order(30.1, {is_delivery_by_vendor: null}),
    order(40, {is_delivery_by_vendor: false}),
    order(50, {is_delivery_by_vendor: '0'}),
  ];
  const bills = vendorBillsOf(orders, {tip: 10.4, donation: 7}).map(({summary, total}) => [
    total?.value,
    ...summary.filter(row => row.is_visible).map(({id, value}) => `${id} ${value}`),
  ]);
  expect(bills).toEqual([[17, 'donation 7'], [20], [35.3, 'tip 5.2'], [45.2, 'tip 5.2'], [50]]);
});
