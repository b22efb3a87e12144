import type {EventTicketItem} from '@/records/event';
import {type Id, isSameId} from '@/records/shape';
import {isCancelled, isCertainRefusal} from '@/services/api/errors';
import type {AppThunk} from '@/store/store';

import {chargedPrice, selectEventBookingState} from './eventBookingDetailsSlice';
import {getbookingDetailsAction, reserveSingleTicketAction} from './eventRequests';

/** Two first presses would open two reservations, so each waits for the one before. */
let earlier: Promise<unknown> = Promise.resolve();

/** Ends with the last press so far: until then it may still open a reservation. */
export const pressesDone = () => earlier;

/** After a press without an answer: what the session's own list says is held. */
const countAgain =
  (slot_id: Id, ticket_id: Id): AppThunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    const {event, slot_id: open} = selectEventBookingState(getState());
    if (!event || open !== slot_id) {
      return undefined;
    }
    const {event_slug} = event;
    const outcome = await dispatch(getbookingDetailsAction({event_slug, slot_id}));
    const {ticketsReserved} = selectEventBookingState(getState());
    return getbookingDetailsAction.fulfilled.match(outcome)
      ? ticketsReserved.filter(({id}) => isSameId(id, ticket_id)).length
      : undefined;
  };

/**
 * Takes one ticket or add-on of the loaded session, or gives one back. Rejects with the back end's
 * refusal, and does nothing when that session has been left meanwhile.
 */
export const reserveTicket =
  (item: EventTicketItem, quantity: 1 | -1): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const {slot_id} = selectEventBookingState(getState());
    const qty = item.quantity + quantity;
    const run = async () => {
      const {eventSession, slot_id: open} = selectEventBookingState(getState());
      if (slot_id === null || open !== slot_id) {
        return;
      }
      const press = dispatch(
        reserveSingleTicketAction({
          slot_id,
          ticket_id: item.id,
          quantity,
          qty,
          session_id: eventSession?.session_id,
          person_data: {...item, offer_price: chargedPrice(item)},
        }),
      );
      await press.unwrap().catch(async (error: unknown) => {
        const isUnclear = !isCertainRefusal(error) && !isCancelled(error);
        if (!isUnclear || (await dispatch(countAgain(slot_id, item.id))) !== qty) {
          throw error;
        }
      });
    };
    const press = earlier.then(run, run);
    earlier = press.catch(() => undefined);
    return press;
  };
