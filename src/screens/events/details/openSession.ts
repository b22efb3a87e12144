import {isInDoubt, payerOf} from '@/payment/doubts';
import type {Id} from '@/records/shape';
import {
  nameReservation,
  paidSubjects,
  selectEventBookingState,
} from '@/store/events/eventBookingDetailsSlice';
import {cancelReservationAction, getbookingDetailsAction} from '@/store/events/eventRequests';
import {keptReservationOf} from '@/store/events/keptReservation';
import {pressesDone} from '@/store/events/reserveTicket';
import type {AppThunk} from '@/store/store';

/** The opening before the newest one: its answer must not take the place of the newer session. */
let earlier = new AbortController();

/**
 * Loads what a session sells, with the tickets that the customer already holds for it. Tickets of
 * another session are given back first: one reservation is enough. Those that may be paid for are left to the back end.
 */
export const openSession =
  (session: {event_slug: string; slot_id: Id}): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    earlier.abort();
    const {signal} = (earlier = new AbortController());
    await pressesDone();
    const {slot_id, eventSession} = selectEventBookingState(getState());
    const matter = {payer: payerOf(getState()), subjects: paidSubjects(slot_id)};
    if (eventSession && slot_id !== session.slot_id && !isInDoubt(matter)) {
      await dispatch(cancelReservationAction({session_id: eventSession.session_id}));
    }
    await dispatch(getbookingDetailsAction(session, {signal})).unwrap();
    const hold = await keptReservationOf(session.slot_id);
    if (hold) {
      dispatch(nameReservation({slot_id: session.slot_id, hold}));
    }
  };
