import type {EventTicketItem} from '@/records/event';
import type {AppThunk} from '@/store/store';

import {chargedPrice, selectEventBookingState} from './eventBookingDetailsSlice';
import {reserveSingleTicketAction} from './eventRequests';

/** Two first presses would open two reservations, so each waits for the one before. */
let earlier: Promise<unknown> = Promise.resolve();

/** Ends with the last press so far: until then it may still open a reservation. */
export const pressesDone = () => earlier;

/**
 * Takes one ticket or add-on of the loaded session, or gives one back. Rejects with the back end's
 * refusal, and does nothing when that session has been left meanwhile.
 */
export const reserveTicket =
  (item: EventTicketItem, quantity: 1 | -1): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const {slot_id} = selectEventBookingState(getState());
    const run = async () => {
      const {eventSession, slot_id: open} = selectEventBookingState(getState());
      if (slot_id === null || open !== slot_id) {
        return;
      }
      await dispatch(
        reserveSingleTicketAction({
          slot_id,
          ticket_id: item.id,
          quantity,
          qty: item.quantity + quantity,
          session_id: eventSession?.session_id,
          person_data: {...item, offer_price: chargedPrice(item)},
        }),
      ).unwrap();
    };
    const press = earlier.then(run, run);
    earlier = press.catch(() => undefined);
    return press;
  };
