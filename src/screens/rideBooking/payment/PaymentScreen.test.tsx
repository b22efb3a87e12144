import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {AxiosAdapter} from 'axios';
import type {ReactElement} from 'react';
import {View} from 'react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {TRIP_SECONDS} from '@dev-backend/trips/tripClock';
import {advanceClock} from '@dev-backend/world';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {onBankPage, type PageView, pickExpiry, typeCard} from '@test/paying';
import {press} from '@test/press';
import {
  alert,
  BOOK,
  CORNER,
  HARBOUR,
  leadsTo,
  openRidePayment,
  PALMS,
  pay,
  told,
  world,
} from '@test/pricedRide';
import {requestsTo, sentTo} from '@test/requests';

import {readDoubts} from '@/payment/doubts';
import {useFollowedTrip} from '@/screens/rideTracking/useFollowedTrip';
import {GoApiClient} from '@/services/api/GoApiClient';
import {RideStep, selectContact, selectStep} from '@/store/rideBooking/rideBookingSlice';

import {PaymentScreen} from './PaymentScreen';

const HISTORY = 'ride/api/v1/history';
const CONFIRM = 'ride/api/v1/confirm';

const closeAlert = () => act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
const confirmSheet = () => press('Confirm payment');
const payOnPage = async () => (await onBankPage('paid')).follow();
async function payInSheet() {
  await typeCard('4111111111111111');
  await pickExpiry();
  fireEvent.press(screen.getAllByRole('button', {name: /^Pay QAR/}).at(-1)!);
}

afterEach(() => {
  GoApiClient.defaults.adapter = devBackendAdapter;
});

it.each([
  ['VISA CARD *1111', 'credit_card', 'credit_card', undefined],
  ['Add new card', 'credit_card', 'wallet_plus_credit_card', payInSheet],
  ['Debit card', 'debit_card', 'wallet_plus_debit_card', payOnPage],
  ['Google Pay', 'google_pay', 'wallet_plus_google_pay', confirmSheet],
  ['Cash', 'cash', 'wallet_plus_cash', undefined],
])('pays by %s, alone and beside the wallet, once', async (row, alone, shared, finish) => {
  balancesIn(world)[102] = 10;
  const {asked, booked, openAgain, ride} = await openRidePayment();
  const amount = ride().booking!.total_amount;
  for (const [method, wallet] of [
    [alone, 0],
    [shared, 10],
  ] as const) {
    if (wallet > 0) {
      await openAgain();
      await press(/from Wallet/, 'switch');
    }
    await press(row, 'radio');
    const amount_to_pay = Number((amount - wallet).toFixed(2));
    const button = screen.getByTestId('pay_button');
    expect(button).toHaveTextContent(`QAR ${amount_to_pay.toFixed(2)}`, {exact: false});
    act(() => [1, 2].forEach(() => fireEvent.press(button)));
    await finish?.();
    await waitFor(() => expect(asked).toEqual(leadsTo(booked()[0]?.id)));
    asked.length = 0;
    expect(sentTo(BOOK).at(-1)?.payment).toMatchObject({method, amount, amount_to_pay});
  }
  expect([sentTo(BOOK).length, booked().length, balancesIn(world)[102]]).toEqual([2, 2, 0]);
});

it('sends the ride that was priced, for whom it is', async () => {
  const {store, asked, ride, events, redraw} = await openRidePayment();
  act(() => {
    store.dispatch(selectContact({id: '4', display_name: 'Omar', phone_e164: '+97455123456'}));
  });
  const {fare, trip, total_amount} = ride().booking!;
  const {id: vehicle_id} = ride().rideOption!;
  pay();
  await waitFor(() => expect(asked).toHaveLength(1));
  // Until the trip's page has taken its place.
  expect(ride().step).toBe(3);
  redraw(<View />);
  expect(ride().step).toBe(0);
  expect(sentTo(BOOK)[0]).toMatchObject({
    fare_id: fare.id,
    ref_trip_id: trip.id,
    vehicle_id,
    coupon_code: '',
    payment: {save_card: false, token: 'card-1', method: 'credit_card', card_id: 1},
    language_id: 0,
    final_pickup_location: {lat: CORNER.lat, lng: CORNER.long},
    final_dropoff_location: {lat: PALMS.lat, lng: PALMS.long},
    recipient: {
      contactId: '4',
      displayName: 'Omar',
      phoneE164: '+97455123456',
      channelPreference: 'SMS',
    },
  });
  const fields = {fare_id: fare.id, ref_trip_id: trip.id, vehicle_id, amount: total_amount};
  const sent = {screen_name: 'select_payment', ...fields};
  expect(events('go_trip_booking_submit')).toEqual([['go_trip_booking_submit', null, sent]]);
  expect(events('go_trip_booking_success')[0]?.[2]).toEqual(sent);
});

