import {act, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {errandsIn} from '@dev-backend/errands/errands';
import {ordersIn} from '@dev-backend/orders/orders';
import {advanceClock, getWorld, runClock} from '@dev-backend/world';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {ORDER_STATUS} from '@/constants/enumerations';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';

import SelectQuotations from './SelectQuotations';

const ERRAND = 151_001;
const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert');
const bread = () => screen.getAllByRole('checkbox', {name: /Sliced Bread/})[0];

beforeEach(() => jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']}));
afterEach(() => jest.useRealTimers());

/** The page asks again by itself. */
const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

async function open() {
  const app = await startWithPages({SelectQuotations}, 151);
  await push('SelectQuotations', {order_id: ERRAND});
  return app;
}

it('shows the offers as they come, and keeps the choice when they change or change places', async () => {
  runClock(world, false);
  ordersIn(world)[ERRAND]!.placed_at = world.clock.stopped_at!;
  await open();
  await screen.findByText('We are asking the shops');
  expect(screen.queryByRole('checkbox')).toBeNull();

  advanceClock(world, 21);
  await wait(6);
  await screen.findByText('Nakheel Market');
  expect(bread()).toBeChecked();
  await pressFirst(/Sliced Bread/, 'checkbox');
  expect(bread()).not.toBeChecked();

  // Only the first offer has the birthday card.
  const {quotations} = errandsIn(world)[ERRAND]!.purchase!;
  quotations[0]!.delivery_charge = 77;
  quotations.reverse();
  await wait(35);
  await screen.findByText('QAR 77');
  expect(screen.getAllByRole('checkbox', {name: /Sliced Bread/}).at(-1)).not.toBeChecked();
  expect(screen.getByRole('checkbox', {name: /birthday/})).toBeChecked();
});

it('leaves no card at home that still waits for the offers', async () => {
  runClock(world, false);
  ordersIn(world)[ERRAND]!.placed_at = world.clock.stopped_at!;
  const {store} = await open();
  await act(async () => {
    await store.dispatch(getOrdersActionHome(CURRENT_ORDERS));
  });
  const atHome = () =>
    store.getState().orders.ordeListHome.find(({id}) => id === ERRAND)?.order_status;
  expect(atHome()).toBe(ORDER_STATUS.ACCEPTED);
  advanceClock(world, 21);
  await wait(6);
  await screen.findByText('Nakheel Market');
  await goBack();
  await waitFor(() => expect(atHome()).toBe(ORDER_STATUS.PREPARATION));
});

it('opens the checkout of the chosen items, and none of an empty choice', async () => {
  const {asked, events} = await open();
  await screen.findByText('Nakheel Market');
  await pressFirst(/Sliced Bread/, 'checkbox');
  await pressFirst('Proceed to checkout');
  await waitFor(() => expect(asked).toHaveLength(1));
  expect(asked[0]?.payload).toMatchObject({
    params: {screen: 'PlaceOrderServices', params: {order_id: ERRAND}},
  });
  expect(sentTo('bd/verify')).toMatchObject([
    {selected_quotation: {items: [{selected: true}, {selected: false}, {}, {}]}},
  ]);
  expect(events('Checkout clicked')).toHaveLength(1);

  await pressFirst(/Fresh Milk/, 'checkbox');
  await pressFirst(/Farm Eggs/, 'checkbox');
  await press(/birthday/, 'checkbox');
  expect(screen.getAllByRole('button', {name: 'Proceed to checkout'})[0]).toBeDisabled();
});

it('cancels only with a reason', async () => {
  await open();
  await press('Cancel request');
  await screen.findByText('The offers are too expensive');
  await press('Cancel request');
  expect(alert.mock.lastCall?.[1]).toMatch(/choose/i);
  expect(sentTo('request/cancel')).toEqual([]);

  await press(/too expensive/, 'radio');
  await press('Cancel request');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/cancelled/));
  expect(sentTo('request/cancel')).toMatchObject([{order_id: ERRAND, cancelReasonId: 3}]);
});

it('leads to the tracking of a request that has been paid', async () => {
  ordersIn(world)[ERRAND]!.started_at = Date.now();
  const {asked} = await open();
  await waitFor(() =>
    expect(asked.at(-1)?.payload).toMatchObject({name: 'ServiceTrack', params: {order_id: ERRAND}}),
  );
});
