import {act, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {TRIP_SECONDS} from '@dev-backend/trips/tripClock';
import {advanceClock, changeWorld, getWorld} from '@dev-backend/world';
import {startWith} from '@test/carts';
import {leaveForAMinute} from '@test/leaveFor';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo} from '@test/requests';

import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';

import {OrderTrackHome} from './OrderTrackHome';
import {useRideHistory} from './useHomeOrders';

const PATH = 'customer/v3/orders/list';
const HISTORY = 'ride/api/v1/history';

it.each([
  ['does not ask again for what the start has brought', [], 1],
  ['asks for what the start did not get', [{path: PATH, status: 500}], 2],
])('%s', async (_, faults, questions) => {
  const world = getWorld('default');
  changeWorld(world, {trips: {7007: null}});
  faultsIn(world).push(...faults);
  const {store, redraw} = renderOnScreen(<></>, {customer: 151});
  await act(async () => {
    await store.dispatch(getOrdersActionHome(CURRENT_ORDERS));
  });
  redraw(<OrderTrackHome />);
  expect(await screen.findAllByTestId('go_to_track_button')).not.toHaveLength(0);
  expect(requestsTo(PATH)).toHaveLength(questions);
});

it('learns at once that a ride has ended while the phone was away, and then asks no more', async () => {
  const Home = () => {
    useRideHistory();
    return null;
  };
  const {store, redraw} = renderOnScreen(<></>, {customer: 151});
  await act(async () => void startWith(store, {isGoEnabled: true}));
  redraw(<Home />);
  const rides = () => selectRidesHistory(store.getState())?.activeTrips;
  await waitFor(() => expect(rides()).toHaveLength(1));
  const asked = requestsTo(HISTORY).length;
  advanceClock(getWorld('default'), TRIP_SECONDS.completed);
  await leaveForAMinute();
  // Long before the next look at a running ride.
  await waitFor(() => expect(rides()).toHaveLength(0), {timeout: 8000});
  await leaveForAMinute();
  expect(requestsTo(HISTORY)).toHaveLength(asked + 1);
});
