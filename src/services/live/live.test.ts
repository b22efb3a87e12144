import {setTimeout as wait} from 'node:timers/promises';

import {waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {SOCKETS} from '@dev-backend/live/channels';
import {countSockets, cutSockets, silenceSockets} from '@dev-backend/live/sockets';
import {ordersIn} from '@dev-backend/orders/orders';
import {tripsOf} from '@dev-backend/trips/trips';
import {advanceClock, getWorld, runClock} from '@dev-backend/world';
import {returnNetwork} from '@test/network';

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
    eta_short: expect.stringMatching(/^\d+ min$/),
  });

  advanceClock(world, 240);
  // These two wait for the customer.
  await waitFor(() =>
    expect(heard.mock.lastCall[0]).toMatchObject([{id: '151002'}, {id: '151001'}]),
  );
});

it("follows an order's driver to the door, also across a broken connection", async () => {
  const {driver_id, to} = ordersIn(world)[151_003]!;
  const [onEvent, onDrop, onReconnect] = [jest.fn(), jest.fn(), jest.fn()];
  subscribe(driverPosition, {driverId: driver_id}, onEvent, {onDrop, onReconnect});
  await waitFor(() => expect(onEvent).toHaveBeenCalledTimes(1));

  cutSockets(world);
  await waitFor(() => expect(onReconnect).toHaveBeenCalledTimes(1));
  expect(onDrop).toHaveBeenCalledTimes(1);
  // What was told before is not told again.
  expect(onEvent).toHaveBeenCalledTimes(1);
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
])('finds the socket of %s', (endpoint, socket) => expect(realtimeAddress(endpoint)).toBe(socket));

it('sends a mutation, and fails on an answer without its result', async () => {
  const position = {customerId: '151', latitude: 25.3, longitude: 51.5};
  expect(await mutate(mutationSendCustomerLocation, position)).toEqual(position);
  faultsIn(world).push({path: 'live', status: 200});
  await expect(mutate(mutationSendCustomerLocation, position)).rejects.toBeDefined();
});

describe('a connection that has died quietly', () => {
  /** The app's seconds fly while it waits; the back end's do not. */
  beforeEach(() => jest.useFakeTimers({advanceTimers: false}));
  afterEach(() => jest.useRealTimers());
  /** Gives the back end time to answer, while the app's clock stands still. */
  const backEndHas = async (check: () => void) => {
    for (let tries = 0; tries < 1000; tries++) {
      try {
        return check();
      } catch {
        await wait(5);
      }
    }
    return check();
  };

  it('of a feed is given up after two missed beats, and later ones more slowly', async () => {
    const driverId = ordersIn(world)[151_003]!.driver_id;
    const [onEvent, onDrop, onReconnect] = [jest.fn(), jest.fn(), jest.fn()];
    subscribe(driverPosition, {driverId}, onEvent, {onDrop, onReconnect});
    await waitFor(() => expect(onEvent).toHaveBeenCalled());
    silenceSockets(world);

    const start = Date.now();
    await waitFor(() => expect(onDrop).toHaveBeenCalledTimes(1));
    const first = Date.now() - start;
    expect(first / 1000).toBeCloseTo(12.5, 0);
    // The driver rests now, and the feed says nothing on its new connections either.
    await waitFor(() => expect(onDrop).toHaveBeenCalledTimes(3), {timeout: 120_000});
    expect(Date.now() - start).toBeGreaterThan(first * 4);
    expect(onReconnect).toHaveBeenCalledTimes(2);
  });

  it('is told from a feed that speaks rarely', async () => {
    const driverId = ordersIn(world)[151_003]!.driver_id;
    const [onEvent, onDrop, onReconnect] = [jest.fn(), jest.fn(), jest.fn()];
    subscribe(driverPosition, {driverId}, onEvent, {onDrop, onReconnect});
    await waitFor(() => expect(onEvent).toHaveBeenCalledTimes(1));
    for (const times of [1, 2]) {
      // One long pause may have been a dead connection, and makes nobody more patient.
      const start = Date.now();
      await waitFor(() => expect(onDrop).toHaveBeenCalledTimes(times), {timeout: 60_000});
      expect((Date.now() - start) / 1000).toBeCloseTo(12.5, 0);
      await waitFor(() => expect(onReconnect).toHaveBeenCalledTimes(times));
      advanceClock(world, 20);
      await backEndHas(() => expect(onEvent).toHaveBeenCalledTimes(times + 1));
    }
    jest.advanceTimersByTime(20_000);
    expect(onDrop).toHaveBeenCalledTimes(2);
  });

  it('of a socket is given up after a ping, at once when something is sent, and hurries for a send', async () => {
    const [onMessage, onOpen, onDrop] = [jest.fn(), jest.fn(), jest.fn()];
    const ping = {frame: {type: 'ping'}, everyMs: 25_000};
    const socket = openSocket({url, ping, onMessage, onOpen, onDrop});
    /** Each opening begins with a ping: once that is answered, the other side is held to answering. */
    const answered = (times: number) =>
      backEndHas(() => expect(onMessage).toHaveBeenCalledTimes(times));

    await answered(1);
    silenceSockets(world);
    jest.advanceTimersByTime(24_000);
    expect(onDrop).not.toHaveBeenCalled();
    jest.advanceTimersByTime(7000);
    expect(onDrop).toHaveBeenCalledTimes(1);

    await answered(2);
    silenceSockets(world);
    expect(socket.send({type: 'hello?'})).toBe(true);
    faultsIn(world).push({path: 'echo', answer: 'none', times: 4});
    jest.advanceTimersByTime(5000);
    expect(onDrop).toHaveBeenCalledTimes(2);

    await waitFor(() => expect(faultsIn(world)).toEqual([]), {timeout: 60_000});
    // By now 16 seconds would pass before the next attempt.
    const start = Date.now();
    await backEndHas(() => {
      socket.send({type: 'hello?'});
      jest.advanceTimersByTime(100);
      expect(onOpen).toHaveBeenCalledTimes(3);
    });
    expect(Date.now() - start).toBeLessThan(10_000);
  });

  it('is made anew as soon as the network returns', async () => {
    const [heard, onDrop] = [jest.fn(), jest.fn()];
    listen(ongoingOrdersPath(151), heard, {onDrop});
    await waitFor(() => expect(heard).toHaveBeenCalledTimes(1));
    silenceSockets(world);
    returnNetwork();

    // No pause can end meanwhile: only what is opened at once is heard.
    await backEndHas(() => expect(heard).toHaveBeenCalledTimes(2));
    expect(onDrop).toHaveBeenCalledTimes(1);
  });
});

const url = 'http://localhost/w/default/echo';
SOCKETS.echo = peer => peer.onFrame(frame => peer.send({...frame, from: peer.account?.id}));

describe('a plain socket', () => {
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
