import {act, screen} from '@testing-library/react-native';

import {allowBaskets} from '@test/carts';
import type {PageView} from '@test/paying';
import {renderOnScreen} from '@test/renderOnScreen';

import {BOOKING_RULES, FLIGHT_RULES} from '@/payment/hostRules';

import {PaymentPage} from './PaymentPage';
import type {OpenPage} from './types';

const open = {page: {uri: 'https://bank.example/1'}} as OpenPage;
const RESULT_PAGE = 'https://pay.example/response.php';

it.each([
  ['a flight', 'kelvadi://', '0', FLIGHT_RULES, [{status: 'paid', isOperators: false}]],
  ['a flight', 'kelvadi://', '1', FLIGHT_RULES, [{status: 'paid', isOperators: true}]],
  ['a boat', 'kelvadi://', '1', BOOKING_RULES, []],
  ['a boat', 'kelvadi://cancelled', '0', BOOKING_RULES, [{status: 'cancelled', isOperators: true}]],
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
