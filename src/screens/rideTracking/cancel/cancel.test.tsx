import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {View} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {AREAS} from '@dev-backend/town/areas';
import {TRIP_SECONDS} from '@dev-backend/trips/tripClock';
import {bookTrip} from '@dev-backend/trips/trips';
import {advanceClock, getWorld, runClock} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {GoApiClient} from '@/services/api/GoApiClient';
import {useAppSelector} from '@/store/hooks';
import {rideTrackingAction, validateCancelAction} from '@/store/rideTracking/rideTrackingRequests';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

import {PaymentInfo} from '../cards/PaymentInfo';
import {CancelRide} from './CancelRide';

const world = getWorld('default');

const Payment = () => <PaymentInfo {...useAppSelector(selectTrip)?.payment} />;

/** A ride of which a driver is on the way. */
async function open() {
  runClock(world, false);
  const [pickUp, dropOff] = AREAS as [(typeof AREAS)[0], (typeof AREAS)[0]];
  const {id: tripId} = bookTrip(world, {customer_id: 102, pickUp, dropOff});
  advanceClock(world, TRIP_SECONDS.accepted + 1);
  const {store, redraw} = renderOnScreen(<Payment />, {customer: 102});
  await act(() => store.dispatch(rideTrackingAction({tripId})));
  await press('Cancel ride');
  return {store, tripId, redraw};
}

it('cancels once, and says so although the trip could not be fetched again', async () => {
  const {tripId} = await open();
  await press('My plans have changed');
  await screen.findByText(/^QAR\s5$/);
  const again = await screen.findByRole('button', {name: 'Cancel anyways'});
  faultsIn(world).push({path: `trip/${tripId}`, status: 500, delay_ms: 50});
  fireEvent.press(again);
  expect(again).toBeDisabled();

  await screen.findByText('Your ride is cancelled');
  await waitFor(() => expect(screen.queryByText('Cancel anyways')).toBeNull());
  expect(sentTo('cancel-trip')).toMatchObject([{trip_id: tripId, cancellation_reason_id: 2}]);
});

it('stays where it is when the check or the cancellation fails', async () => {
  const {store, tripId} = await open();
  faultsIn(world).push({
    path: `validate-trip-cancellation/${tripId}`,
    status: 500,
    message: 'Down',
  });
  await press('My plans have changed');
  await screen.findByText('Down');

  await press('My plans have changed');
  faultsIn(world).push({path: 'cancel-trip', status: 500, message: 'Still down'});
  await press('Cancel anyways');
  await screen.findByText('Still down');
  expect(screen.getByRole('button', {name: 'Cancel anyways'})).toBeEnabled();
  expect(selectTrip(store.getState())?.trip.status).toBe('accepted');
});

it('cancels a ride that names no reasons', async () => {
  const {store, tripId} = await open();
  const trip = {...selectTrip(store.getState())!, cancellationReasons: []};
  act(() => void store.dispatch(rideTrackingAction.pending('1', {tripId})));
  act(() => void store.dispatch(rideTrackingAction.fulfilled(trip, '1', {tripId})));
  await press('Another reason');
  await screen.findByRole('button', {name: 'Cancel anyways'});
});

it('knows a cancellation whose answer was lost', async () => {
  const {store} = await open();
  await press('My plans have changed');
  faultsIn(world).push({path: 'cancel-trip', answer: 'lost'});
  await press('Cancel anyways');
  await waitFor(() => expect(screen.queryByText('Cancel anyways')).toBeNull());
  expect(selectTrip(store.getState())?.trip.status).toBe('canceled_rider');
  expect(screen.queryByText(/Check your internet/)).toBeNull();
});

it.each([
  ['accepted', undefined, 'Your ride is cancelled'],
  ['refused', {path: 'cancel-trip', status: 500, message: 'Too late'}, 'Too late'],
])('tells a customer who has left the page that it was %s', async (_, fault, words) => {
  const {redraw} = await open();
  await press('My plans have changed');
  if (fault) {
    faultsIn(world).push(fault);
  }
  const answer = holdAnswer('ride/api/v1/cancel-trip', GoApiClient);
  fireEvent.press(await screen.findByRole('button', {name: 'Cancel anyways'}));
  await answer.isAnswered();
  redraw(<View />);
  await answer.release();
  await screen.findByText(words);
});

it.each([
  [undefined, null],
  [0, /^QAR\s0$/],
  [7.5, /^QAR\s7\.5$/],
])('shows a fee of %s as %s', async (cancellationFee, shown) => {
  const {store} = renderOnScreen(<CancelRide />);
  const check = {canCancel: true, cancellationFee, ui: {message: 'Sure?'}};
  act(() => void store.dispatch(validateCancelAction.pending('1', {tripId: '7'})));
  act(() => void store.dispatch(validateCancelAction.fulfilled(check, '1', {tripId: '7'})));
  await screen.findByText('Sure?');
  expect(screen.queryByText(shown ?? /QAR/) !== null).toBe(shown !== null);
});
