import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {orderTotal} from '@dev-backend/orders/order';
import {changeWorld} from '@dev-backend/world';
import {heldBy} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {
  alerts,
  answerAlert,
  applyCode,
  OFFICE,
  openCheckout,
  tracked,
  world,
} from '@test/orderCheckout';
import {onBankPage, pickExpiry, typeCard} from '@test/paying';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {seededPicker} from '@test/seededRandom';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {secretStorage} from '@/device/secretStorage';
import {resetTo} from '@/hooks/moves';
import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {beginPlaceChoice, changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {setCartToTakeAway} from '@/store/cart/cartSlice';

jest.mock('@/hooks/moves');

const pay = () => press(/^Pay (QAR|with)/);
const toggleWallet = () => press(/from Wallet/, 'switch');
const told = (words: RegExp) => waitFor(() => expect(alerts().at(-1)).toMatch(words));
const authorise = () => press('Confirm payment');
const payOnPage = async () => (await onBankPage('paid')).follow();

async function payInCardSheet(number = '4111111111111111') {
  await typeCard(number);
  await pickExpiry();
  // "Done" on the keyboard, which hides the rest of the sheet.
  await act(async () => fireEvent(screen.getByLabelText('CVV'), 'submitEditing'));
  await act(async () => fireEvent.press(screen.getAllByRole('button', {name: /^Pay QAR/}).at(-1)!));
}

describe.each([
  ['off', false],
  ['on', true],
])('with the wallet %s', (_, isWalletOn) => {
  it.each<[string | RegExp, [alone: number, withWallet: number], () => Promise<unknown>]>([
    ['Cash on delivery', [1, 4], pay],
    [/1111/, [2, 5], pay],
    ['Add new card', [2, 5], payInCardSheet],
    ['Debit card', [2, 5], () => pay().then(payOnPage)],
    ['Apple Pay', [6, 7], () => pay().then(authorise)],
    ['Google Pay', [8, 9], () => pay().then(authorise)],
    [/later|instal/i, [10, 11], () => pay().then(payOnPage)],
  ])('pays by %s', async (row, codes, finish) => {
    const {store, placed} = await openCheckout([1017001, 1017002, 1017003]);
    if (isWalletOn) {
      await toggleWallet();
    }
    await press(row, 'radio');
    await finish();

    await tracked();
    expect(placed().map(order => [order.payment_mode, orderTotal(order)])).toEqual([
      [codes[Number(isWalletOn)], 128],
    ]);
    expect([balancesIn(world)[102], heldBy(store)]).toEqual([isWalletOn ? 0 : 30, {}]);
  });
});

it('pays by the wallet alone', async () => {
  const {placed} = await openCheckout([1001001], {balance: 50});
  await toggleWallet();
  await press('Pay QAR 48.00');
  await tracked();
  expect([placed()[0]?.payment_mode, balancesIn(world)[102]]).toEqual([3, 2]);
});

it('counts the tip that cash suspends when the wallet is switched on', async () => {
  await openCheckout([1001001], {balance: 50});
  await press('QAR 3', 'checkbox');
  await press('Cash on delivery', 'radio');
  await toggleWallet();
  expect(screen.getByRole('switch', {name: /from Wallet/})).toBeChecked();
  expect(screen.getByTestId('pay_button')).toHaveTextContent('QAR 1.00', {exact: false});
});

it('asks for no means, and for no tip, once there is nothing to pay', async () => {
  const {store, placed} = await openCheckout([1001001]);
  await press(/1111/, 'radio');
  await press('QAR 3', 'checkbox');
  changeWorld(world, {
    products: {1001001: {price: 0}},
    vendors: {1001: {delivery_charge: 0}},
  });
  act(() => void store.dispatch(setDeliveryDeatilsAction({...OFFICE, address_id: 1021})));
  await screen.findByText('Nothing to pay');
  await press('Pay QAR 0.00');
  await tracked();
  expect(placed().map(order => [order.payment_mode, orderTotal(order)])).toEqual([[1, 0]]);
});

it.each([1, 2, 3, 4, 5, 6])('names one amount everywhere after random taps (%d)', async seed => {
  const pick = seededPicker(seed);
  const {placed} = await openCheckout([1001001]);
  await applyCode('MINUS5');
  await screen.findByText('QAR 5 off');
  const rows = {
    'Cash on delivery': [1, 4],
    '1111': [2, 5],
    'Apple Pay': [6, 7],
    'Google Pay': [8, 9],
  };
  let row: keyof typeof rows = 'Apple Pay';
  const isOn = {wallet: false, express: false, tip: false};
  for (let step = 0; step < 9; step += 1) {
    const tap = pick(['means', 'means', 'wallet', 'express', 'tip'] as const);
    if (tap === 'means') {
      row = pick(Object.keys(rows) as (keyof typeof rows)[]);
      await press(new RegExp(row), 'radio');
    } else if (tap !== 'tip' || row !== 'Cash on delivery') {
      isOn[tap] = !isOn[tap];
      const names = {wallet: /from Wallet/, express: 'Express delivery', tip: 'QAR 3'};
      await press(names[tap], tap === 'tip' ? 'checkbox' : 'switch');
    }
  }
  const due = 35 + (isOn.express ? 20 : 8) + (isOn.tip && row !== 'Cash on delivery' ? 3 : 0);
  const rest = `QAR ${due - (isOn.wallet ? 30 : 0)}.00`;
  expect(screen.getAllByText(`QAR ${due}.00`)).not.toEqual([]);
  expect(screen.getByTestId('pay_button')).toHaveTextContent(rest, {exact: false});

  await pay();
  if (row.endsWith('Pay')) {
    // The local back end refuses a phone wallet's token for another amount.
    await authorise();
  }
  await tracked();
  expect(placed().map(order => [order.payment_mode, orderTotal(order)])).toEqual([
    [rows[row][Number(isOn.wallet)], due],
  ]);
  expect(balancesIn(world)[102]).toBe(isOn.wallet ? 0 : 30);
});

it('opens the phone wallet only after the question about the code, for the new total', async () => {
  const {placed} = await openCheckout([1001001]);
  await applyCode('VISA15');
  await press(/^Pay with Apple Pay · QAR 42/);
  await screen.findByText('This code needs a Visa card');
  expect(screen.queryByText('Confirm payment', {includeHiddenElements: true})).toBeNull();

  await press('Go on without the code');
  await authorise();
  await tracked();
  expect(placed().map(orderTotal)).toEqual([48]);
});

it('does not let a yes for one means stand for the next', async () => {
  await openCheckout([1001001]);
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    const data: unknown = typeof answer.data === 'string' ? JSON.parse(answer.data) : answer.data;
    return config.url?.endsWith('orders/verify')
      ? {...answer, data: {...(data as object), shouldVerifyPayment: true}}
      : answer;
  };
  await applyCode('VISA15');
  await press('Cash on delivery', 'radio');
  await press('Pay QAR 42.00');
  await press('Go on without the code');
  await told(/now comes to/);
  await answerAlert('Cancel');
  await press(/1111/, 'radio');
  await pay();
  await tracked();
  expect(sentTo('verify/payment').map(one => one.order_payment_mode)).toEqual([1, 2]);
});

