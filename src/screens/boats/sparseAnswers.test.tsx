import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {answerWith} from '@test/answerWith';
import type {PageView} from '@test/paying';
import {renderOnScreen} from '@test/renderOnScreen';

import {addDays, today} from '@/i18n/days';
import {dropDoubt, keepDoubt, newDoubt, payerOf} from '@/payment/doubts';
import {getBoatsList} from '@/store/boats/boatRequests';
import {selectBoatsState, setSelectedBoat} from '@/store/boats/boatsSlice';

import BoatsAddonsScreen from './addons/BoatsAddonsScreen';
import BoatsCheckoutScreen from './checkout/BoatsCheckoutScreen';
import BoatsDetailScreen from './details/BoatsDetailScreen';

/** The least that each answer may hold. */
const ANSWERS = {
  'bookings/boats': {
    data: {boats: [{slug: 'heron', price_categories: [{id: 'half', duration: 4}]}]},
  },
  '/availability': {data: [{value: '9:30 AM'}, {value: '1:00 PM'}, {value: '5:00 PM'}]},
  '/pricing': {data: {}},
  '/verify': {data: {show_total_price: 'QAR 1,250.50', walletAmount: '2,000.00', order_id: 'B-7'}},
  '/book': {payment_successful: true, order_id: 'B-7'},
  '/bookings': {data: [] as object[]},
};

/** From the boat's page to the press on Pay. */
async function payForBoat(start = '9:30 AM') {
  const {store, asked, redraw} = renderOnScreen(<BoatsDetailScreen />, {customer: 102});
  await act(async () => {
    const {boats} = await store.dispatch(getBoatsList()).unwrap();
    store.dispatch(setSelectedBoat(boats[0]!));
  });

  fireEvent.press(await screen.findByText('Book now'));
  fireEvent.press(await screen.findByText('Choose a time'));
  fireEvent.press(await screen.findByRole('radio', {name: start}));
  fireEvent.press(screen.getByRole('radio', {name: '4 hours'}));
  fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(selectBoatsState(store.getState()).selectedPackage).not.toBeNull());

  redraw(<BoatsAddonsScreen />);
  fireEvent.press(await screen.findByText('Checkout'));
  await waitFor(() => expect(selectBoatsState(store.getState()).verifyData).not.toBeNull());

  redraw(<BoatsCheckoutScreen />);
  expect(await screen.findAllByText('QAR 1,250.50')).toHaveLength(1);
  fireEvent.press(screen.getByRole('switch', {name: /from Wallet/}));
  fireEvent.press(screen.getByTestId('pay_button'));
  return () => JSON.stringify(asked.at(-1));
}

it('books a boat by answers that hold no more than they must', async () => {
  const {sentTo, stop} = answerWith(ANSWERS);
  const opened = await payForBoat();
  await waitFor(() => expect(opened()).toContain('"booking_id":"B-7"'));
  expect(sentTo('/book')).toMatchObject([{price_category_id: 'half', order_id: 'B-7'}]);
  stop();
});

it('marks what is on board also where the app has no such icon', async () => {
  const {store} = renderOnScreen(<BoatsDetailScreen />);
  const amenities = [{icon: 'sailboat-line', name: 'Sails'}];
  act(() => void store.dispatch(setSelectedBoat({slug: 'heron', title: 'Heron', amenities})));
  expect(await screen.findByText('Sails')).toBeOnTheScreen();
  expect(screen.queryByText('Invalid Icon Name')).toBeNull();
});

it('finds a boat that was paid on the page of the bank by the id that its booking has named', async () => {
  const answers = {...ANSWERS, '/book': {html: {href: 'https://bank.example/1'}, order_id: 'B-7'}};
  const {stop} = answerWith(answers);
  const opened = await payForBoat();
  const page = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  answers['/bookings'] = {data: [{id: 'B-7', check_in_date: 'soon'}]};
  await act(
    async () => void page.onShouldStartLoadWithRequest({url: 'kelvadi://?transaction_id=9'}),
  );
  await waitFor(() => expect(opened()).toContain('BoatsBookingsScreen'));
  stop();
});

it('does not take money again for another start when the boat turns out paid after the customer has left', async () => {
  const answers: Record<string, object> = {
    ...ANSWERS,
    '/book': {html: {href: 'https://bank.example/1'}, order_id: 'B-7'},
  };
  const {sentTo, stop} = answerWith(answers);
  await payForBoat();
  await waitFor(() => screen.UNSAFE_getByType('WebView' as never));
  await act(async () => screen.unmount());

  // Given up, it holds up no other start for long.
  const {now} = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 11_000);
  answers['/book'] = {payment_successful: true, order_id: 'B-8'};
  const booked = await payForBoat('1:00 PM');
  await waitFor(() => expect(booked()).toContain('"booking_id":"B-8"'));

  // The bank says yes after all. Nobody can choose its start any more.
  answers['/bookings'] = {data: [{id: 'B-7', check_in_date: 'soon'}]};
  const opened = await payForBoat('5:00 PM');
  await waitFor(() => expect(opened()).toContain('BoatsBookingsScreen'));
  expect(sentTo('/book')).toHaveLength(2);

  // Whoever has been told wants one more.
  answers['/book'] = {payment_successful: true, order_id: 'B-9'};
  const more = await payForBoat('5:00 PM');
  await waitFor(() => expect(more()).toContain('"booking_id":"B-9"'));
  clock.mockRestore();
  stop();
});

it.each([
  ['of another day', 0, 'heron', 2],
  ['on another boat', 0, 'ibis', 1],
  ['on another boat and day', 1, 'ibis', 2],
  ['that is over', 1, 'heron', -1],
])('after a trip %s was paid unseen, books %i', async (_, bookings, slug, days) => {
  const {sentTo, stop} = answerWith(ANSWERS);
  const payer = payerOf(renderOnScreen(<View />, {customer: 102}).store.getState());
  const subjects = [`boat ${slug}, ${addDays(today(), days)} 1:00 PM`];
  const unseen = {...newDoubt({payer, subjects, clue: {}}), paidAt: Date.now(), isUntold: true};
  await keepDoubt(unseen);
  const opened = await payForBoat();
  await waitFor(() => expect(opened()).toContain('BoatsBookingsScreen'));
  expect(sentTo('/book')).toHaveLength(bookings);
  await dropDoubt(unseen);
  stop();
});

it('offers the packages of another boat that the list leaves out', async () => {
  const crane = {slug: 'crane', title: 'Crane', price_categories: ['Half a day']};
  const {stop} = answerWith({
    ...ANSWERS,
    'bookings/boats': {data: {boats: [{slug: 'heron', other_boats: [{slug: 'ibis'}, crane]}]}},
  });
  const {store} = renderOnScreen(<BoatsDetailScreen />, {customer: 102});
  await act(async () => {
    const {boats} = await store.dispatch(getBoatsList()).unwrap();
    store.dispatch(setSelectedBoat(boats[0]!));
  });
  fireEvent.press(await screen.findByText('Crane'));
  fireEvent.press(await screen.findByText('Book now'));
  await screen.findByRole('radio', {name: 'Half a day'});
  stop();
});
