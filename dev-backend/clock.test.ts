import {waitFor} from '@testing-library/react-native';

import {ServiceType} from '@/constants/enumerations';

import {orderTotal} from './orders/order';
import {orderDriver, orderStatus} from './orders/orderClock';
import {ordersOf, payOrder, placeOrder, resumeOrder} from './orders/orders';
import {findProduct} from './shops/products';
import {LANES, placeInPlan} from './town/streets';
import {encodePolyline} from './town/ways';
import {tripCar, tripStatus} from './trips/tripClock';
import {bookTrip} from './trips/trips';
import {advanceClock, getWorld, now, runClock} from './world';

const world = getWorld('clock');
const from = {latitude: 25.2856, longitude: 51.531};
const to = {latitude: 25.376, longitude: 51.49};
const time = () => now(world).getTime();
const after = (seconds: number) => time() + seconds * 1000;

runClock(world, false);

it.each([
  ['a delivery', {}, [0, 15, 30, 90, 100, 105, 225, 240], [0, 1, 2, 3, 4, 5, 6, 7]],
  ['a take-away', {is_takeaway: true}, [89, 90, 239, 240], [2, 3, 3, 7]],
  ['an unpaid order', {started_at: null}, [899, 900], [-1, 8]],
  ['a scheduled one', {scheduled_for: after(3600)}, [3599, 3600, 3840], [15, 0, 7]],
  ['a cancelled one', {cancelled_at: after(20)}, [19, 20, 240], [1, 8, 8]],
  [
    'a purchase that waits for its quotations, then for a choice',
    {service_type: ServiceType.BUY_AND_DELIVER, started_at: null},
    [0, 20, 9999],
    [1, 2, 2],
  ],
  [
    'an unpaid parcel',
    {service_type: ServiceType.PICK_AND_DROP, started_at: null},
    [899, 900],
    [-1, 8],
  ],
  ['a paid errand', {service_type: ServiceType.PICK_AND_DROP}, [0, 5, 140], [4, 5, 7]],
] as const)('moves %s on with the time', (_, kind, seconds, statuses) => {
  const order = placeOrder(world, {customer_id: 101, from, to, ...kind});
  expect(seconds.map(second => orderStatus(order, after(second)))).toEqual(statuses);
});

it.each([
  ['ends a parcel that was left unpaid', ServiceType.PICK_AND_DROP, 8],
  ['leaves a purchase that waits for its quotations', ServiceType.BUY_AND_DELIVER, 1],
] as const)('%s when another errand is paid', (_, service_type, status) => {
  const errand = {customer_id: 103, from, to, service_type, started_at: null};
  const [left, paid] = [placeOrder(world, errand), placeOrder(world, errand)];
  payOrder(world, paid);
  expect(orderStatus(left, time())).toBe(status);
});

it('keeps a driver on the streets', () => {
  const order = placeOrder(world, {customer_id: 101, from, to});
  const besideLane = (line: number) => Math.abs(line * LANES - Math.round(line * LANES));
  for (let second = 115; second < 215; second += 7) {
    const {x, y} = placeInPlan(orderDriver(order, after(second))!);
    expect(Math.min(besideLane(x), besideLane(y))).toBeLessThan(0.02);
  }
});

it('moves a trip on, unless it goes where no driver does', () => {
  const trip = bookTrip(world, {customer_id: 101, pickUp: from, dropOff: to});
  expect([0, 2, 15, 60, 75, 195, 210].map(second => tripStatus(trip, after(second)))).toEqual([
    'requested',
    'created',
    'accepted',
    'arrived_at_pickup',
    'in_progress',
    'arrived_at_drop_off',
    'completed',
  ]);
  const dunes = {...trip, dropOff: {latitude: 25.21, longitude: 51.41}};
  expect(tripStatus(dunes, after(210))).toBe('driver_not_found');
});

it.each([
  ['go', 3],
  ['family', 8],
])('brings a car of the class "%s" in its %i minutes', (vehicle_id, minutes) => {
  const trip = {...bookTrip(world, {customer_id: 101, pickUp: from, dropOff: to}), vehicle_id};
  expect(tripCar(trip, after(15))?.eta_s).toBe(minutes * 60);
});

it('writes a line as maps read it', () => {
  const line = [
    {latitude: 38.5, longitude: -120.2},
    {latitude: 40.7, longitude: -120.95},
  ];
  expect(encodePolyline(line, 5)).toBe('_p~iF~ps|U_ulLnnqC');
});

it("seeds past orders from the vendors' menus, and orders under way", () => {
  const past = ordersOf(world, 102);
  expect(past).toHaveLength(60);
  for (const order of past) {
    expect([7, 8]).toContain(orderStatus(order, time()));
    expect(findProduct(world, order.lines[0]!.product_id)?.vendor.id).toBe(order.vendor_id);
    expect(orderTotal(order)).toBeGreaterThan(0);
  }
  const underWay = ordersOf(world, 151);
  expect(underWay.map(order => orderStatus(order, time()))).toEqual([0, 2, 5, 2, 2]);

  const short = underWay.find(({missing}) => missing.length > 0)!;
  expect(orderStatus(short, after(3600))).toBe(2);
  resumeOrder(world, short);
  expect(orderStatus(short, after(60))).toBe(3);
});

it.each([
  ['an order', 0],
  ['one that was paid after it had ended', 900],
])('pushes a notice when %s is accepted', async (_, waits) => {
  const own = getWorld(`notices ${waits}`);
  const heard = jest.fn();
  own.signals.on('outside', heard);
  runClock(own, false);
  const started_at = waits ? null : now(own).getTime();
  const order = placeOrder(own, {customer_id: 101, from, to, language: 1, started_at});
  const {id} = order;
  if (waits) {
    advanceClock(own, waits);
    await new Promise(resolve => setTimeout(resolve, 300));
    payOrder(own, order);
  }
  advanceClock(own, 15);
  await waitFor(() =>
    expect(heard.mock.calls).toMatchObject([[{title: 'تم قبول الطلب', data: {order_id: `${id}`}}]]),
  );
});
