import {act, fireEvent, screen} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {orderTotal} from '@dev-backend/orders/order';
import {advanceClock} from '@dev-backend/world';
import {type Kind, openErrand, opened, pay, told, world} from '@test/errandCheckout';
import {onBankPage, pickExpiry, typeCard} from '@test/paying';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';

import AnalyticService from '@/services/analytics/AnalyticService';
import {openCheckout} from '@/store/orderPlacingServices/orderPlacingServicesSlice';

jest.mock('@/hooks/moves');

const authorise = () => press('Confirm payment');
const payOnPage = async () => (await onBankPage('paid')).follow();

async function payInCardSheet() {
  await typeCard('4111111111111111');
  await pickExpiry();
  await act(async () => fireEvent.press(screen.getAllByRole('button', {name: /^Pay QAR/}).at(-1)!));
}

describe.each<[Kind, string, boolean]>([
  ['parcel', 'off', false],
  ['parcel', 'on', true],
  ['purchase', 'off', false],
  ['purchase', 'on', true],
])('a %s with the wallet %s', (kind, _, isWalletOn) => {
  it.each<[string | RegExp, [alone: number, withWallet: number], () => Promise<unknown>]>([
    ['Cash on delivery', [1, 4], pay],
    [/1111/, [2, 5], pay],
    ['Add new card', [2, 5], payInCardSheet],
    ['Debit card', [2, 5], () => pay().then(payOnPage)],
    ['Apple Pay', [6, 7], () => pay().then(authorise)],
  ])('is paid by %s', async (row, codes, finish) => {
    const {placed, total, isDinnerUntouched} = await openErrand(kind);
    if (isWalletOn) {
      await press(/from Wallet/, 'switch');
    }
    await press(row, 'radio');
    await finish();

    const tracking = await opened();
    const order = placed();
    const params = {order_id: order.id, isFromPlaceOrder: true};
    expect(tracking).toEqual({screen: 'ServiceTrack', params});
    expect([order.payment_mode, orderTotal(order)]).toEqual([codes[Number(isWalletOn)], total]);
    expect(order.started_at).not.toBeNull();
    expect(balancesIn(world)[102]).toBe(isWalletOn ? 0 : 10);
    expect(isDinnerUntouched()).toBe(true);
  });
});

const applyCode = async (code: string) => {
  await press(/^Add Voucher|^[A-Z0-9]+, /);
  fireEvent.changeText(await screen.findByLabelText(/promo code/i), code);
  await pressFirst('Apply');
};

it('is paid by the wallet alone', async () => {
  const {placed, total} = await openErrand('parcel', {balance: 30});
  await press(/from Wallet/, 'switch');
  await pay();
  await opened();
  expect([placed().payment_mode, balancesIn(world)[102]]).toEqual([3, 30 - total]);
});

it('counts code, tip and slot once in bill, sheet, request and order', async () => {
  const {placed, total} = await openErrand('purchase');
  await applyCode('MINUS5');
  await press('QAR 3', 'checkbox');
  await press(/^Schedule/, 'radio');
  const [slot] = await screen.findAllByRole('radio', {name: / – .* (AM|PM)$/});
  fireEvent.press(slot!);
  await press(/from Wallet/, 'switch');
  await pay();
  await screen.findByText(`QAR ${(total - 5 + 3 - 10).toFixed(2)}`);
  await authorise();

  await opened();
  const order = placed();
  // Crosswise, as the back end takes them.
  const place = {latitude: 51.5262, longitude: 25.2897};
  expect(sentTo('request/bd/verify').at(-1)).toMatchObject({...place, voucher_code: 'MINUS5'});
  expect(sentTo('request/bd/pay').at(-1)).toMatchObject({
    order_payment_mode: 7,
    voucher_code: 'MINUS5',
    tip_amount: 3,
    total_amount: (total - 2).toFixed(2),
    is_pre_order: true,
  });
  expect([orderTotal(order), order.tip, order.wallet_share]).toEqual([total - 2, 3, 10]);
  expect(order.scheduled_for).toBeGreaterThan(Date.now());
});

it('keeps the accepted code and its price when another is refused', async () => {
  const {placed, total} = await openErrand('purchase');
  await applyCode('MINUS5');
  const reduced = `QAR ${(total - 5).toFixed(2)}`;
  await screen.findByText(/^MINUS5$/);
  await applyCode('OLD');
  await told(/expired/);
  expect(screen.getByTestId('pay_button')).toHaveTextContent(reduced, {exact: false});

  await press(/1111/, 'radio');
  await pay();
  await opened();
  expect([placed().voucher_code, orderTotal(placed())]).toEqual(['MINUS5', total - 5]);
});

it('tells a refusal, and pays with another card', async () => {
  const {placed, total} = await openErrand('parcel');
  await press(/0007/, 'radio');
  await pay();
  await told(/declined/);
  await press(/1111/, 'radio');
  await pay();
  await opened();
  expect(sentTo('request/pd/place').map(({token_id}) => token_id)).toEqual([2, 1]);
  expect(orderTotal(placed())).toBe(total);
});

