import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert, View} from 'react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {textTable} from '@dev-backend/texts/textTable';
import {tripsIn} from '@dev-backend/trips/trips';
import {changeWorld, getWorld} from '@dev-backend/world';
import {allowBaskets} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {onBankPage} from '@test/paying';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {RideSummary} from '@/screens/rideTracking/summary/RideSummary';
import {GoApiClient} from '@/services/api/GoApiClient';
import {rateTripAction, rideTrackingAction} from '@/store/rideTracking/rideTrackingRequests';
import {followTrip, selectFeedbackForm, selectTrip} from '@/store/rideTracking/rideTrackingSlice';

const TIP = 'ride/api/v1/tip-to-trip';
const TRIP = '7001';
const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const tipOf = (id = TRIP) => tripsIn(world)[id]?.tip;
const isTipped = () => waitFor(() => expect(screen.queryByText('Add tip')).toBeNull());

afterEach(() => {
  GoApiClient.defaults.adapter = devBackendAdapter;
});

/** The summary of a ride that was completed days ago, with the tip's sheet over it. */
async function openTip() {
  const {store, redraw} = renderOnScreen(<View />, {customer: 102});
  await act(() =>
    allowBaskets(store, {
      language_keys: textTable.keys,
      payment_url_part: 'http://localhost:4010/w/default/pay',
    }),
  );
  store.dispatch(followTrip(TRIP));
  await act(() => store.dispatch(rideTrackingAction({tripId: TRIP})));
  redraw(<RideSummary />);
  await press('Add tip');
  return store;
}

it('pays the typed amount once, however often it is pressed, and takes the offer away', async () => {
  const store = await openTip();
  expect(screen.getByRole('button', {name: 'Please select tip amount'})).toBeDisabled();
  await press('QAR 10');
  await press('QAR 10');
  expect(selectFeedbackForm(store.getState()).tip).toBeNull();

  await press('Custom');
  const field = screen.getByLabelText('Add your tip amount');
  for (const [typed, isAmount] of [
    ['-5', false],
    ['2.', true],
    ['٢٫٥', true],
  ] as const) {
    fireEvent.changeText(field, typed);
    expect(field).toHaveDisplayValue(typed);
    expect(screen.queryByRole('button', {name: /^Pay QAR/}) !== null).toBe(isAmount);
  }
  const button = screen.getByRole('button', {name: 'Pay QAR 2.5'});
  act(() => [1, 2].forEach(() => fireEvent.press(button)));

  await screen.findByText(/Payment received/);
  await isTipped();
  expect(sentTo(TIP)).toHaveLength(1);
  expect(sentTo(TIP)[0]).toMatchObject({
    trip_id: TRIP,
    tip_amount: 2.5,
    amount_to_pay: 2.5,
    payment_method: 'credit_card',
    payment_token: '',
    card_id: 1,
  });
  expect([tipOf(), selectFeedbackForm(store.getState()).tip]).toEqual([2.5, null]);
});

it('is offered no more once it is paid, whatever the trip says; but for another trip', async () => {
  const store = await openTip();
  await press('QAR 5');
  faultsIn(world).push({path: `trip/${TRIP}`, status: 500, times: 'always'});
  await press('Pay QAR 5');
  await screen.findByText(/Payment received/);
  await isTipped();
  faultsIn(world).length = 0;

  store.dispatch(followTrip('7002'));
  await act(() => store.dispatch(rideTrackingAction({tripId: '7002'})));
  expect(screen.getByText('Add tip')).toBeOnTheScreen();
});

it('takes the whole tip from the wallet, or nothing', async () => {
  balancesIn(world)[102] = 12;
  await openTip();
  await press('QAR 15');
  expect(screen.queryByRole('switch', {name: /from Wallet/})).toBeNull();
  await press('QAR 10');
  await press(/from Wallet/, 'switch');
  await press('Pay QAR 10');
  await isTipped();
  expect(sentTo(TIP)[0]).toMatchObject({payment_method: 'wallet', amount_to_pay: 0, card_id: null});
  expect([tipOf(), balancesIn(world)[102]]).toEqual([10, 2]);
});

it('finds a tip whose answer was lost, and that was chosen before a rating was answered', async () => {
  const store = await openTip();
  faultsIn(world).push({path: TIP, answer: 'lost'});
  await press('QAR 5');
  const rating = {trip_id: TRIP, customer_rating: 4, rating_tag_id: '', tip_amount: null};
  act(() => void store.dispatch(rateTripAction.fulfilled({}, '1', rating)));
  await press('Pay QAR 5');
  await screen.findByText('Payment Successful');
  await isTipped();
  expect(tipOf()).toBe(5);
});

it('tells a refusal of words alone, and finds the tip if it went through after all', async () => {
  await openTip();
  await press('QAR 5');
  const data = {data: {message: 'This driver takes no tips'}};
  GoApiClient.defaults.adapter = async config =>
    config.url === TIP
      ? {status: 200, statusText: '', headers: {}, config, data}
      : devBackendAdapter(config);
  await press('Pay QAR 5');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/takes no tips/));
  changeWorld(world, {trips: {[TRIP]: {tip: 5}}});
  await press('Pay QAR 5');
  await screen.findByText(/earlier payment went through/);
  await isTipped();
});

it('shows a refusal, keeps the amount, and lets it be paid on the bank page', async () => {
  const store = await openTip();
  await press('QAR 5');
  await press(/MASTER CARD/, 'radio');
  await press('Pay QAR 5');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/declined/));
  expect(selectFeedbackForm(store.getState()).tip).toBe(5);
  await press('Debit card', 'radio');
  await press('Pay QAR 5');
  await (await onBankPage('paid')).follow();
  await isTipped();
  expect(tipOf()).toBe(5);
});

it.each([
  ['says nothing of tips', {}],
  ['still asks for one', {tipToDriver: {isEnabled: true}}],
])("believes the operator's own page where the trip %s", async (_, told) => {
  await openTip();
  await press('QAR 5');
  await press('Debit card', 'radio');
  await press('Pay QAR 5');
  const {post, follow} = await onBankPage('paid');
  GoApiClient.defaults.adapter = async config =>
    config.url === `ride/api/v1/trip/${TRIP}`
      ? {...(await devBackendAdapter(config)), data: {trip: {status: 'completed'}, ...told}}
      : devBackendAdapter(config);
  await post();
  await follow();
  await screen.findByText('Payment Successful');
});

it('takes a tip also for a trip that does not tell the means of paying', async () => {
  const store = await openTip();
  const {tipToDriver, ...document} = selectTrip(store.getState())!;
  const bare = {...document, tipToDriver: {...tipToDriver!, payment: undefined}};
  act(() => {
    store.dispatch(rideTrackingAction.pending('bare', {tripId: TRIP}));
    store.dispatch(rideTrackingAction.fulfilled(bare, 'bare', {tripId: TRIP}));
  });
  await press('Close');
  await press('Add tip');
  await press('QAR 5');
  await press('Debit card', 'radio');
  await press('Pay QAR 5');
  await (await onBankPage('paid')).follow();
  await isTipped();
  expect(tipOf()).toBe(5);
});
