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
import {reserveTicket} from '@/store/events/reserveTicket';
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
  const take = (place = 0, mayBePaid = false) =>
    store.dispatch(reserveTicket(itemsOf(state())[place]!, 1, mayBePaid));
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
  expect(state()).toMatchObject({eventSession: null, ticketsReserved: []});
});

it('knows of a ticket that is held though the answer was lost', async () => {
  const {state, take} = await twoSessions();
  const takeUnheard = (lost: number) => {
    let answers = 0;
    ApiClient.defaults.adapter = async config => {
      const answer = await devBackendAdapter(config);
      if (config.url?.endsWith('events/reserve') && ++answers <= lost) {
        throw new Error('Network Error');
      }
      return answer;
    };
    return take().finally(() => (ApiClient.defaults.adapter = devBackendAdapter));
  };
  await expect(takeUnheard(Infinity)).rejects.toBeDefined();
  expect(state()).toMatchObject({eventSession: null, ticketsReserved: []});
  await takeUnheard(1);
  expect(state()).toMatchObject({eventSession: {}, ticketsReserved: [{quantity: 1}]});
  await takeUnheard(1);
  expect(state().ticketsReserved).toHaveLength(2);
});

it('finds all that is held again after a restart, though no more of it may be had', async () => {
  const {store, state, take, first} = await twoSessions();
  const box = 3;
  await take();
  await take(box);
  await take(box);
  const {eventSession} = state();
  store.dispatch(clearEventBookingDetails());
  await store.dispatch(openSession(first));
  expect(state().ticketsReserved).toEqual([]);
  await expect(take(box, true)).rejects.toBeDefined();
  await take(box);
  const boxes = {quantity: 2, max_limit: 2};
  expect(state()).toMatchObject({eventSession, ticketsReserved: [{quantity: 1}, boxes, boxes]});
});
