import {waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {SOCKETS} from '@dev-backend/live/channels';
import {countSockets, cutSockets} from '@dev-backend/live/sockets';
import {ordersIn} from '@dev-backend/orders/orders';
import {tripsOf} from '@dev-backend/trips/trips';
import {advanceClock, getWorld, runClock} from '@dev-backend/world';

import {driverPosition, mutationSendCustomerLocation, ongoingOrdersPath} from '@/records/live';
import {signedOut} from '@/store/auth/signedOut';
import store from '@/store/store';

import {listen} from './documents';
import {projectGoSubscriptions} from './projectGoSubscriptions';
import {endLiveChannels} from './reconnect';
import {openSocket} from './socket';
import {mutate, realtimeAddress, subscribe} from './subscribe';

const world = getWorld('default');
const allClosed = () => waitFor(() => expect(countSockets(world)).toBe(0));

beforeEach(() => {
  world.records.clear();
  runClock(world, false);
});
afterEach(() => {
  endLiveChannels();
  return allClosed();
});

it('tells the ongoing orders at once and as they change', async () => {
  const heard = jest.fn();
  listen(ongoingOrdersPath(151), heard);
  await waitFor(() => expect(heard.mock.lastCall?.[0]).toHaveLength(5));
  expect(heard.mock.lastCall[0][0]).toMatchObject({
    id: '151005',
    eta_short: expect.stringMatching(/^\d+ mins$/),
  });

  advanceClock(world, 240);
  // These two wait for the customer.
  await waitFor(() =>
    expect(heard.mock.lastCall[0]).toMatchObject([{id: '151002'}, {id: '151001'}]),
  );
});

it("follows an order's driver to the door, also across a broken connection", async () => {
  const {driver_id, to} = ordersIn(world)[151_003]!;
  const [onEvent, onDrop] = [jest.fn(), jest.fn()];
  subscribe(driverPosition, {driverId: driver_id}, onEvent, onDrop);
  await waitFor(() => expect(onEvent).toHaveBeenCalled());

  cutSockets(world);
  await waitFor(() => expect(onDrop).toHaveBeenCalledTimes(1));
  advanceClock(world, 120);
  const door = {orderId: '151003', lat: to.latitude, long: to.longitude};
  await waitFor(() => expect(onEvent.mock.lastCall[0]).toMatchObject(door));
});

it('follows a trip on all its streams, and ends every channel at sign-out', async () => {
  const trip = tripsOf(world, 151)[0]!;
  const [route, car, progress] = [jest.fn(), jest.fn(), jest.fn()];
  projectGoSubscriptions.routeUpdate(trip.id, route);
  projectGoSubscriptions.driverUpdate(trip.driver_id, car);
  projectGoSubscriptions.tripProgress(trip.id, progress);
  listen(ongoingOrdersPath(151), () => {});
  await waitFor(() => [route, car, progress].forEach(heard => expect(heard).toHaveBeenCalled()));
  expect(route.mock.lastCall[0].status).toBe('TRIP_PICKEDUP');
  expect(car.mock.lastCall[0].tripId).toBe(trip.id);

  const {eta_s} = progress.mock.lastCall[0];
  advanceClock(world, 60);
  await waitFor(() => expect(progress.mock.lastCall[0].eta_s).toBeLessThan(eta_s));

  expect(countSockets(world)).toBe(4);
  store.dispatch(signedOut());
  await allClosed();
});

it.each([
  [
    'https://a1.appsync-api.me-south-1.example/graphql',
    'https://a1.appsync-realtime-api.me-south-1.example/graphql',
  ],
  ['https://live.example/graphql', 'https://live.example/graphql/realtime'],
])('finds the socket of %s', (endpoint, socket) =>
  expect(realtimeAddress(endpoint, {a: 1})).toBe(
    `${socket}?header=eyJhIjoxfQ%3D%3D&payload=e30%3D`,
  ),
);

it('sends a mutation, and fails on an answer without its result', async () => {
  const position = {customerId: '151', latitude: 25.3, longitude: 51.5};
  expect(await mutate(mutationSendCustomerLocation, position)).toEqual(position);
  faultsIn(world).push({path: 'live', status: 200});
  await expect(mutate(mutationSendCustomerLocation, position)).rejects.toBeDefined();
});

describe('a plain socket', () => {
  const url = 'http://localhost/w/default/echo';
  SOCKETS.echo = peer => peer.onFrame(frame => peer.send({...frame, from: peer.account?.id}));

  it('pings as the customer, and opens again after a drop without failing', async () => {
    const [onMessage, onOpen, onFail] = [jest.fn(), jest.fn(), jest.fn()];
    faultsIn(world).push({path: 'echo', answer: 'garbage'});
    const headers = {Authorization: 'Bearer t-102'};
    const ping = {frame: {type: 'ping'}, everyMs: 20};
    const socket = openSocket({url, headers, ping, onMessage, onOpen, onFail});
    expect(socket.send({type: 'early'})).toBe(false);
    await waitFor(() => expect(onMessage.mock.calls[0]).toEqual([{type: 'ping', from: 102}]));

    cutSockets(world, 'echo');
    await waitFor(() => expect(onOpen).toHaveBeenCalledTimes(2));
    expect(onFail).not.toHaveBeenCalled();
  });

  it.each([{status: 503}, {delay_ms: 500}])('fails when it does not open (%j)', async fault => {
    const [onOpen, onFail] = [jest.fn(), jest.fn()];
    faultsIn(world).push({path: 'echo', ...fault});
    openSocket({url, firstOpenMs: 100, onMessage: () => {}, onOpen, onFail});
    await waitFor(() => expect(onFail).toHaveBeenCalledTimes(1));
    expect(onOpen).not.toHaveBeenCalled();
  });
});
