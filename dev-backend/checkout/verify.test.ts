import {devBackend} from '@dev-backend/app';
import {changeWorld, getWorld} from '@dev-backend/world';

import {verifyReply} from '@/records/verify';
import {readVerify} from '@/store/orderPlacing/verify';

let worlds = 0;

type Wanted = {customer?: number; info?: object; body?: object; vendor?: object};

/** Verifies so many units of a plain product at 10, for which the app claims a price of 1. */
async function verify(vendor_id: number, Quantity: number, wanted: Wanted = {}) {
  const {customer = 102, info, body, vendor} = wanted;
  const name = `verify-${(worlds += 1)}`;
  const id = vendor_id * 1000 + 1;
  changeWorld(getWorld(name), {
    products: {[id]: {price: 10, promotion: false, choices: false}},
    vendors: {[vendor_id]: {delivery_charge: 8, ...vendor}},
  });
  const address_id = {102: 1021, 141: 1411}[customer] ?? customer * 10;
  const ProductList = [{id, Quantity, product_price: 1}];
  const answer = await devBackend.request(`/w/${name}/api/customer/v2/orders/verify`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: `Bearer t-${customer}`},
    body: JSON.stringify({order_info: {vendor_id, address_id, ProductList, ...info}, ...body}),
  });
  const reply = verifyReply.read(await answer.json())!;
  return {reply, ...readVerify(reply)};
}

const code = (voucher_code: string) => ({body: {voucher_code}});

it.each<[string, number, number, Wanted, number, string?]>([
  ['goods and delivery', 1001, 4, {}, 48],
  ['free delivery from 60', 1013, 6, {}, 60, 'free_delivery'],
  ['an order that is collected', 1005, 4, {info: {delivery_type: 6, address_id: null}}, 40],
  ['a Pro member', 1008, 4, {customer: 121}, 40, 'free_delivery_pro'],
  ['a treasure', 1006, 5, {body: {treasure_id: 1}}, 48, 'discount_treasure'],
  ['a share off', 1001, 4, code('save10'), 44, 'discount_voucher'],
  ['a share that has reached its limit', 1001, 30, code('SAVE10'), 280],
  ['a code for the delivery', 1001, 4, code('FREEDEL'), 40, 'free_delivery_voucher'],
  ['a shipment', 1001, 4, {customer: 141, body: {country_code: 2}}, 40],
])('prices %s', async (_, vendor, quantity, wanted, expected, rowId = 'total') => {
  const {total, rows, refusal} = await verify(vendor, quantity, wanted);
  expect([refusal, total]).toEqual([undefined, expected]);
  expect(rows.find(row => row.id === 'total')?.value).toBe(expected);
  expect(rows.find(row => row.id === rowId)?.is_visible).toBe(true);
});

it.each<[string, number, number, Wanted, RegExp, object?]>([
  ['a foreign address', 1001, 4, {info: {address_id: 1110}}, /address/, {isAboutAddress: true}],
  ['a vendor out of zone', 1004, 4, {}, /area/, {isAboutAddress: true}],
  ['too small an order', 1020, 3, {}, /minimum order .*\s40/],
  ['an expired code', 1001, 4, code('OLD'), /expired/],
  ['a code for larger orders', 1001, 4, code('MIN100'), /from QAR\s100/],
  [
    'the same abroad, in riyals of that country',
    1001,
    4,
    {customer: 141, body: {country_code: 2, voucher_code: 'MIN100'}},
    /from SAR\s100/,
  ],
  ['a code for new customers', 1001, 4, code('FIRST'), /first order/],
  ['a wallet code', 1001, 4, code('WALLET25'), /wallet/, {isWalletCode: true}],
])('refuses %s', async (_, vendor, quantity, wanted, words, hints = {}) => {
  expect((await verify(vendor, quantity, wanted)).refusal).toEqual({
    message: expect.stringMatching(words),
    isAboutAddress: false,
    isWalletCode: false,
    ...hints,
  });
});

it('lets the cart of a closed vendor go on, for a later time', async () => {
  const {reply} = await verify(1002, 4);
  expect(reply).toMatchObject({status: 200, vendor_status: false, isScheduleOrderFourced: 1});
});
