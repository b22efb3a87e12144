import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import {type Fault, faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {deferred} from '@test/deferred';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {readDoubts} from '@/payment/doubts';
import {deliveryDetails} from '@/records/deliveryDetails';
import {openSession} from '@/screens/events/details/openSession';
import {SessionLeft} from '@/screens/events/pieces/SessionLeft';
import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {beginPlaceChoice, changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {bookingVerifyAction} from '@/store/events/bookingVerifyAction';
import {selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {getEventDetailsAction, searchEventsAction} from '@/store/events/eventRequests';
import {reserveTicket} from '@/store/events/reserveTicket';

import EventCheckout from './EventCheckout';

type Store = ReturnType<typeof renderOnScreen>['store'];

/** Takes one ticket of an event's first session to the door of its checkout. */
async function holdTicket(store: Store, event = 4002) {
  const {events} = await store.dispatch(searchEventsAction('')).unwrap();
  const {event_slug} = events.find(({id}) => id === event)!;
  const {slots} = await store.dispatch(getEventDetailsAction({event_slug})).unwrap();
  await store.dispatch(openSession({event_slug, slot_id: slots.items[0]!.id}));
  const held = () => selectEventBookingState(store.getState());
  await store.dispatch(reserveTicket(held().tickets[0]!.items[0]!, 1));
  const {session_id} = held().eventSession!;
  const attendee_details = [{full_name: 'Sara Haddad'}];
  await store.dispatch(bookingVerifyAction({session_id, attendee_details})).unwrap();
  return session_id;
}

/** Opens the checkout of a ticket that is printed and goes to a saved address. */
async function openCheckout() {
  const {store, redraw} = renderOnScreen(<View />, {customer: 102});
  store.dispatch(setDeliveryDeatilsAction(deliveryDetails.read({address_id: 1021}) ?? null));
  const session_id = await act(() => holdTicket(store));
  redraw(<EventCheckout />);
  return {store, redraw, session_id};
}

it('asks for an address with a door, and shows a new total before it is paid, and then pays once', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const {store, redraw} = renderOnScreen(<View />, {customer: 102});
  const bringTo = (address_id: number | null) =>
    store.dispatch(setDeliveryDeatilsAction(deliveryDetails.read({address_id}) ?? null));
  await act(async () => {
    bringTo(1021);
    await holdTicket(store);
    // Another event was opened over the purchase.
    await store.dispatch(getEventDetailsAction({event_slug: 'night-of-the-oud-4001'})).unwrap();
  });
  redraw(<EventCheckout />);
  fireEvent.press(await screen.findByRole('radio', {name: /1111/}));

  act(() => void bringTo(null));
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(store.getState().modal.isMyAddressModalOpen).toBe(true));

  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    const isCheck = config.url?.endsWith('events/verify');
    const dearer = () => ({...(JSON.parse(answer.data as string) as object), total_amount: 999});
    return isCheck ? {...answer, data: JSON.stringify(dearer())} : answer;
  };
  act(() => void bringTo(1021));
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(alert.mock.calls[0]?.[1]).toContain('999');
  expect(sentTo('events/book')).toEqual([]);

  const {event} = selectEventBookingState(store.getState());
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(selectEventBookingState(store.getState()).event).toBeNull());
  expect(sentTo('events/book')).toHaveLength(1);
  // What a page below the checkout says: the tickets have not been released.
  redraw(<SessionLeft title="Attendees" opened={event} />);
  expect(await screen.findByText('Choose an event and a session first')).toBeTruthy();
  ApiClient.defaults.adapter = devBackendAdapter;
});

it('goes on without a voucher that has ended, at a price that was shown', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await openCheckout();
  const button = await screen.findByTestId('pay_button');
  fireEvent.press(screen.getByRole('radio', {name: /1111/}));
  const whole = within(button).getByText(/QAR/).props.children as string;
  fireEvent.press(screen.getByRole('button', {name: /^Add Voucher/}));
  fireEvent.press(await screen.findByRole('button', {name: 'Apply ENCORE'}));
  await waitFor(() => expect(button).not.toHaveTextContent(whole));

  faultsIn(getWorld('default')).push({path: 'events/verify', status: 400, message: 'It has ended'});
  alert.mockClear();
  fireEvent.press(button);
  await waitFor(() => expect(button).toHaveTextContent(whole));
  expect(alert.mock.calls.map(([, message]) => message)).toEqual(['It has ended']);
  expect(sentTo('events/book')).toEqual([]);
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
  await waitFor(() => expect(sentTo('events/book')).toHaveLength(1));
  expect(sentTo('events/book')[0]?.voucher_code ?? '').toBe('');
});

