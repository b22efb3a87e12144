import {NavigationRouteContext} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {View} from 'react-native';

import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';

import {ticketReserve} from '@/records/routes/events';
import EventPersonDetails from '@/screens/events/attendees/EventPersonDetails';
import {openSession} from '@/screens/events/details/openSession';
import {ask} from '@/services/api/ask';
import {updateUserData} from '@/store/auth/authSlice';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {selectEventCartState} from '@/store/events/eventCartSlice';
import {getEventDetailsAction, searchEventsAction} from '@/store/events/eventRequests';

import EventCart from './EventCart';

it('goes on once every ticket has its answer, and every attendee as corrected has been checked', async () => {
  const {store, asked, redraw} = renderOnScreen(<View />, {customer: 102});
  const sara = {customer_name: 'Sara Haddad', email: 'sara@example.com'};
  const phone = {country_mobile_code: '+974', mobile_number: '55000102'};
  act(() => void store.dispatch(updateUserData({...sara, ...phone})));
  const {events} = await store.dispatch(searchEventsAction('')).unwrap();
  const {event_slug} = events.find(({id}) => id === 4001)!;
  const {slots} = await store.dispatch(getEventDetailsAction({event_slug})).unwrap();
  const slot_id = slots.items[0]!.id;
  await act(() => store.dispatch(openSession({event_slug, slot_id})));
  const show = (name: string, page: ReactElement) =>
    redraw(
      <NavigationRouteContext value={{key: name, name, params: {slot_id}}}>
        {page}
      </NavigationRouteContext>,
    );
  const opened = () =>
    asked.map(({payload}) => (payload as {params: {screen: string}}).params.screen);
  const goOn = () => fireEvent.press(screen.getByRole('button', {name: 'Continue'}));

  show('EventCart', <EventCart />);
  const more = (row: number) => fireEvent.press(screen.getAllByLabelText(/^One more/)[row]!);
  more(0);
  await waitFor(() => expect(screen.getByRole('button', {name: 'Continue'})).toBeEnabled());
  const ticket = holdAnswer('bookings/events/reserve');
  more(1);
  await ticket.isAnswered();
  goOn();
  expect(opened()).toEqual([]);
  await ticket.release();
  await waitFor(() => expect(opened()).toEqual(['EventPersonDetails']));

  show('EventPersonDetails', <EventPersonDetails />);
  const own = await screen.findAllByRole('button', {name: "It's me"});
  expect(own).toHaveLength(2);
  own.forEach(button => fireEvent.press(button));
  const check = holdAnswer('bookings/events/verify');
  goOn();
  await check.isAnswered();
  fireEvent.changeText(screen.getAllByLabelText('Full name')[1]!, 'Omar Haddad');
  await check.release();
  expect(opened()).toEqual(['EventPersonDetails']);
  goOn();
  await waitFor(() => expect(opened()).toEqual(['EventPersonDetails', 'EventCheckout']));
  expect(selectEventCartState(store.getState()).attendee_details).toMatchObject([
    {full_name: 'Sara Haddad'},
    {full_name: 'Omar Haddad'},
  ]);

  // Another phone of hers takes one more. Whoever was named stays with their ticket.
  const {tickets, eventSession} = selectEventBookingState(store.getState());
  const {session_id} = eventSession!;
  const ticket_id = tickets[0]!.items[0]!.id;
  const press = {slot_id, ticket_id, session_id, person_data: {}};
  await ask(ticketReserve, {...press, quantity: 1, qty: 2});
  goOn();
  await waitFor(() => expect(screen.getAllByRole('button', {name: "It's me"})).toHaveLength(3));
  const names = screen
    .getAllByLabelText('Full name')
    .map(({props}) => (props as {value?: string}).value);
  expect(names).toEqual(['Sara Haddad', '', 'Omar Haddad']);
});
