import {devBackend} from '@dev-backend/app';
import {balancesIn} from '@dev-backend/checkout/means';
import {pagePaymentsIn} from '@dev-backend/payments/charge';
import {getWorld} from '@dev-backend/world';

const WORLD = 'boats';

async function ask<Reply>(path: string, body: object) {
  const response = await devBackend.request(`/w/${WORLD}/api/bookings/boats${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-102'},
    body: JSON.stringify(body),
  });
  return {status: response.status, reply: (await response.json()) as Reply};
}

it('books one boat at one time once, at the price that was checked, and pays back', async () => {
  const boat = '/swift';
  const date = '2031-03-04';
  type Slots = {data: {value: string}[]};
  const slots = (await ask<Slots>(`${boat}/availability`, {date})).reply.data;
  const trip = {date, time: slots[1]?.value, price_category_id: 2};
  type Pricing = {
    data: {price: number; addons: {name: string; price: number; max_hour?: number}[]};
  };
  const {price, addons} = (await ask<Pricing>(`${boat}/pricing`, trip)).reply.data;
  const [hourly] = addons.filter(({max_hour}) => max_hour);
  const wish = {...trip, addons: [{name: hourly?.name, quantity: 0, duration: 2}]};
  type Check = {data: {total_price: number}};
  const total = (await ask<Check>(`${boat}/verify`, wish)).reply.data.total_price;
  expect(total).toBe(price + 2 * (hourly?.price ?? NaN));

  balancesIn(getWorld(WORLD))[102] = total;
  type Booked = {order_id: number};
  const byPage = {...wish, time: slots[2]?.value, payment_type: 2, provider: 'OP_QP'};
  const {order_id} = (await ask<Booked>(`${boat}/book`, byPage)).reply;
  const booked = await ask<Booked>(`${boat}/book`, {...wish, payment_type: 3, order_id});
  expect(booked.reply).toMatchObject({payment_successful: true, order_id});
  expect(pagePaymentsIn(getWorld(WORLD))[0]?.settle()).toBe(false);
  expect((await ask(`${boat}/pricing`, trip)).reply).toMatchObject({show_in_toast: true});

  expect((await ask(`/cancel/${order_id}`, {})).status).toBe(200);
  expect(balancesIn(getWorld(WORLD))[102]).toBe(total);
  expect((await ask<Slots>(`${boat}/availability`, {date})).reply.data).toEqual(slots);
});
