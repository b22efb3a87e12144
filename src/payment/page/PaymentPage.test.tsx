import {act, fireEvent, screen} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {allowBaskets} from '@test/carts';
import {leaveForAMinute} from '@test/leaveFor';
import type {PageView} from '@test/paying';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {BOOKING_RULES, FLIGHT_RULES, ORDER_RULES} from '@/payment/hostRules';

import {PaymentPage} from './PaymentPage';
import type {OpenPage} from './types';

const open = {page: {uri: 'https://bank.example/1'}, linkId: '7'} as OpenPage;
const RESULT_PAGE = 'https://pay.example/response.php';

it('counts a page that the phone has ended as closed only once the customer is back', async () => {
  const onResult = jest.fn();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  renderOnScreen(
    <PaymentPage open={open} rules={BOOKING_RULES} payer={undefined} onResult={onResult} />,
  );
  fireEvent(screen.UNSAFE_getByType('WebView' as never), 'renderProcessGone');
  await act(async () => {});
  expect(alert).not.toHaveBeenCalled();

  await leaveForAMinute();
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(onResult.mock.calls).toEqual([[{status: 'closedUnpaid'}]]);
});

it.each([
  ['a flight', 'kelvadi://', '0', FLIGHT_RULES, [{status: 'paid', isOperators: false}]],
  ['a flight', 'kelvadi://', '1', FLIGHT_RULES, [{status: 'paid', isOperators: true}]],
  ['a boat', 'kelvadi://', '1', BOOKING_RULES, []],
  ['a boat', 'kelvadi://cancelled', '0', BOOKING_RULES, [{status: 'cancelled', isOperators: true}]],
  ['an order', 'kelvadi://?order_id=7', '0', ORDER_RULES, [{status: 'paid', isOperators: true}]],
  ['an order', 'kelvadi://?order_id=8', '0', ORDER_RULES, [{status: 'paid', isOperators: false}]],
  ['an order', 'kelvadi://?order_id=8', '1', ORDER_RULES, [{status: 'paid', isOperators: true}]],
])(
  'knows what it means when the page of %s arrives at %s after the message %s',
  async (_what, url, said, rules, results) => {
    const onResult = jest.fn();
    const {store} = renderOnScreen(
      <PaymentPage open={open} rules={rules} payer={undefined} onResult={onResult} />,
    );
    await act(() => allowBaskets(store, {payment_url_part: 'https://pay.example'}));
    const view = screen.UNSAFE_getByType('WebView' as never).props as PageView;
    act(() => {
      view.onNavigationStateChange({url: RESULT_PAGE});
      view.onMessage({nativeEvent: {url: RESULT_PAGE, data: said}});
      view.onNavigationStateChange({url});
    });
    expect(onResult.mock.calls.flat()).toEqual(results);
  },
);

const PAY = 'https://pay.example';
const BANK = 'https://bank.example';

const at = (url: string) => (view: PageView) => view.onNavigationStateChange({url});
/** Android names the origin alone. */
const says = (data: string, url: string) => (view: PageView) =>
  view.onMessage({nativeEvent: {url, data}});

it.each([
  ['the result page', 'closedPaid', [says('1', PAY), at(RESULT_PAGE)]],
  ['the bank', 'closedUnpaid', [says('1', BANK), at(RESULT_PAGE)]],
  ['a page on the way', 'closedUnpaid', [says('1', PAY), at(`${PAY}/wait`), at(RESULT_PAGE)]],
  [
    'the result page of a first try',
    'closedUnpaid',
    [says('1', PAY), at(RESULT_PAGE), at(BANK), says('0', PAY), at(RESULT_PAGE)],
  ],
])(
  'knows whether it is paid when %s says so before Android names it: %s',
  async (_who, status, steps) => {
    const onResult = jest.fn();
    const {store} = renderOnScreen(
      <PaymentPage open={open} rules={BOOKING_RULES} payer={undefined} onResult={onResult} />,
    );
    await act(() => allowBaskets(store, {payment_url_part: PAY}));
    const view = screen.UNSAFE_getByType('WebView' as never).props as PageView;
    act(() => [at(BANK), ...steps].forEach(step => step(view)));
    await press(/close/i);
    expect(onResult.mock.calls).toEqual([[{status}]]);
  },
);

const PAID_BOAT = ['kelvadi://?transaction_id=7', BOOKING_RULES, PAY] as const;
const PAID_FLIGHT = ['kelvadi://', FLIGHT_RULES, PAY] as const;
/** A bare path names no host, and a frame without an address has the origin "null". */
const PAID_SOMEWHERE = ['kelvadi://?transaction_id=7', BOOKING_RULES, '/pay'] as const;

it.each([
  ['the result page', true, [says('1', PAY)], PAID_BOAT],
  ['the result page of a flight', true, [says('1', PAY)], PAID_FLIGHT],
  ['a result page that says "not paid"', false, [says('0', PAY)], PAID_BOAT],
  ['the bank', false, [says('1', BANK)], PAID_BOAT],
  ['a page after one on the way', false, [says('1', PAY), at(`${PAY}/wait`)], PAID_BOAT],
  ['the bank after a first try', false, [says('1', PAY), at(RESULT_PAGE), at(BANK)], PAID_BOAT],
  ['a page of nobody knows whom', false, [says('1', 'null')], PAID_SOMEWHERE],
])(
  'knows whether a link is the operator’s "paid" when it comes before Android names %s: %s',
  async (_who, isOperators, steps, [url, rules, payment_url_part]) => {
    const onResult = jest.fn();
    const {store} = renderOnScreen(
      <PaymentPage open={open} rules={rules} payer={undefined} onResult={onResult} />,
    );
    await act(() => allowBaskets(store, {payment_url_part}));
    const view = screen.UNSAFE_getByType('WebView' as never).props as PageView;
    act(() => {
      [at(BANK), ...steps].forEach(step => step(view));
      view.onShouldStartLoadWithRequest({url});
    });
    expect(onResult.mock.calls).toEqual([[{status: 'paid', isOperators}]]);
  },
);