it('tells at once why an order was refused inside a success', async () => {
  const {placed} = await openCheckout([1001001]);
  ApiClient.defaults.adapter = async config =>
    config.url?.endsWith('orders/add')
      ? {
          config,
          headers: {},
          status: 200,
          statusText: '',
          data: {success: false, message_en: 'The kitchen has closed.'},
        }
      : devBackendAdapter(config);
  await press(/1111/, 'radio');
  await pay();
  await told(/The kitchen has closed/);
  await answerAlert('OK');
  ApiClient.defaults.adapter = devBackendAdapter;
  await pay();
  await tracked();
  expect(placed()).toHaveLength(1);
});

it("tells the operator a new card's first 8 digits, and keeps nothing of it while it is in doubt", async () => {
  const {store} = await openCheckout([1001001]);
  await applyCode('VISA15');
  await press('Add new card', 'radio');
  await payInCardSheet('4100000000000019');
  const {follow} = await onBankPage('paid');

  expect(sentTo('verify/payment')).toMatchObject([{card_prefix: '41000000'}]);
  const doubts = await secretStorage.getItem(STORAGE_KEYS.paymentDoubts);
  expect(doubts).toContain('1001001');
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const everywhere = JSON.stringify([
    doubts,
    stored,
    store.getState(),
    [...world.records.values()],
  ]);
  expect(everywhere).not.toMatch(/4100\D?0000\D?0000|"737\\?"/);
  await follow();
  await tracked();
});

