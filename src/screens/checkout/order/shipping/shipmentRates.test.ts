import type {PaymentKind} from '@/payment/types';

import {providerListOf, shipmentProvidersMode, shippingCostOf} from './shipmentRates';

const list = providerListOf([
  {id: 1, provider: 'dhl', paymenMode: 2, price: 25},
  {id: 2, provider: 'pigeon', paymenMode: 2, price: 1},
  {id: 3, provider: 'aramex', paymenMode: 1, price: 150.1},
  {id: 4, provider: 'aramex', paymenMode: 2, price: 25},
]);
const [cashAramex] = list;
const cashDhl = {id: 5, provider: 'dhl', paymenMode: 1, price: 35, delivery_charge: 35};

it('lists Aramex before DHL, and nobody else', () => {
  expect(list.map(({id}) => id)).toEqual([3, 4, 1]);
});

it.each<[string, typeof list, PaymentKind, number, number]>([
  ['cash takes its own rate, less the goods', list, 'cash', 3, 30.1],
  ['the goods in a price make no courier dearer', [cashAramex!, cashDhl], 'cash', 3, 30.1],
  ['of equal prices the later wins', list, 'online', 1, 25],
  ['no choice counts as paying online', list, 'none', 1, 25],
  ['without a fitting rate the first stands', list.slice(2), 'cash', 1, 25],
  ['an online rate has no goods in it', list.slice(1), 'cash', 4, 25],
])('%s', (_, rates, kind, id, cost) => {
  const rate = shipmentProvidersMode(rates, kind, 120)!;
  expect([rate.id, shippingCostOf(rate, kind, 120)]).toEqual([id, cost]);
});