it('pays on the page, and takes a doubled link once', async () => {
  const {asked, booked} = await openRidePayment();
  await press('Debit card', 'radio');
  pay();
  const {follow} = await onBankPage('paid');
  await follow();
  await follow();
  await waitFor(() => expect(asked).toEqual(leadsTo(booked()[0]?.id)));
  expect(booked()).toHaveLength(1);
});

it('finds a paid ride that the list does not name yet, and books no second one for whoever has left', async () => {
  const {asked, booked, ride, redraw, openAgain} = await openRidePayment();
  await press('Debit card', 'radio');
  pay();
  const {post, follow} = await onBankPage('paid');
  await post();
  const held = holdAnswer(`ride/api/v1/trip/${ride().booking?.trip.id}`, GoApiClient);
  const answerTo = GoApiClient.defaults.adapter as AxiosAdapter;
  GoApiClient.defaults.adapter = async config => {
    const answer = await answerTo(config);
    return config.url === HISTORY ? {...answer, data: {activeTrips: []}} : answer;
  };
  await follow();
  await held.isAnswered();
  redraw(<View />);
  await held.release();
  await screen.findByText('Your ride is booked');

  await openAgain();
  pay();
  await told(/earlier payment went through/);
  expect([booked().length, asked]).toEqual([1, leadsTo(booked()[0]?.id)]);
});

it.each([
  ['that', undefined],
  ['an older', 7001],
])('believes no link that names %s trip while nobody has paid', async (_which, older) => {
  const {asked, ride} = await openRidePayment();
  const url = `kelvadi://?trip_id=${older ?? ride().booking!.trip.id}`;
  // A back end may know a ride as soon as it is priced.
  GoApiClient.defaults.adapter = async config =>
    config.url?.startsWith('ride/api/v1/trip/')
      ? {status: 200, statusText: '', headers: {}, config, data: {trip: {status: 'requested'}}}
      : devBackendAdapter(config);
  await press('Debit card', 'radio');
  pay();
  const view = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
  await act(async () => void view.onShouldStartLoadWithRequest({url}));
  await screen.findByText('Checking your payment');
  expect(asked).toEqual([]);
});

it('finds a ride whose answer was lost, and one that was paid on a page closed by hand', async () => {
  const {asked, booked, openAgain} = await openRidePayment();
  faultsIn(world).push({path: BOOK, answer: 'lost'});
  pay();
  await waitFor(() => expect(asked).toEqual(leadsTo(booked()[0]?.id)));

  asked.length = 0;
  await openAgain();
  await press('Debit card', 'radio');
  pay();
  await onBankPage('paid');
  await press(/close/i);
  await told(/not complete yet/);
  await openAgain();
  const sent = sentTo(BOOK).length;
  pay();
  await told(/earlier payment went through/);
  expect([booked().length, sentTo(BOOK).length]).toEqual([2, sent]);
  expect(asked).toEqual(leadsTo(booked()[0]?.id));
});

/** The answer comes once the customer has left the payment. */
async function bookWhileAway(redraw: (page: ReactElement) => void) {
  const held = holdAnswer(BOOK, GoApiClient);
  pay();
  await held.isAnswered();
  redraw(<View />);
  await held.release();
  await screen.findByText('Your ride is booked');
}

it('tells a customer who has gone on, and books that ride no second time', async () => {
  const {asked, booked, ride, redraw, openAgain} = await openRidePayment();
  await bookWhileAway(redraw);
  expect([asked, ride().step]).toEqual([[], 0]);

  await openAgain();
  pay();
  await told(/earlier payment went through/);
  expect([booked().length, asked]).toEqual([1, leadsTo(booked()[0]?.id)]);
});

function Trip({id}: {id?: string}) {
  useFollowedTrip(id);
  return null;
}

it('asks no more for the payment of a ride that the customer has found among their trips', async () => {
  const {booked, ride, redraw} = await openRidePayment();
  faultsIn(world).push({path: BOOK, answer: 'lost'}, {path: HISTORY, answer: 'none', times: 99});
  pay();
  await screen.findByText('Checking your payment');
  redraw(<Trip id={booked()[0]?.id} />);
  await waitFor(() => expect(ride().step).toBe(0));
  faultsIn(world).length = 0;
});

it('leaves the next ride as it is when the customer looks at the last one', async () => {
  const {booked, ride, redraw, store} = await openRidePayment();
  await bookWhileAway(redraw);
  act(() => void store.dispatch(selectStep(RideStep.map)));
  redraw(<Trip id={booked()[0]?.id} />);
  await waitFor(async () => expect((await readDoubts())[0]?.isUntold).toBeFalsy());
  await act(async () => {});
  expect(ride().step).toBe(RideStep.map);
});

