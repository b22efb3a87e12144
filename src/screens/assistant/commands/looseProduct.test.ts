import {lineTotal} from '@/utils/price/line';
import {isSoldOut} from '@/utils/productFacts';

import {
  buildMovaroAIAddPayload,
  looseProduct,
  parseAIAddQuantity,
  resolveAIDeliveryTimes,
} from './looseProduct';

const burger = {product_id: '123', vendor_id: '12', name: 'Burger', price: '10'};

it.each([
  ['2.9', 2],
  [3, 3],
  ['0', 1],
  ['abc', 1],
  ['', 1],
  [null, 1],
])('adds %j as %d units', (value, quantity) => {
  expect(parseAIAddQuantity(value)).toBe(quantity);
});

it.each([
  ['20-30 min', 20, 30],
  ['20 – 30', 20, 30],
  ['45 mins', 45, 45],
  ['1.5 h', 90, 90],
  ['٢٥ دقيقة', 25, 25],
  ['soon', 15, 40],
  [0, 15, 40],
])('reads the delivery time %j', (eta, delivery_time_min, delivery_time_max) => {
  const held = {delivery_time_min: 15, delivery_time_max: 40};
  expect(resolveAIDeliveryTimes({eta}, held)).toEqual({delivery_time_min, delivery_time_max});
});

it.each([
  ['a lower price without its rule', {sale_price: '8'}, 10, 8],
  ['a price that is not lower', {has_promotion: 1, sale_price: 12}, 10, 10],
  ['a promotion of nothing', {has_promotion: 1, promotion_type_id: 4, promotion_price: 0}, 10, 10],
  [
    'a rule without its price',
    {has_promotion: 1, promotion_type_id: 5, promotion_value: 25},
    10,
    7.5,
  ],
  ['a price in words', {price: 'QR 1,250.50'}, 1250.5, 1250.5],
])('charges %s', (_, fields, listed, charged) => {
  const product = looseProduct({...burger, ...fields})!;
  const {item, quantity} = buildMovaroAIAddPayload(product, null, 2);
  expect(item).toMatchObject({id: 123, vendor_id: 12, platform_id: 1, product_price: listed});
  expect(lineTotal({...item, quantity})).toBe(charged * 2);
});

it("takes nothing of another vendor's record", () => {
  const held = {
    id: 34,
    vendor_name: 'Other',
    treasureId: 9,
    multi_basket: 1,
    logo: 'o.png',
  } as const;
  const product = looseProduct(
    {...burger, vendor: {logo: 'own.png'}, product_img: '{"imageBig":"b.png"}'},
    held,
  )!;
  expect(product).toMatchObject({vendor_logo: 'own.png', product_image: '{"imageBig":"b.png"}'});
  const {vendorInfo, item} = buildMovaroAIAddPayload(product, held);
  expect(vendorInfo).toMatchObject({id: 12, logo: 'own.png', multi_basket: 0});
  expect([product.product_img, item.product_img]).toEqual([undefined, 'b.png']);
  expect([item.treasureId, item.vendor_name || '']).toEqual([undefined, '']);

  // He is known under two ids.
  const own = {...held, requested_vendor_id: 12};
  expect(buildMovaroAIAddPayload(looseProduct(burger, own)!, own)).toMatchObject({
    item: {treasureId: 9, vendor_name: 'Other'},
    vendorInfo: {logo: 'o.png', multi_basket: 1},
  });
});

it('is sold out only by a stock that was told', () => {
  const held = {id: 12, use_stock_system: 1} as const;
  const stocks = [undefined, null, 0, 3].map(current_stock => ({...burger, current_stock}));
  expect(stocks.map(one => isSoldOut(looseProduct(one, held)!))).toEqual([
    false,
    false,
    true,
    false,
  ]);
});

it('knows no product without the ids of both', () => {
  expect(
    [{...burger, vendor_id: ''}, {vendor_id: 12}, 'burger', null].map(one => looseProduct(one)),
  ).toEqual(Array(4).fill(undefined));
});
