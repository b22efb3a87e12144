import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {orderTotal} from '@dev-backend/orders/order';
import {changeWorld} from '@dev-backend/world';
import {heldBy} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {ADD, alerts, applyCode, OFFICE, openCheckout, tracked, world} from '@test/orderCheckout';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {openBasket} from '@/store/cart/basketProxy';
import {clearMultiCartProxy, setCartComments} from '@/store/cart/cartSlice';
import {getRewardStatusAction} from '@/store/home/rewardRequests';

jest.mock('@/hooks/moves');

it('places one order for two taps, empties its basket only, and tells of the cart as it was', async () => {
  const {store, placed, events} = await openCheckout([1001001, 1013001]);
  await press('Cash on delivery', 'radio');
  const pay = screen.getByRole('button', {name: 'Pay QAR 48.00'});
  await act(async () => [fireEvent.press(pay), fireEvent.press(pay)]);

  const opened = await tracked();
  const order_id = placed()[0]?.id;
  expect(opened).toEqual({screen: 'OrderTrack', params: {order_id, isFromPlaceOrder: true}});
  expect(placed().map(orderTotal)).toEqual([48]);
  expect(heldBy(store)).toEqual({'1013_1': ['1 x 1013001']});
  expect(store.getState().cart.isMultiCartProxy).toBe(false);
  expect(events('Order Placed')).toMatchObject([
    {'Vendor id': 1001, 'Cart Value': 40, order_items_count: 1, cart_vendors_count: 2},
  ]);
  expect(events('complete-checkout-restaurants')).toEqual([{vendor_name: 'Shop 1001'}]);
});

it('moves on the challenge that home has loaded before', async () => {
  changeWorld(world, {challenges: {102: {head_start: 0}}});
  const {store} = await openCheckout([1001001, 1001002]);
  const steps = () => store.getState().home.gift_info?.active_bars;
  await act(async () => {
    await store.dispatch(getRewardStatusAction());
  });
  expect(steps()).toBe(0);
  await press('Cash on delivery', 'radio');
  await press('Pay QAR 88.00');
  await tracked();
  await waitFor(() => expect(steps()).toBe(1));
});

it('pays several baskets by wallet and card, with tip and donation counted once', async () => {
  const baskets = ['7001_7', '7002_7', '1001_1'];
  const {store, placed} = await openCheckout([7001001, 7002001, 1001001, 1013001], {baskets});
  await applyCode('MINUS5');
  await screen.findByText('QAR 5 off');
  await press(/1111/, 'radio');
  await press(/from Wallet/, 'switch');
  await press('Express delivery', 'switch');
  await press('QAR 3', 'checkbox');
  await press('Add: Water for a Day');
  // Goods 120, express twice 20, tips twice 3, donation 10; less the code's 5 and the wallet's 30.
  expect(screen.getAllByText('QAR 141.00')).not.toEqual([]);
  await press('Place Order');

  await tracked();
  expect(sentTo(ADD)).toMatchObject([
    {
      total_amount: '141.00',
      voucher_code: 'MINUS5',
      multi_basket: 1,
      orders: [
        {
          vendor_id: 1001,
          tip_amount: 3,
          order_payment_mode: 5,
          order_payment_mode_plus: 'token_credit',
          charityProducts: {cartTotalValue: 10},
        },
        {
          vendor_id: 7001,
          tip_amount: 3,
          charityProducts: null,
          ProductList: [{id: 7001001}, {id: 7002001}],
        },
      ],
    },
  ]);
  expect(placed().map(orderTotal)).toEqual([71.33, 99.67]);
  expect(balancesIn(world)[102]).toBe(0);
  expect(heldBy(store)).toEqual({'1013_1': ['1 x 1013001']});
});

it.each([
  ['Ring the bell', ['Ring the bell\nGate 4', 'Ring the bell']],
  ['', ['Gate 4', '']],
])(
  'sends the note of the joint checkout, %j, before the one for a single vendor',
  async (note, notes) => {
    const {store} = await openCheckout([1001001, 1013001], {
      baskets: ['1001_1', '1013_1'],
      before: [openBasket('1001_1') as never, setCartComments('Gate 4'), clearMultiCartProxy()],
    });
    act(() => void store.dispatch(setCartComments(note)));
    await press('Cash on delivery', 'radio');
    await press('Place Order');
    await tracked();
    expect(sentTo(ADD)[0]?.orders).toMatchObject(notes.map(CartComments => ({CartComments})));
  },
);

it.each<[string, () => unknown, RegExp]>([
  ['a declined card', () => press(/0007/, 'radio'), /declined/],
  ['a refusal', () => faultsIn(world).push({path: ADD, status: 400, message: 'Closed'}), /Closed/],
])('keeps the cart after %s, says so once, and takes the next payment', async (_, spoil, words) => {
  const {store, placed} = await openCheckout([1001001]);
  await press(/1111/, 'radio');
  await spoil();
  await press('Pay QAR 48.00');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(words)]));
  expect([placed(), heldBy(store)['1001_1']]).toEqual([[], ['1 x 1001001']]);

  await press('Cash on delivery', 'radio');
  await press('Pay QAR 48.00');
  await tracked();
  expect(placed()).toHaveLength(1);
});

it('prices the order anew when Pay is pressed over a verification that hangs', async () => {
  const {store, placed} = await openCheckout([1001001]);
  await press('Cash on delivery', 'radio');
  const hanging = holdAnswer('customer/v2/orders/verify');
  act(() => void store.dispatch(setDeliveryDeatilsAction({...OFFICE, address_id: 1021})));
  await hanging.isAnswered();
  const pay = screen.getByTestId('pay_button', {includeHiddenElements: true});
  await act(async () => fireEvent.press(pay));
  await press('Pay QAR 48.00');

  await tracked();
  expect(placed()).toHaveLength(1);
  await hanging.release();
});
