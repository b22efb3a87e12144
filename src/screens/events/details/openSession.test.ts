import {soldIn} from '@dev-backend/events/holds';
import {getWorld} from '@dev-backend/world';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {sentTo} from '@test/requests';

import {dropDoubt, keepDoubt, newDoubt, payerOf} from '@/payment/doubts';
import {ApiClient} from '@/services/api/ApiClient';
import {updateAuthToken} from '@/store/auth/authSlice';
import {
  clearEventBookingDetails,
  itemsOf,
  paidSubjects,
  selectEventBookingState,
} from '@/store/events/eventBookingDetailsSlice';
import {
  getbookingDetailsAction,
  getEventDetailsAction,
  searchEventsAction,
} from '@/store/events/eventRequests';
import {forgetReservation, keepReservation} from '@/store/events/keptReservation';
import {reserveTicket, settleReservation} from '@/store/events/reserveTicket';
import {createAppStore} from '@/store/store';

import {openSession} from './openSession';

/** A signed-in customer in front of the first two events that sell tickets. */
async function twoSessions() {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  const {events} = await store.dispatch(searchEventsAction('')).unwrap();
  const open = async (id: number) => {
    const {event_slug} = events.find(event => event.id === id)!;
    const {slots} = await store.dispatch(getEventDetailsAction({event_slug})).unwrap();
    return {event_slug, slot_id: slots.items[0]!.id};
  };
  const [first, second] = [await open(4001), await open(4002)];
  await store.dispatch(openSession(first));
  const state = () => selectEventBookingState(store.getState());
  const take = (place = 0) => store.dispatch(reserveTicket(itemsOf(state())[place]!, 1));
  return {store, state, take, first, second};
}

it('gives back a ticket whose answer was still on its way', async () => {
  const {store, state, take, second} = await twoSessions();
  const answer = holdAnswer('bookings/events/reserve');
  const press = take();
  await answer.isAnswered();
  const opening = store.dispatch(openSession(second));
  await answer.release();
  await Promise.all([press, opening]);
  expect(state()).toMatchObject({slot_id: second.slot_id, eventSession: null});
  expect(sentTo('events/release')).toHaveLength(1);
});

it('shows the newest session, though one before it answers later', async () => {
  const {store, state, first, second} = await twoSessions();
  const answer = holdAnswer('bookings/events/tickets');
  const left = store.dispatch(openSession(first)).catch(() => undefined);
  await answer.isAnswered();
  await store.dispatch(openSession(second));
  await answer.release();
  await left;
  expect(state().slot_id).toBe(second.slot_id);
});

it('keeps tickets that may be paid for', async () => {
  const {store, state, take, first, second} = await twoSessions();
  await take();
  const payer = payerOf(store.getState());
  const doubt = newDoubt({payer, subjects: paidSubjects(first.slot_id), clue: {}});
  await keepDoubt(doubt);
  await store.dispatch(openSession(second));
  await dropDoubt(doubt);
  expect(state().slot_id).toBe(second.slot_id);
  expect(sentTo('events/release')).toEqual([]);
});

it('keeps the reservation of a session that is opened again, which the answer does not name', async () => {
  const {store, state, take, first, second} = await twoSessions();
  await take();
  const {eventSession: held} = state();
  const answer = await store.dispatch(getbookingDetailsAction(first)).unwrap();
  expect(held).not.toBeNull();
  expect(state()).toMatchObject({eventSession: held, ticketsReserved: [{quantity: 1}]});
  store.dispatch(getbookingDetailsAction.fulfilled(answer, 'another', second));
  expect(state().eventSession).toBeNull();
});

it('knows of a ticket that is held though the answer was lost', async () => {
  const {store, state, take} = await twoSessions();
  const takeUnheard = () => {
    ApiClient.defaults.adapter = async config => {
      const answer = await devBackendAdapter(config);
      if (config.url?.endsWith('events/reserve')) {
        throw new Error('Network Error');
      }
      return answer;
    };
    return take().finally(() => (ApiClient.defaults.adapter = devBackendAdapter));
  };
  await takeUnheard();
  expect(state()).toMatchObject({eventSession: null, ticketsReserved: [{quantity: 1}]});
  // What may be paid is not given back, not even for a moment.
  await expect(store.dispatch(settleReservation(true))).rejects.toBeDefined();
  expect(state().ticketsReserved).toHaveLength(1);
  // Its time may be up by now, which no clock tells.
  getWorld('default').clock.ahead += 11 * 60_000;
  await store.dispatch(settleReservation(false));
  expect(state()).toMatchObject({eventSession: {}, ticketsReserved: [{quantity: 1}]});
  await takeUnheard();
  expect(state().ticketsReserved).toHaveLength(2);
});

it('shares the reservation of another phone, which may be paying for its only ticket', async () => {
  const {store, state, take, first} = await twoSessions();
  await take();
  const {eventSession} = state();
  await forgetReservation();
  store.dispatch(clearEventBookingDetails());
  await store.dispatch(openSession(first));
  expect(state().eventSession).toBeNull();
  ApiClient.defaults.adapter = async config => {
    if (String(config.data).includes('"quantity":-1')) {
      ApiClient.defaults.adapter = devBackendAdapter;
      throw new Error('Network Error');
    }
    return devBackendAdapter(config);
  };
  await store.dispatch(settleReservation(false));
  expect(ApiClient.defaults.adapter).toBe(devBackendAdapter);
  expect(state()).toMatchObject({eventSession, ticketsReserved: [{quantity: 1}]});
});

it('sells the last ticket again once it has been given back', async () => {
  const {store, state, take, first} = await twoSessions();
  const box = 3;
  const last = () => itemsOf(state())[box]!;
  soldIn(getWorld('default'))[Number(last().id)] = last().current_stock! - 1;
  await take(box);
  await store.dispatch(openSession(first));
  expect(last()).toMatchObject({current_stock: 0, quantity: 1});
  await store.dispatch(reserveTicket(last(), -1));
  expect(last()).toMatchObject({current_stock: 1, quantity: 0});
});

it('finds all that is held again after a restart, though no more of it may be had', async () => {
  const {store, state, take, first} = await twoSessions();
  const box = 3;
  await take();
  await take(box);
  await take(box);
  const {eventSession} = state();
  const presses = sentTo('events/reserve').length;
  store.dispatch(clearEventBookingDetails());
  await store.dispatch(openSession(first));
  await store.dispatch(settleReservation(false));
  const boxes = {quantity: 2, max_limit: 2};
  expect(state()).toMatchObject({eventSession, ticketsReserved: [{quantity: 1}, boxes, boxes]});
  expect(sentTo('events/reserve')).toHaveLength(presses);

  // The last one that the phone knows of may have ended, and these may be held from another phone.
  const ended = {session_id: 'ended', expires_at: '2020-01-01T00:00:00Z'};
  await keepReservation({...state(), eventSession: ended});
  store.dispatch(clearEventBookingDetails());
  await store.dispatch(openSession(first));
  expect(state().eventSession).toBeNull();
});
