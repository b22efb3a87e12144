import type {AppThunk} from '@/store/store';

import {selectEventBookingState} from './eventBookingDetailsSlice';
import {cancelReservationAction, getbookingDetailsAction} from './eventRequests';

/**
 * Loads what a session sells, with the tickets that the customer already holds for it. Tickets of
 * another session are given back first: one reservation is enough.
 */
export const openSession =
  (session: {event_slug: string; slot_id: number}): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const {slot_id, eventSession} = selectEventBookingState(getState());
    if (eventSession && slot_id !== session.slot_id) {
      await dispatch(cancelReservationAction({session_id: eventSession.session_id}));
    }
    return dispatch(getbookingDetailsAction(session)).unwrap();
  };
