import {add, basketStore, ware} from '@test/carts';

import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import {verifyReply} from '@/records/verify';
import type {AddDetails} from '@/shop/cart/addRequest';
import {takeListPrices} from '@/store/cart/cartSlice';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {applyVendorPriceChanges} from '@/store/multiCart/multiCartSlice';

import {createVerifyPayload, mergeStarsVendors} from './createVerifyPayload';
import {getPriceChanges, listPriceChanges} from './priceChanges';
import {parseUnavailableFromVerifyResponse} from './unavailableItems';
import {readVerify} from './verify';

async function basketsOf(...lines: [ReturnType<typeof ware>, AddDetails?][]) {
  const store = await basketStore();
  lines.forEach(([product, more]) => add(store, product, more));
  return {store, baskets: selectUnifiedBaskets(store.getState())};
}
const RIDIR_AND_RESTAURANT = [7001001, 1001001, 1001002, 7002001];
const mixed = () =>
  basketsOf(...RIDIR_AND_RESTAURANT.map((id): [ReturnType<typeof ware>] => [ware(id)]));

it('sends Ridir baskets as one last order whose lines keep their vendors', async () => {
  const body = createVerifyPayload({baskets: (await mixed()).baskets});
  const orders = body.orders.map(({vendor_id, order_info}) => [
    vendor_id,
    order_info.ProductList.map(line => line.vendor_id),
  ]);
  expect(orders).toEqual([
    [1001, [1001, 1001]],
    [7001, [7001, 7002]],
  ]);
  expect(body.multi_basket).toBe(1);
});

it('sends a shipment without a point, and a line with its sticker', async () => {
  const custom_sticker = {display_name: 'Noor', message: 'Hello'};
  const {baskets} = await basketsOf([
    ware(1001013),
    {custom_sticker, quantity: 3, comments: 'Hot'},
  ]);
  const countryData = {GCC: true, code: 2, currency_en: 'SAR'};
  const body = createVerifyPayload({
    baskets,
    countryData,
    latitude: 25,
    longitude: 51,
    addressId: 9,
    isHuawei: true,
  });
  expect(body).toMatchObject({
    latitude: 0,
    longitude: 0,
    country_code: 2,
    device_os: 'huawei',
    multi_basket: 0,
  });
  expect(body.orders[0]?.order_info).toMatchObject({
    shipment_mode: true,
    currency_code: 'SAR',
    address_id: 9,
    ProductList: [{product_id: 1001013, Quantity: 3, comments: 'Hot', custom_sticker}],
  });
});

const refused = (error: object) => ({success: false, error});

it.each<[string, object, string[]]>([
  [
    'Ridir products, each in its own basket',
    {
      orders: [
        null,
        refused({unavailable_products: [{id: 7002001, product_status: 0}, {id: '7001001'}]}),
      ],
    },
    ['7002_7 7002001 product_removed', '7001_7 7001001 out_of_stock'],
  ],
  [
    'products that only the top of the reply names',
    {
      orders: [refused({}), {}],
      unavailable_products: [{product_details: {id: 1001002, deleted: 1}}],
    },
    ['1001_1 1001002 product_removed'],
  ],
  [
    'a whole order, closed before out of zone',
    {
      orders: [
        refused({message_en: 'CLOSED in your area'}),
        refused({message_en: 'Not in this zone'}),
      ],
    },
    [
      '1001_1 1001001 vendor_closed',
      '1001_1 1001002 vendor_closed',
      '7001_7 7001001 out_of_zone',
      '7002_7 7002001 out_of_zone',
    ],
  ],
  [
    'only the Ridir vendor that the refusal names',
    {orders: [{}, refused({message_en: 'Shop 7002 is closed right now.'})]},
    ['7002_7 7002001 vendor_closed'],
  ],
  ['nothing for a product that no line has', {orders: [refused({product_details: {id: 5}})]}, []],
])('reads as unavailable: %s', async (_, reply, expected) => {
  const merged = mergeStarsVendors((await mixed()).baskets);
  const found = parseUnavailableFromVerifyResponse(verifyReply.read(reply)!, merged);
  expect(found.map(one => `${one.basket_id} ${one.product.product_id} ${one.reason}`)).toEqual(
    expected,
  );
});

