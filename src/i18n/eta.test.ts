import {parseDeliveryTime, resolveVendorEtaDisplay} from './eta';

it.each([
  [{deliveryTimeMin: 20, deliveryTimeMax: '30'}, '25 min'],
  [{deliveryTimeMin: 15, deliveryTimeMax: 20, etaLabel: '30'}, '18 min'],
  [{deliveryTimeMin: 15, deliveryTimeMax: 20, etaLabel: 'in 40 - 50 min'}, '45 min'],
  [{etaLabel: '40 min', averageDeliveryTime: 10}, '40 min'],
  [{averageDeliveryTime: '25–35', unit: 'دقيقة'}, '30 دقيقة'],
  [{deliveryTimeMin: 0, deliveryTimeMax: 0}, undefined],
  [{deliveryTimeMin: '25 min', deliveryTimeMax: '35 min', averageDeliveryTime: 40}, '30 min'],
  [{deliveryTimeMin: 20, takeaway: true}, undefined],
])('shows %j as %s', (eta, expected) => {
  expect(resolveVendorEtaDisplay(eta)).toBe(expected);
});

it('reads a basket’s numbers before its text', () => {
  expect(parseDeliveryTime(15, 20, '25-35 min')).toEqual({min: 15, max: 20});
  expect(parseDeliveryTime(15, undefined, '25-35 min')).toEqual({min: 25, max: 35});
  expect(parseDeliveryTime('30 min')).toEqual({min: 30, max: 30});
  expect(parseDeliveryTime(undefined, undefined, 'soon')).toBeUndefined();
});