it('keeps the tickets that are held meanwhile when a booking is answered after its page has closed', async () => {
  const {store, redraw} = await openCheckout();
  fireEvent.press(await screen.findByRole('radio', {name: /1111/}));

  const answer = deferred();
  ApiClient.defaults.adapter = async config => {
    const response = await devBackendAdapter(config);
    if (config.url?.endsWith('events/book')) {
      await answer.promise;
    }
    return response;
  };
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(sentTo('events/book')).toHaveLength(1));
  redraw(<View />);
  const session_id = await act(() => holdTicket(store, 4001));

  await act(async () => answer.resolve());
  await waitFor(async () => expect((await readDoubts())[0]?.isUntold).toBe(true));
  expect(selectEventBookingState(store.getState()).eventSession?.session_id).toBe(session_id);
  ApiClient.defaults.adapter = devBackendAdapter;
});

it('finds code and means again after a step back, and tells once that the code has ended', async () => {
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockClear()
    .mockImplementation(() => {});
  const {store, redraw, session_id} = await openCheckout();
  /** Correcting a name has the tickets priced without the code. */
  const openAgain = async (...faults: Fault[]) => {
    redraw(<View />);
    const attendee_details = [{full_name: 'Sara Haddad'}];
    await act(() => store.dispatch(bookingVerifyAction({session_id, attendee_details})));
    faultsIn(getWorld('default')).push(...faults);
    redraw(<EventCheckout />);
  };
  fireEvent.press(await screen.findByRole('radio', {name: 'Debit card'}));
  fireEvent.press(screen.getByText('Add Voucher'));
  fireEvent.press(await screen.findByLabelText('Apply STAGE10'));
  await screen.findByText('Voucher applied');

  await openAgain();
  expect(screen.getByTestId('pay_button')).toBeDisabled();
  await screen.findByText('Voucher applied');
  expect(screen.getByRole('radio', {name: 'Debit card'})).toBeChecked();

  const told = () => alert.mock.calls.map(([, message]) => message);
  await openAgain({path: 'events/verify', status: 400, message: 'This code has ended.'});
  await waitFor(() => expect(told()).toEqual(['This code has ended.']));
  await openAgain();
  expect(screen.getByTestId('pay_button')).toBeEnabled();
  expect(screen.getByText('Add Voucher')).toBeVisible();
  expect(told()).toHaveLength(1);
});

it('sends printed tickets to the address on show when the phone finds itself after the press', async () => {
  const {store} = await openCheckout();
  fireEvent.press(await screen.findByRole('radio', {name: /1111/}));
  const whenFound = beginPlaceChoice();
  const price = holdAnswer('bookings/events/verify');
  fireEvent.press(screen.getByTestId('pay_button'));
  await price.isAnswered();
  const here = {latitude: null, longitude: null, address_id: 1022};
  await act(() => store.dispatch(changeDeliveryAddress(here, null, whenFound)));
  await price.release();
  await waitFor(() => expect(sentTo('events/book')).toMatchObject([{address_id: 1021}]));
});

it('says that a friend is incomplete, and books with the voucher that its price was asked for with', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await openCheckout();
  fireEvent.press(await screen.findByRole('radio', {name: /1111/}));
  fireEvent.press(screen.getByText('Add Voucher'));
  const price = holdAnswer('bookings/events/verify');
  fireEvent.press(await screen.findByLabelText('Apply STAGE10'));
  await price.isAnswered();
  expect(screen.getByTestId('pay_button')).toBeDisabled();
  await price.release();
  await screen.findByText('Voucher applied');

  fireEvent.press(screen.getByText(/^Invite 2 friends/));
  fireEvent.changeText(screen.getByLabelText('Friend 1 Email'), 'omar@example.com');
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() =>
    expect(alert.mock.calls.flat()).toContain('Please fill all details correctly'),
  );
  fireEvent.changeText(screen.getByLabelText('Friend 1 Email'), '');
  fireEvent.press(screen.getByTestId('pay_button'));
  await waitFor(() => expect(sentTo('events/book')).toMatchObject([{voucher_code: 'STAGE10'}]));
});

async function applyVoucher() {
  fireEvent.press(await screen.findByText('Add Voucher'));
  fireEvent.press(await screen.findByLabelText('Apply STAGE10'));
}
const pressPay = async () => fireEvent.press(await screen.findByTestId('pay_button'));

it.each([
  ['a voucher', applyVoucher],
  ['the price to pay', pressPay],
])('tells on its own page alone that it could not check %s', async (_, press) => {
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockClear()
    .mockImplementation(() => {});
  const {redraw} = await openCheckout();
  const checkInVain = async () => {
    faultsIn(getWorld('default')).push({path: 'events/verify', status: 500});
    const price = holdAnswer('bookings/events/verify');
    await press();
    await price.isAnswered();
    return price;
  };
  await (await checkInVain()).release();
  expect(alert).toHaveBeenCalledTimes(1);

  const price = await checkInVain();
  redraw(<View />);
  await price.release();
  expect(alert).toHaveBeenCalledTimes(1);
});