describe('the bank’s page', () => {
  it('keeps the cart after a refusal and a cancel, and takes a doubled link once', async () => {
    const {store, placed, events} = await openCheckout([1001001]);
    await press('Debit card', 'radio');
    for (const [outcome, words] of [
      ['refused', /declined/],
      ['cancelled', /cancelled/],
    ] as const) {
      await pay();
      await (await onBankPage(outcome)).follow();
      await told(words);
      expect(heldBy(store)['1001_1']).toEqual(['1 x 1001001']);
    }
    await pay();
    const {follow} = await onBankPage('paid');
    await follow();
    await follow();

    expect(await tracked()).toMatchObject({params: {order_id: placed()[2]?.id}});
    expect([events('Order Placed').length, heldBy(store), alerts().length]).toEqual([1, {}, 2]);
  });

  it('tells what the operator has said of the order when a paid page is closed', async () => {
    await openCheckout([1001001]);
    await press('Debit card', 'radio');
    await pay();
    const {post} = await onBankPage('paid');
    await post();
    await press(/close/i);

    expect(await tracked()).toMatchObject({params: {isFromPlaceOrder: true}});
    expect(alerts()).toEqual(['Your order has been placed.']);
  });

  it.each([
    ['paid', undefined],
    ['refused', ['1 x 1001001']],
  ])('goes by the orders when it is closed by hand, %s unseen', async (outcome, held) => {
    const {store} = await openCheckout([1001001]);
    await press('Debit card', 'radio');
    await pay();
    await onBankPage(outcome);
    await press(/close/i);
    const reloaded = holdAnswer('customer/v3/orders/list');
    await answerAlert('OK');
    await reloaded.isAnswered();
    await reloaded.release();

    await waitFor(() => expect(resetTo).toHaveBeenCalledTimes(outcome === 'paid' ? 1 : 0));
    expect(heldBy(store)['1001_1']).toEqual(held);
  });
});

it.each([
  ['a new card', () => press('Add new card', 'radio'), () => payInCardSheet()],
  ['the phone wallet', pay, authorise],
])(
  'orders to the place on show when the phone finds itself under the sheet of %s',
  async (_, open, finish) => {
    const {store} = await openCheckout([1001001]);
    const whenFound = beginPlaceChoice();
    await open();
    const here = {...OFFICE, address_id: 1021};
    await act(() => store.dispatch(changeDeliveryAddress(here, null, whenFound)));
    await finish();
    await tracked();
    expect(sentTo('customer/v3/orders/add')).toMatchObject([{orders: [{address_id: 1022}]}]);
  },
);

it.each([
  [
    'the phone finds while an order to collect is paid',
    OFFICE,
    [setCartToTakeAway({vendor_id: 1005})],
  ],
  ['was being saved when its form was left', {...OFFICE, address_id: null}, []],
])('still takes an address that %s', async (_, place, before) => {
  const {store} = await openCheckout([1005001], {before});
  act(() => void store.dispatch(setDeliveryDeatilsAction(place)));
  const whenKnown = beginPlaceChoice();
  await press('Add new card', 'radio');
  const home = {...OFFICE, address_id: 1021};
  await act(() => store.dispatch(changeDeliveryAddress(home, null, whenKnown)));
  expect(store.getState().app.deliveryDetails).toMatchObject(home);
});
