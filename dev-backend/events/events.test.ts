import {devBackend} from '@dev-backend/app';
import {balancesIn} from '@dev-backend/checkout/means';
import {advanceClock, getWorld} from '@dev-backend/world';

const WORLD = 'events';

async function ask<Reply>(path: string, body: object, customer = 102) {
  const response = await devBackend.request(`/w/${WORLD}/api/bookings/events/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: `Bearer t-${customer}`},
    body: JSON.stringify(body),
  });
  return {status: response.status, reply: (await response.json()) as Reply};
}

type Card = {id: number; event_slug: string};
type Sale = {
  tickets: {items: {id: number; quantity: number; current_stock: number}[]}[];
  addons: {id: number; required_ticket_ids?: number[]}[];
};
type Reserved = {quantity: number; session?: {session_id: string}};

/** The first session of an event that is on sale. */
async function openSession(id: number) {
  const found = await ask<{events: Card[]}>('search', {search: ''});
  const event_slug = found.reply.events.find(event => event.id === id)?.event_slug;
  type Details = {slots: {items: {id: number}[]}};
  const {reply} = await ask<Details>('details', {event_slug});
  const slot_id = reply.slots.items[0]?.id;
  const load = async () => {
    const {reply: sale} = await ask<Sale>('tickets', {event_slug, slot_id});
    const [first] = sale.tickets.flatMap(({items}) => items);
    return {...sale, first};
  };
  const take = (ticket_id = 0, quantity = 1, session_id?: string) =>
    ask<Reserved>('reserve', {slot_id, ticket_id, quantity, session_id});
  return {load, take};
}

it('holds tickets for ten minutes, and then gives them back', async () => {
  const {load, take} = await openSession(4001);
  const {first, addons} = await load();
  const seated = addons.find(({required_ticket_ids}) => required_ticket_ids);
  expect((await take(seated?.id)).status).toBe(400);

  const one = await take(first?.id);
  // The answer to the first press was lost, so that the second names no session either.
  const two = await take(first?.id);
  expect(two.reply).toMatchObject({quantity: 2, session: one.reply.session});
  expect((await load()).first).toMatchObject({
    quantity: 2,
    current_stock: (first?.current_stock ?? NaN) - 2,
  });

  advanceClock(getWorld(WORLD), 601);
  expect((await load()).first).toMatchObject({quantity: 0, current_stock: first?.current_stock});
  const late = await take(first?.id, 1, one.reply.session?.session_id);
  expect(late.status).toBe(400);
});

it('sells printed tickets with a courier, at the price that was checked, until he is cancelled', async () => {
  const {load, take} = await openSession(4002);
  const {first, addons} = await load();
  const held = await take(first?.id);
  const session_id = held.reply.session?.session_id;
  await take(first?.id, 1, session_id);
  await take(addons[0]?.id, 1, session_id);
  const attendee_details = Array.from({length: 3}, () => ({full_name: 'Sara Haddad'}));
  type Check = {total_amount: number; delivery_fee: number};
  const check = await ask<Check>('verify', {session_id, attendee_details});
  expect(check.reply.delivery_fee).toBeGreaterThan(0);

  balancesIn(getWorld(WORLD))[102] = check.reply.total_amount;
  const wish = {session_id, attendee_details, payment_type: 3, address_id: 1022};
  const toNowhere = {...wish, delivery_mode: 'now', address_id: 1029};
  expect((await ask('book', toNowhere)).reply).toHaveProperty(
    'message',
    expect.stringMatching(/address/),
  );
  expect((await ask('book', wish)).reply).toMatchObject({error_code: 'DELIVERY_MODE_REQUIRED'});
  type Booked = {data: {order_id: number; payment_status: string}};
  const booked = await ask<Booked>('book', {...wish, delivery_mode: 'now'});
  expect(booked.reply.data.payment_status).toBe('succeeded');
  const order = await ask<{paid_amount: number}>('order', {order_id: booked.reply.data.order_id});
  expect(order.reply.paid_amount).toBe(check.reply.total_amount);
  expect((await ask('book', {...wish, delivery_mode: 'now'})).reply).toMatchObject({
    data: {error_code: 'SESSION_EXPIRED'},
  });

  const {order_id} = booked.reply.data;
  await devBackend.request(`/w/${WORLD}/api/customer/order/cancel`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-102'},
    body: JSON.stringify({order_id, selected_canceld_resone_index: 0}),
  });
  expect(balancesIn(getWorld(WORLD))[102]).toBe(check.reply.total_amount);
  type Lists = {canceled_events: {items: {id: number}[]}};
  const {canceled_events} = (await ask<Lists>('orders', {})).reply;
  expect(canceled_events.items.map(({id}) => id)).toContain(order_id);
  expect((await load()).first?.current_stock).toBe(first?.current_stock);
});

it('gives a booking a number of its own, also while another one waits for its page', async () => {
  async function book(event: number, means: object) {
    const {load, take} = await openSession(event);
    const held = await take((await load()).first?.id);
    const {session_id} = held.reply.session ?? {};
    const attendee_details = [{full_name: 'Sara Haddad'}];
    type Booked = {data: {order_id: number}};
    const wish = {session_id, attendee_details, payment_type: 2, ...means};
    return (await ask<Booked>('book', wish)).reply.data.order_id;
  }
  const waiting = await book(4001, {master_card: false, newCard: false});
  expect(await book(4004, {token_id: 1})).not.toBe(waiting);
});

it('sells nothing for a session that has begun', async () => {
  const {load, take} = await openSession(4001);
  const {first} = await load();
  advanceClock(getWorld(WORLD), 3 * 86_400);
  expect((await take(first?.id)).status).toBe(400);
});
