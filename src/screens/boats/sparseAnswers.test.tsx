import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {answerWith} from '@test/answerWith';
import type {PageView} from '@test/paying';
import {renderOnScreen} from '@test/renderOnScreen';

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
  '/availability': {data: [{value: '9:30 AM'}]},
  '/pricing': {data: {}},
  '/verify': {data: {show_total_price: 'QAR 1,250.50', walletAmount: '2,000.00', order_id: 'B-7'}},
  '/book': {payment_successful: true, order_id: 'B-7'},
  '/bookings': {data: [] as object[]},
};

/** From the boat's page to the press on Pay. */
async function payForBoat() {
  const {store, asked, redraw} = renderOnScreen(<BoatsDetailScreen />, {customer: 102});
  await act(async () => {
    const {boats} = await store.dispatch(getBoatsList()).unwrap();
    store.dispatch(setSelectedBoat(boats[0]!));
  });

  fireEvent.press(await screen.findByText('Book now'));
  fireEvent.press(await screen.findByText('Choose a time'));
  fireEvent.press(await screen.findByRole('radio', {name: '9:30 AM'}));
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