it('pays a purchase another way after its page was cancelled', async () => {
  const {placed, total} = await openErrand('purchase');
  await press('Debit card', 'radio');
  await pay();
  await (await onBankPage('cancelled')).follow();
  await told(/cancelled/);
  expect(placed().started_at).toBeNull();
  await press('Cash on delivery', 'radio');
  await pay();
  await opened();
  expect([placed().payment_mode, orderTotal(placed())]).toEqual([1, total]);
});

it.each<[Kind, string]>([
  ['parcel', 'pd/place'],
  ['purchase', 'bd/pay'],
])('finds a paid %s whose answer is lost', async (kind, path) => {
  const {placed} = await openErrand(kind);
  await press(/1111/, 'radio');
  faultsIn(world).push({path, answer: 'lost'});
  await pay();
  expect(await opened()).toMatchObject({params: {order_id: placed().id}});
});

it('places a parcel that a code pays for without asking for a means', async () => {
  const {placed} = await openErrand('parcel', {isNear: true});
  await applyCode('NZU67');
  await pay();
  await opened();
  expect([placed().payment_mode, orderTotal(placed())]).toEqual([1, 0]);
});

it('prices its errand anew after another checkout', async () => {
  const {store, placed, total} = await openErrand('parcel');
  act(() => void store.dispatch(openCheckout({id: 'another errand'})));
  await press(/1111/, 'radio');
  await pay();
  await opened();
  expect(sentTo('request/pd/verify').at(-1)).toMatchObject({voucher_code: ''});
  expect(orderTotal(placed())).toBe(total);
});

it('keeps all that was chosen for the next visit', async () => {
  const {store} = await openErrand('purchase');
  const write = async (label: string, written: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), written);
  await press(/^Add a note/);
  await write('Add your comment', 'Blue door');
  await press('Submit');
  await press('Someone else', 'radio');
  await write('Your name', 'Omar');
  await write('Recipient’s name', 'Lina');
  await write('Recipient’s mobile number', '55000151');
  await press('Save');
  await applyCode('MINUS5');
  await press('QAR 3', 'checkbox');
  await press(/^Schedule/, 'radio');
  await pressFirst(/ – .* (AM|PM)$/, 'radio');
  await press(/0007/, 'radio');
  await press(/1111/, 'radio');

  act(() => void store.dispatch(openCheckout({id: 'another errand'})));
  await screen.findByText(/^MINUS5$/);
  await pay();
  await opened();
  expect(sentTo('request/bd/pay').at(-1)).toMatchObject({
    token_id: 1,
    voucher_code: 'MINUS5',
    tip_amount: 3,
    is_pre_order: true,
    preorder_date_time: expect.stringMatching(/:00$/),
    comment: 'Blue door',
    For_Others: true,
    Others_Mobile_Number: '55000151',
    card_message: {From: 'Omar', To: 'Lina'},
  });
});

it('asks anew for a time that has passed on a page that was left open', async () => {
  await openErrand('purchase');
  await press(/^Schedule/, 'radio');
  await pressFirst(/ – .* (AM|PM)$/, 'radio');
  await press(/1111/, 'radio');
  advanceClock(world, 24 * 3600);
  await pay();
  await told(/choose a delivery time/);
  await act(async () => jest.mocked(Alert.alert).mock.lastCall?.[2]?.[0]?.onPress?.());
  await screen.findByText('Choose a delivery time');
});

it('leaves no note to the next parcel from the same form', async () => {
  const {store} = await openErrand('parcel');
  await press(/Ring twice/);
  fireEvent.changeText(await screen.findByLabelText('Add your comment'), 'Blue door');
  await press('Submit');
  await press(/1111/, 'radio');
  await pay();
  await opened();
  act(() => void store.dispatch(openCheckout({id: 'another errand'})));
  await screen.findByText(/Ring twice/);
});

it('records an order that is paid on the page once, and nobody’s name', async () => {
  const {placed, total} = await openErrand('parcel');
  const record = jest.spyOn(AnalyticService, 'recordEvent');
  await press('Debit card', 'radio');
  await pay();
  await payOnPage();
  await opened();
  const events = record.mock.calls.filter(([name]) => name === 'Order Placed');
  expect(events.map(([, , properties]) => properties)).toEqual([
    expect.objectContaining({
      pick_and_drop_order_id: placed().id,
      pick_and_drop_order_total_paid: total,
      pick_and_drop_items_count: 1,
      pick_and_drop_has_comment: true,
      pick_and_drop_payment_type: 'OP_QP',
      pick_and_drop_payment_status: 'success',
    }),
  ]);
  expect(JSON.stringify(events)).not.toMatch(/Noor|Omar/);
});
