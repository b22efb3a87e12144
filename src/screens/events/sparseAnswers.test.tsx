import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {answerWith} from '@test/answerWith';
import {renderOnScreen} from '@test/renderOnScreen';

import {updateUserData} from '@/store/auth/authSlice';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {selectEventCartState} from '@/store/events/eventCartSlice';

import EventPersonDetails from './attendees/EventPersonDetails';
import EventCart from './cart/EventCart';
import EventCheckout from './checkout/EventCheckout';
import {openSession} from './details/openSession';

const TICKET = {id: 'T-1', max_limit: 2};
const EVENT = {event_slug: 'gala', slot_id: 'S-1'};

/** The least that each answer may hold. The price check has a session id of its own. */
const answers = (price: object, check: object) => ({
  '/tickets': {tickets: [{items: [{...TICKET, ...price}]}]},
  '/reserve': {session: {session_id: 77}},
  '/verify': {session_id: 'V-9', ...check},
  '/book': {data: {payment_status: 'succeeded', order_id: 'E-5'}},
  '/orders': {active_events: {}},
});

it.each([
  ['paid', {price: 'QAR 1,200.50'}, {total_amount: '1,200.50', walletAmount: 2000}, '1,200.50'],
  ['free', {is_free: 1}, {}, '0.00'],
])(
  'books a %s ticket by answers that hold no more than they must',
  async (_, price, check, total) => {
    const {sentTo, stop} = answerWith(answers(price, check));
    const {store, redraw} = renderOnScreen(<View />, {customer: 102});
    const own = {
      customer_name: 'Sara Haddad',
      email: 'sara@example.com',
      mobile_number: '55000102',
    };
    await act(async () => {
      store.dispatch(updateUserData(own));
      await store.dispatch(openSession(EVENT));
    });
    redraw(
      <NavigationRouteContext value={{key: 'cart', name: 'EventCart', params: EVENT}}>
        <EventCart />
      </NavigationRouteContext>,
    );
    fireEvent.press(await screen.findByLabelText(/^One more/));
    expect(await screen.findByText(`QAR\u00A0${total}`)).toBeTruthy();

    redraw(<EventPersonDetails />);
    fireEvent.press(await screen.findByRole('button', {name: "It's me"}));
    fireEvent.press(screen.getByRole('button', {name: 'Continue'}));
    await waitFor(() =>
      expect(selectEventCartState(store.getState()).bookingVerifyData).toBeTruthy(),
    );
    expect(sentTo('/verify')).toMatchObject([
      {session_id: 77, attendee_details: [{ticket_id: 'T-1'}]},
    ]);

    redraw(<EventCheckout />);
    await screen.findByTestId('pay_button');
    screen.queryAllByRole('switch', {name: /from Wallet/}).forEach(row => fireEvent.press(row));
    fireEvent.press(screen.getByTestId('pay_button'));
    await waitFor(() => expect(selectEventBookingState(store.getState()).isPaid).toBe(true));
    expect(sentTo('/book')).toMatchObject([{session_id: 'V-9'}]);
    stop();
  },
);
