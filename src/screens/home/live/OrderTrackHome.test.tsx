import {act, screen} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {changeWorld, getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo} from '@test/requests';

import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';

import {OrderTrackHome} from './OrderTrackHome';

const PATH = 'customer/v3/orders/list';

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
