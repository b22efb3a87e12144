import {devBackend} from '@dev-backend/app';
import {balancesIn} from '@dev-backend/checkout/means';
import {advanceClock, getWorld, runClock} from '@dev-backend/world';

import {TRIP_SECONDS} from './tripClock';

const world = getWorld('rides');
runClock(world, false);

async function ask(method: 'GET' | 'POST', path: string, body?: object) {
  const response = await devBackend.request(`/w/rides/go/${path}`, {
    method,
    headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-102'},
    body: body && JSON.stringify(body),
  });
  return {status: response.status, reply: await response.json()};
}

const harbour = {lat: 25.2856, lng: 51.531};
const palms = {lat: 25.3877, lng: 51.5215};
const [ends, final] = [
  {pickup_location: harbour, dropoff_location: palms},
  {final_pickup_location: harbour, final_dropoff_location: palms},
];

/** Where no driver goes. */
const dunes = {lat: 25.21, lng: 51.41};

async function price(vehicle_id: string, coupon_code?: string, to = palms) {
  const {reply} = await ask('POST', 'ride/api/v1/estimate', {...ends, dropoff_location: to});
  const body = {
    ...final,
    final_dropoff_location: to,
    fare_id: reply.fare.id,
    vehicle_id,
    coupon_code,
  };
  return (await ask('POST', 'ride/api/v1/confirm', body)).reply;
}

/** Gives whoever watches the world's time two looks at it. */
const looksAgain = () => new Promise(resolve => setTimeout(resolve, 500));

type Priced = {fare: {id: string}; trip: {id: string}; total_amount: number};

const pay = (priced: Priced, method: string) =>
  ask('POST', 'ride/api/v1/book', {
    fare_id: priced.fare.id,
    ref_trip_id: priced.trip.id,
    payment: {method, amount: priced.total_amount},
  });

it('books the ride that was priced, once, and takes back its price less the fee', async () => {
  const priced = await price('comfort', 'ride5');
  expect(priced).toMatchObject({coupon: true});
  const booked = await pay(priced, 'wallet');
  expect(booked.reply).toMatchObject({payment_status: 'success', trip: priced.trip});
  expect(balancesIn(world)[102]).toBeCloseTo(250.5 - priced.total_amount);
  expect((await pay(priced, 'wallet')).reply).toMatchObject({errorCode: 'session_expired'});

  advanceClock(world, TRIP_SECONDS.accepted + 1);
  const {id} = priced.trip;
  const trip = await ask('GET', `ride/api/v1/trip/${id}`);
  expect(trip.reply).toMatchObject({trip: {status: 'accepted'}, payment: {isCancelable: true}});
  const check = await ask('GET', `ride/api/v1/validate-trip-cancellation/${id}`);
  expect(check.reply).toMatchObject({canCancel: true, cancellationFee: 5});
  await ask('POST', 'ride/api/v1/cancel-trip', {trip_id: id, cancellation_reason_id: 2});
  expect(balancesIn(world)[102]).toBeCloseTo(245.5);
});

it('drives a customer whose wallet still owes a fee', async () => {
  balancesIn(world)[102] = -5;
  const priced = await price('go');
  await pay(priced, 'cash');
  expect((await ask('GET', `ride/api/v1/trip/${priced.trip.id}`)).status).toBe(200);
});

it.each([
  ['finds no driver', dunes, 0],
  ['has been driven', palms, 1],
])('pays back, once, only a ride that nobody drives: one that %s', async (_, to, cost) => {
  balancesIn(world)[102] = 200;
  const priced = await price('go', undefined, to);
  const {id} = priced.trip;
  await pay(priced, 'wallet');
  advanceClock(world, TRIP_SECONDS.accepted + 1);
  await looksAgain();
  advanceClock(world, TRIP_SECONDS.completed);
  await looksAgain();
  expect(balancesIn(world)[102]).toBeCloseTo(200 - cost * priced.total_amount);
  const {payment, driverNotFound} = (await ask('GET', `ride/api/v1/trip/${id}`)).reply;
  const isTold = /back in your wallet/i;
  expect(isTold.test(JSON.stringify([payment, driverNotFound]))).toBe(cost === 0);
});

it('refuses a fare of another way, and a class that is not offered', async () => {
  const {reply} = await ask('POST', 'ride/api/v1/estimate', ends);
  const body = {...final, fare_id: reply.fare.id, vehicle_id: 'go'};
  const elsewhere = {...body, final_dropoff_location: {lat: 25.26, lng: 51.565}};
  expect((await ask('POST', 'ride/api/v1/confirm', elsewhere)).status).toBe(400);
  const black = {...body, vehicle_id: 'black'};
  expect((await ask('POST', 'ride/api/v1/confirm', black)).status).toBe(400);
});

it('asks for what is left in cash at the end, and takes one tip', async () => {
  const priced = await price('go');
  balancesIn(world)[102] = 10;
  await pay(priced, 'wallet_plus_cash');
  balancesIn(world)[102] = 100;
  const {id} = priced.trip;
  advanceClock(world, TRIP_SECONDS.atDropOff + 1);
  const due = (priced.total_amount - 10).toFixed(2);
  expect((await ask('GET', `ride/api/v1/trip/${id}`)).reply.dueAmount.value).toContain(due);
  advanceClock(world, TRIP_SECONDS.completed);
  const tip = {trip_id: id, tip_amount: 10, payment_method: 'wallet'};
  const paid = await ask('POST', 'ride/api/v1/tip-to-trip', tip);
  expect(paid.reply.data).toMatchObject({payment_status: 'success'});
  expect((await ask('POST', 'ride/api/v1/tip-to-trip', tip)).status).toBe(400);
});
