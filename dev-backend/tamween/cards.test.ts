import {cancelOrder, placeOrder} from '@dev-backend/orders/orders';
import {getWorld} from '@dev-backend/world';

import {quotaLeft} from './cards';

const RICE = 8001001;

it('counts what a card has bought this month, but for cancelled orders', () => {
  const world = getWorld('rations');
  const place = {latitude: 25.3, longitude: 51.5};
  const buy = (quantity: number, more = {}) =>
    placeOrder(world, {
      customer_id: 102,
      ration_card: '10000001',
      lines: [{product_id: RICE, name: ['Rice', 'أرز'], quantity, price: 24}],
      from: place,
      to: place,
      ...more,
    });
  const left = () => ['10000001', '10000002'].map(card => quotaLeft(world, card, RICE));

  buy(2, {started_at: Date.UTC(2024, 0, 1)});
  expect(left()).toEqual([2, 2]);
  const order = buy(2);
  expect(left()).toEqual([0, 2]);
  cancelOrder(world, order);
  expect(left()).toEqual([2, 2]);
});
