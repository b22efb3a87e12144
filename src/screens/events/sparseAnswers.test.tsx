import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {answerWith} from '@test/answerWith';
import type {PageView} from '@test/paying';
import {renderOnScreen} from '@test/renderOnScreen';

import {TicketType} from '@/records/event';
import {updateUserData} from '@/store/auth/authSlice';
import {bookingVerifyAction} from '@/store/events/bookingVerifyAction';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {selectEventCartState} from '@/store/events/eventCartSlice';
import {getEventDetailsAction} from '@/store/events/eventRequests';

import EventPersonDetails from './attendees/EventPersonDetails';
import EventCart from './cart/EventCart';
import EventCheckout from './checkout/EventCheckout';
import {openSession} from './details/openSession';
import {areHeldPrinted} from './pieces/eventType';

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

/** From the tickets of a session to the one who comes. */
async function holdTicket(total: string) {
  const {store, redraw} = renderOnScreen(<View />, {customer: 102});
  const own = {
    customer_name: 'Sara Haddad',
    // The back end hides parts of some addresses.
    email: 's***@example.com',
    email_id: 'sara@example.com',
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
  const isHeld = selectEventBookingState(store.getState()).ticketsReserved.length > 0;
  fireEvent.press(await screen.findByLabelText(isHeld ? 'Continue' : /^One more/));
  await waitFor(() =>
    expect(selectEventBookingState(store.getState()).ticketsReserved).toHaveLength(1),
  );
  expect(await screen.findByText(`QAR\u00A0${total}`)).toBeTruthy();

  redraw(<EventPersonDetails />);
  fireEvent.press(await screen.findByRole('button', {name: "It's me"}));
  return {store, redraw};
}

const goOn = () => fireEvent.press(screen.getByRole('button', {name: 'Continue'}));

/** And on to the press on Pay. */
async function payForTicket(total: string) {
  const {store, redraw} = await holdTicket(total);
  goOn();
  await waitFor(() =>
    expect(selectEventCartState(store.getState()).bookingVerifyData).toBeTruthy(),
  );

  redraw(<EventCheckout />);
  await screen.findByTestId('pay_button');
  // Nobody brings these tickets.
  fireEvent.press(screen.getByText('Show details'));
  expect(screen.queryByText('Delivery Charge')).toBeNull();
  screen.queryAllByRole('switch', {name: /from Wallet/}).forEach(row => fireEvent.press(row));
  fireEvent.press(screen.getByTestId('pay_button'));
  return () => waitFor(() => expect(selectEventBookingState(store.getState()).isPaid).toBe(true));
}

const PERSON = {person_id: 'P-1'};
const PRICED = answers(
  {price: 'QAR 1,200.50'},
  {
    total_amount: '1,200.50',
    delivery_fee: 0,
    summary: [{title: 'Gala'}],
    walletAmount: 2000,
    person_data: [PERSON],
  },
);

it.each([
  ['priced', PRICED, '1,200.50'],
  ['free', answers({is_free: 1}, {}), '0.00'],
  [
    'worded',
    {
      ...PRICED,
      '/book': {message_en: 'Your tickets are booked', data: {order_id: 'E-5'}},
      '/orders': {active_events: {items: [{order_id: 'E-5'}]}},
    },
    '1,200.50',
  ],
  // Held since before a restart.
  ['last', answers({is_free: 1, current_stock: 0, quantity: 1}, {}), '0.00'],
])('books a %s ticket by answers that hold no more than they must', async (_, least, total) => {
  const {sentTo, stop} = answerWith(least);
  const isPaid = await payForTicket(total);
  await isPaid();
  expect(sentTo('/verify')[0]).toMatchObject({
    session_id: 77,
    attendee_details: [{ticket_id: 'T-1', email: 'sara@example.com'}],
  });
  // Whoever comes is booked as the check has named them, if it has.
  const attendee = total === '0.00' ? {ticket_id: 'T-1'} : PERSON;
  expect(sentTo('/book')[0]).toMatchObject({session_id: 'V-9', attendee_details: [attendee]});
  stop();
});

it('books everybody as they were named where the check returns fewer', async () => {
  const {stop} = answerWith(PRICED);
  const {store} = renderOnScreen(<View />, {customer: 102});
  const attendee_details = [{full_name: 'Sara Haddad'}, {full_name: 'Omar Haddad'}];
  await store.dispatch(bookingVerifyAction({session_id: 77, attendee_details})).unwrap();
  expect(selectEventCartState(store.getState()).attendee_details).toEqual(attendee_details);
  stop();
});

it('keeps the tickets after a refusal, though the list does not say that they are held', async () => {
  const {sentTo, stop} = answerWith({...PRICED, '/verify': {message_en: 'Not this name'}});
  const {store} = await holdTicket('1,200.50');
  goOn();
  await waitFor(() => expect(sentTo('/tickets')).toHaveLength(2));
  await act(() => new Promise(setImmediate));
  expect(selectEventBookingState(store.getState()).ticketsReserved).toHaveLength(1);
  expect(screen.getByDisplayValue('Sara Haddad')).toBeTruthy();
  stop();
});

it('takes tickets of no known type for electronic ones, whatever event was opened over them', async () => {
  const header: {ticket_type?: number} = {};
  const {stop} = answerWith({...PRICED, '/details': {header}});
  const {store} = renderOnScreen(<View />, {customer: 102});
  await act(async () => {
    await store.dispatch(getEventDetailsAction(EVENT)).unwrap();
    await store.dispatch(openSession(EVENT));
    header.ticket_type = TicketType.DELIVERED;
    await store.dispatch(getEventDetailsAction({event_slug: 'fair'})).unwrap();
  });
  expect(areHeldPrinted(store.getState())).toBe(false);
  stop();
});

it('finds a ticket that was paid on the page of the bank by the id that its booking has named', async () => {
  const least: Record<string, object> = {
    ...PRICED,
    '/book': {data: {html: {href: 'https://bank.example/1'}, order_id: 'E-5'}},
  };
  const {stop} = answerWith(least);
  const isPaid = await payForTicket('1,200.50');
  const page = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  least['/orders'] = {active_events: {items: [{order_id: 'E-5', title: 'Another language'}]}};
  await act(async () => void page.onShouldStartLoadWithRequest({url: 'kelvadi://?order_id=E-5'}));
  await isPaid();
  stop();
});