it('books the next ride for a customer who has found this one before its answer came', async () => {
  const {booked, ride, redraw, openAgain} = await openRidePayment();
  const held = holdAnswer(BOOK, GoApiClient);
  pay();
  await held.isAnswered();
  redraw(<Trip id={booked()[0]?.id} />);
  await waitFor(() => expect(ride().step).toBe(0));
  await held.release();
  await screen.findByText('Your ride is booked');
  await openAgain();
  pay();
  await waitFor(() => expect(booked()).toHaveLength(2));
});

it.each(['lost', 'late'])('leads to no old ride once it has ended, its answer %s', async answer => {
  const {asked, booked, openAgain, redraw} = await openRidePayment();
  const held = answer === 'late' && holdAnswer(BOOK, GoApiClient);
  if (!held) {
    faultsIn(world).push({path: BOOK, answer: 'lost'}, {path: HISTORY, answer: 'none', times: 99});
  }
  pay();
  await (held ? held.isAnswered() : screen.findByText('Checking your payment'));
  redraw(<View />);
  await (held && held.release());
  advanceClock(world, TRIP_SECONDS.completed + 1);
  faultsIn(world).length = 0;
  await openAgain();
  await waitFor(() => expect(requestsTo(HISTORY).length).toBeGreaterThan(1));
  pay();
  await waitFor(() => expect(booked()).toHaveLength(2));
  await waitFor(() => expect(asked).toEqual(leadsTo(booked()[0]?.id)));
});

it('returns to both places when the price has ended', async () => {
  const {ride} = await openRidePayment();
  advanceClock(world, 11 * 60);
  pay();
  await told(/price has ended/);
  expect(ride().step).toBe(3);
  act(() => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(ride()).toMatchObject({step: 0, confirmPickUp: null, estimatedQuotes: []});
  expect([ride().pickUpAddress, ride().dropAddress]).toEqual([HARBOUR, PALMS]);
});

it('shows what the card has to pay once the wallet holds less, and books only that', async () => {
  balancesIn(world)[102] = 10;
  const {asked, ride, booked} = await openRidePayment();
  const total = ride().booking!.total_amount;
  const payRest = (wallet: number) => press(`Pay QAR ${(total - wallet).toFixed(2)}`);
  await press(/from Wallet/, 'switch');
  await press(/1111/, 'radio');
  balancesIn(world)[102] = 4;
  await payRest(10);
  await told(/amount has changed/);
  await closeAlert();
  await payRest(4);
  await waitFor(() => expect(asked).toEqual(leadsTo(booked()[0]?.id)));
  expect(balancesIn(world)[102]).toBe(0);
});

it('keeps a refused ride that cannot be priced again, and tells the refusal once', async () => {
  const {ride} = await openRidePayment();
  const {step, booking} = ride();
  faultsIn(world).push(
    {path: BOOK, status: 400, message: 'No drivers'},
    {path: CONFIRM, status: 400, message: 'Not today'},
  );
  pay();
  await told(/No drivers/);
  await closeAlert();
  await waitFor(() => expect(sentTo(CONFIRM)).toHaveLength(2));
  await waitFor(() => expect(screen.getByTestId('pay_button')).toBeEnabled());
  expect(ride()).toMatchObject({step, booking});
  expect(alert).toHaveBeenCalledTimes(1);
});

it('changes code, total and message together, and keeps the means', async () => {
  const {ride, booked, redraw} = await openRidePayment();
  const whole = ride().booking!.total_amount;
  const shows = (total: number) =>
    waitFor(() =>
      expect(screen.getByTestId('ride_total')).toHaveTextContent(`QAR ${total.toFixed(2)}`),
    );
  await press('Cash', 'radio');
  await press(/^Add Voucher/);
  await press('Apply RIDE5');
  await screen.findByText('QAR 5 off this ride');
  await shows(whole - 5);

  faultsIn(world).push({path: CONFIRM, status: 500});
  await press(/^RIDE5/);
  fireEvent.changeText(await screen.findByLabelText(/code/i), 'NOPE');
  await press('Apply');
  await told(/Planted/);
  await shows(whole - 5);
  expect(screen.getByRole('radio', {name: 'Cash', checked: true})).toBeTruthy();

  // Whoever leaves for Home and returns finds the same ride.
  redraw(<View />);
  redraw(<PaymentScreen />);
  await press('Cash', 'radio');
  pay();
  await waitFor(() => expect(booked()).toMatchObject([{fare: Number((whole - 5).toFixed(2))}]));
  expect(sentTo(BOOK)[0]?.coupon_code).toBe('RIDE5');
});
