import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {errandsIn} from '@dev-backend/errands/errands';
import {faultsIn} from '@dev-backend/faults';
import {countSockets} from '@dev-backend/live/sockets';
import {type TownOrder, USUAL_ORDER} from '@dev-backend/orders/order';
import {ordersIn} from '@dev-backend/orders/orders';
import {advanceClock, getWorld, now, runClock} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {ServiceType} from '@/constants/enumerations';
import type * as DeviceMap from '@/device/map';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {setIsThankYouPageShow} from '@/store/modal/modalSlice';
import {splashScreenAction} from '@/store/splash/splashRequests';

import ServiceTrack from './ServiceTrack';

// The marker stands where it is sent; its glide has a test of its own.
jest.mock('@/components/map/MovingMarker', () => ({
  MovingMarker: jest.requireActual<typeof DeviceMap>('@/device/map').MapMarker,
}));

const [PARCEL, PURCHASE] = [300_001, 151_001];
const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const pass = (seconds: number) => act(async () => advanceClock(world, seconds));

/** Customer 151 has just paid for a parcel; their shopping was paid a minute ago. */
async function start() {
  runClock(world, false);
  ['orders', 'errands', 'faults', 'ratings'].forEach(name => world.records.delete(name));
  const time = now(world).getTime();
  const parcel: TownOrder = {
    ...structuredClone(USUAL_ORDER),
    id: PARCEL,
    customer_id: 151,
    service_type: ServiceType.PICK_AND_DROP,
    delivery_charge: 18.5,
    from: {latitude: 25.2856, longitude: 51.531},
    to: {latitude: 25.2997, longitude: 51.5162},
    driver_id: 'd3',
    placed_at: time,
    started_at: time,
  };
  ordersIn(world)[PARCEL] = parcel;
  errandsIn(world)[PARCEL] = {
    comment: '',
    parcel: {
      description: 'Cake',
      pickup: {name: 'Basil', phone: '55000151'},
      dropoff: {name: 'Layla', phone: '55000111'},
    },
  };
  Object.assign(ordersIn(world)[PURCHASE]!, {started_at: time - 60_000});
  const {purchase} = errandsIn(world)[PURCHASE]!;
  purchase!.chosen = purchase!.quotations[0]?.id;

  const app = await startWithPages({ServiceTrack}, 151);
  await act(async () => {
    await app.store.dispatch(splashScreenAction({}));
    app.store.dispatch(updateAuthToken('t-151'));
    app.store.dispatch(updateUserData({id: 151}));
  });
  return app;
}

it('follows a parcel to the door without a touch, and rates it', async () => {
  const {store} = await start();
  act(() => void store.dispatch(setIsThankYouPageShow({isThankYouPageShow: true})));
  await push('ServiceTrack', {order_id: PARCEL, isFromPlaceOrder: true});
  await press('Track Order');
  await screen.findByText(/is picking up your parcel/);
  expect(sentTo('request/track')[0]).not.toHaveProperty('type');
  expect(screen.getByText(/Basil.+55000151/)).toBeOnTheScreen();
  expect(screen.getByText(/Layla.+55000111/)).toBeOnTheScreen();
  expect(screen.queryByText('Call')).toBeNull();

  await pass(45);
  await screen.findByText(/is on the way with your parcel/);
  expect(screen.getByLabelText('Your rider')).toBeOnTheScreen();
  expect(screen.getByText('Call')).toBeOnTheScreen();
  await pass(82);
  await screen.findByText(/is handing over your parcel/);
  await pass(15);
  await screen.findByText(/has arrived safely/);
  await waitFor(() => expect(countSockets(world)).toBe(0));

  // What was said to two stars is not sent with four.
  await press('2 of 5 stars', 'radio');
  await press('Arrived late', 'checkbox');
  fireEvent.changeText(screen.getByLabelText('Write your feedback'), 'Thank you');
  await act(async () => fireEvent.press(screen.getAllByLabelText('4 of 5 stars').at(-1)!));
  await press('Friendly', 'checkbox');
  await press('Send your rating');
  await waitFor(() => expect(alert).toHaveBeenCalled());
  expect(sentTo('feedback/add')).toMatchObject([
    {order_id: PARCEL, rating: 4, comment: 'Thank you', question_id: 24, answers: [242]},
  ]);
  await waitFor(() => expect(screen.queryByText('How was your order?')).toBeNull());
});

it.each([
  ['its page could not ask again', {path: 'request/track', status: 500}, /Your rating helps/],
  ['the answer to it was lost', {path: 'feedback/add', answer: 'lost'}, /has been submitted/],
] as const)('gives thanks, and no second stars, when %s', async (_, fault, thanks) => {
  await start();
  await pass(142);
  await push('ServiceTrack', {order_id: PARCEL});
  await press('4 of 5 stars', 'radio');
  faultsIn(world).push(fault);
  await press('Send your rating');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(thanks));
  await waitFor(() => expect(screen.queryByText('How was your order?')).toBeNull());
});

it('keeps each page to its own errand', async () => {
  await start();
  await push('ServiceTrack', {order_id: PURCHASE, service_type: ServiceType.BUY_AND_DELIVER});
  await screen.findByText(/is on the way to you/);
  const late = holdAnswer('customer/services/request/track');
  await push('ServiceTrack', {order_id: PARCEL, service_type: ServiceType.PICK_AND_DROP});
  await late.isAnswered();
  expect(screen.queryByText(/is on the way to you/)).toBeNull();
  await late.release();
  await screen.findByText(/is picking up your parcel/);

  faultsIn(world).push({path: 'request/track', status: 500});
  await goBack();
  expect(screen.getByText(/is on the way to you/)).toBeOnTheScreen();
});

it('offers another try when the errand does not come', async () => {
  await start();
  faultsIn(world).push({path: 'request/track', status: 500});
  await push('ServiceTrack', {order_id: PARCEL});
  await press('Try again');
  await screen.findByText(/is picking up your parcel/);
});

it('shows the courier of an errand that is shipped, and no map', async () => {
  await start();
  Object.assign(ordersIn(world)[PURCHASE]!, {courier: 'dhl'});
  await push('ServiceTrack', {order_id: PURCHASE});
  await screen.findByText('DHL');
  expect(screen.getByText(/is on the way to you/)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Your rider')).toBeNull();
});

it('shows no stars where nothing is asked about them', async () => {
  await start();
  const data = {id: PARCEL, order_status: 7, rateTheOrder: true, message: 'It is there'};
  const {stop} = answerWith({'request/track': {data}});
  await push('ServiceTrack', {order_id: PARCEL});
  await screen.findByText('It is there');
  stop();
  expect(screen.queryByText('How was your order?')).toBeNull();
});