it.each([
  ['a cart', [], 40],
  ['baskets', [{vendor_name: 'Shop', products: []}], 48],
])('takes the total that counts for %s', (_, order_summary, total) => {
  const reply = verifyReply.read({total_to_be_paid: 40, total_amount: 48, order_summary});
  expect(readVerify(reply!).total).toBe(total);
});

describe('new prices', () => {
  const ONLY_A_LABEL = 2;
  const cheese = {adonsList: [{id: 1, name_english: 'Cheese', price: 2, added: true}]};
  const promoted = {has_promotion: 1, promotion_value: 10, promotion_price: 9} as const;
  const quotes = (vendor_name: string, prices: number[]) => {
    const products = prices.map(pricePerProduct => ({product_id: 1001001, pricePerProduct}));
    return readVerify(verifyReply.read({order_summary: [{vendor_name, products}]})!).summaries;
  };

  it('pairs the lines of one product with its quotes in turn, in whole cents', async () => {
    const {baskets} = await basketsOf([ware(1001001), {quantity: 2}], [ware(1001001), cheese]);
    expect(getPriceChanges(baskets, quotes('SHOP 1001', [10.004, 12]))).toEqual([]);
    expect(getPriceChanges(baskets, quotes('متجر', [10, 13]))).toMatchObject([
      {oldPrice: 12, newPrice: 11, difference: 1, type: 'increased'},
    ]);
  });

  it.each([[[10, 13]], [[11, 15]]])(
    'gives each line of a product its own price: %j',
    async quoted => {
      const {store, baskets} = await basketsOf([ware(1001001)], [ware(1001001), cheese]);
      store.dispatch(applyVendorPriceChanges(getPriceChanges(baskets, quotes('-', quoted))));
      const [basket] = selectUnifiedBaskets(store.getState());
      expect(basket?.items.map(line => line.itemTotal)).toEqual(quoted);
    },
  );

  it.each([
    [10.5, PROMOTION_TYPE_IDS.DISC_PERCENT],
    [13, PROMOTION_TYPE_IDS.DISC_PERCENT],
    [10.5, ONLY_A_LABEL],
  ])(
    'finds none again once %d is accepted for a line with promotion %d',
    async (quoted, promotion_type_id) => {
      const {store, baskets} = await basketsOf([
        ware(1001001, {...promoted, promotion_type_id}),
        cheese,
      ]);
      const summaries = quotes('Shop 1001', [quoted]);
      const changes = getPriceChanges(baskets, summaries);
      expect(changes).toHaveLength(1);
      store.dispatch(applyVendorPriceChanges(changes));
      expect(getPriceChanges(selectUnifiedBaskets(store.getState()), summaries)).toEqual([]);
    },
  );

  it('keeps the promoted price that was sent until the list price is another', async () => {
    const promotion = {...promoted, promotion_type_id: PROMOTION_TYPE_IDS.DISC_PERCENT};
    const {store} = await basketsOf([ware(9401001, {...promotion, promotion_price: 8.5})]);
    const lines = () => store.getState().cart.items;
    const take = (new_price: number) => {
      const updates = [{product_id: 9401001, new_price}];
      const changes = listPriceChanges(lines(), updates);
      store.dispatch(takeListPrices(updates));
      return [changes.map(({difference}) => difference), lines()[0]?.itemTotal];
    };
    expect([take(10), take(20)]).toEqual([
      [[], 8.5],
      [[9.5], 18],
    ]);
  });

  it.each([
    [25, 18],
    [28.8, 18],
    [30, 18],
    [33, 18],
    [27, 17],
  ])(
    'charges the accepted %d for a line sent at %d whose percentage also lowers its options',
    async (quoted, promotion_price) => {
      const options = [{id: 1, english_name: 'Large', price: 10, added: true}];
      const optionList = [{promotion_include_options: true, options}] as AddDetails['optionList'];
      const promotion = {...promoted, promotion_type_id: PROMOTION_TYPE_IDS.DISC_PERCENT};
      const product = ware(1001001, {...promotion, product_price: 20, promotion_price});
      const {store, baskets} = await basketsOf([product, {optionList}]);
      expect(baskets[0]?.subtotal).toBe(promotion_price + 9);
      store.dispatch(applyVendorPriceChanges(getPriceChanges(baskets, quotes('-', [quoted]))));
      expect(selectUnifiedBaskets(store.getState())[0]?.subtotal).toBeCloseTo(quoted, 4);
    },
  );
});
