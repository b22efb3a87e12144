import {AppState} from 'react-native';

import {updateAuthToken} from '@/store/auth/authSlice';
import {signedOut} from '@/store/auth/signedOut';
import {paidLinesOf, removePaidLines} from '@/store/cart/paidLines';
import {OrdersVerifyActionCart} from '@/store/orderPlacing/verify';
import {createAppStore} from '@/store/store';

import {startTamweenTimerThunk} from './startTamweenTimer';
import {tamweenGetProducts} from './tamweenRequests';
import {
  selectAllTamweenCart,
  selectTamweenIsTimeout,
  selectTamweenRemaining,
  selectTamweenTotal,
  selectTamweenUser,
  tamweenAddToCart,
  tamweenUpdateCart,
} from './tamweenSlice';

const login = (card_number: string, seconds: number) => ({
  card_number,
  pin: '1234',
  token: `token of ${card_number}`,
  token_exp: new Date(Date.now() + seconds * 1000).toISOString(),
});
const RICE = {id: 1, vendor_id: 8001, name_english: 'Rice', product_price: 24};
const TEA = {id: 2, vendor_id: 8001, name_english: 'Tea', product_price: 12, promotion_price: 9};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open() {
  const {store} = createAppStore();
  const cart = () => selectAllTamweenCart(store.getState()).map(({id, quantity}) => [id, quantity]);
  return {store, cart};
}

it('keeps to the quota, and counts from the line that is edited', () => {
  const {store, cart} = open();
  store.dispatch(tamweenAddToCart({...RICE, per_customer_limit: 3, increment: 2}));
  store.dispatch(tamweenAddToCart({...RICE, per_customer_limit: 3, increment: 2}));
  // Some back ends tell the quota as a stock.
  const stock = {use_stock_system: 1, current_stock: 1.5} as const;
  store.dispatch(tamweenAddToCart({...TEA, ...stock, increment: 2}));
  expect(cart()).toEqual([
    [1, 3],
    [2, 1],
  ]);
  expect(selectTamweenTotal(store.getState())).toBe(81);
  const adonsList = [{id: 5, name_english: 'Jar', price: 2, added: true}];
  const [line] = selectAllTamweenCart(store.getState());
  store.dispatch(tamweenAddToCart({...line!, adonsList, increment: 1, fromCart: true}));
  store.dispatch(tamweenUpdateCart({id: 2}));
  expect(cart()).toEqual([[1, 1]]);
  expect(selectAllTamweenCart(store.getState())[0]).toMatchObject({adonsList});
});

it('loses what turns out to be paid, and keeps what has joined since', () => {
  const {store, cart} = open();
  store.dispatch(tamweenAddToCart({...RICE, increment: 2, added_at: 1}));
  const paid = paidLinesOf(selectAllTamweenCart(store.getState()));
  store.dispatch(tamweenAddToCart({...RICE, added_at: 2}));
  store.dispatch(tamweenAddToCart({...TEA, added_at: 2}));
  expect(store.dispatch(removePaidLines(paid))).toBe(true);
  expect(cart()).toEqual([
    [1, 1],
    [2, 1],
  ]);
  expect(store.dispatch(removePaidLines(paid))).toBe(false);
});

it('ends the login by the clock, also after a sleep, and keeps the cart for a new code', () => {
  const {store, cart} = open();
  const woken = jest.spyOn(AppState, 'addEventListener');
  store.dispatch(startTamweenTimerThunk(login('1', 60)));
  store.dispatch(tamweenAddToCart(RICE));
  jest.advanceTimersByTime(10_000);
  expect(selectTamweenRemaining(store.getState())).toBe(50);
  jest.setSystemTime(Date.now() + 120_000);
  woken.mock.calls.at(-1)?.[1]('active');
  expect(selectTamweenIsTimeout(store.getState())).toBe(true);

  store.dispatch(startTamweenTimerThunk(login('1', 60)));
  expect(selectTamweenIsTimeout(store.getState())).toBe(false);
  expect(cart()).toEqual([[1, 1]]);
  store.dispatch(startTamweenTimerThunk(login('2', 60)));
  expect(cart()).toEqual([]);
  store.dispatch(signedOut());
  jest.advanceTimersByTime(2000);
  expect(selectTamweenUser(store.getState())).toBeNull();
  expect(selectTamweenRemaining(store.getState())).toBe(0);
});

it('ends the login with the back end, which does not know the card any more', async () => {
  const {store, cart} = open();
  store.dispatch(updateAuthToken('t-102'));
  const order = {from: 'tamween'} as Parameters<typeof OrdersVerifyActionCart>[0];
  for (const ask of [
    () => store.dispatch(tamweenGetProducts()),
    () => store.dispatch(OrdersVerifyActionCart(order)),
  ]) {
    store.dispatch(startTamweenTimerThunk(login('1', 60)));
    store.dispatch(tamweenAddToCart(RICE));
    await ask();
    jest.advanceTimersByTime(2000);
    expect(selectTamweenIsTimeout(store.getState())).toBe(true);
  }
  expect(cart()).toEqual([[1, 2]]);
});

it('does not start a login without a readable end', () => {
  const {store} = open();
  const isStarted = store.dispatch(startTamweenTimerThunk({...login('1', 60), token_exp: 'soon'}));
  expect([isStarted, selectTamweenUser(store.getState())]).toEqual([false, null]);
});
