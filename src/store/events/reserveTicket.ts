import type {EventTicketItem} from '@/records/event';
import {type Id, isSameId} from '@/records/shape';
import {isCancelled, isCertainRefusal} from '@/services/api/errors';
import type {AppThunk} from '@/store/store';

import {chargedPrice, itemsOf, selectEventBookingState} from './eventBookingDetailsSlice';
import {getbookingDetailsAction, reserveSingleTicketAction} from './eventRequests';

/** Two first presses would open two reservations, so each waits for the one before. */
let earlier: Promise<unknown> = Promise.resolve();

/** Ends with the last press so far: until then it may still open a reservation. */
export const pressesDone = () => earlier;

/** Reads the session's own list again. Gives what it says is held of a ticket. */
const countAgain =
  (slot_id: Id, ticket_id: Id): AppThunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    const {event, slot_id: open} = selectEventBookingState(getState());
    if (!event || open !== slot_id) {
      return undefined;
    }
    const {event_slug} = event;
    const outcome = await dispatch(getbookingDetailsAction({event_slug, slot_id}));
    return getbookingDetailsAction.fulfilled.match(outcome)
      ? itemsOf(outcome.payload).find(({id}) => isSameId(id, ticket_id))?.quantity
      : undefined;
  };

/**
 * Takes one ticket or add-on of the loaded session, or gives one back. Rejects with the back end's
 * refusal, and does nothing when that session has been left meanwhile. What `mayBePaid` is never given back unasked.
 */
export const reserveTicket =
  (item: EventTicketItem, quantity: 1 | -1, mayBePaid = false): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = () => selectEventBookingState(getState());
    const {slot_id} = state();
    const run = async () => {
      const {eventSession, slot_id: open} = state();
      if (slot_id === null || open !== slot_id) {
        return;
      }
      const change = (step: 1 | -1, qty: number) =>
        dispatch(
          reserveSingleTicketAction({
            slot_id,
            ticket_id: item.id,
            quantity: step,
            qty,
            session_id: state().eventSession?.session_id,
            person_data: {...item, offer_price: chargedPrice(item)},
          }),
        ).unwrap();
      const qty = item.quantity + quantity;
      await change(quantity, qty).catch(async (error: unknown) => {
        if (isCancelled(error) || (eventSession && isCertainRefusal(error))) {
          throw error;
        }
        const held = await dispatch(countAgain(slot_id, item.id));
        if (eventSession ? held !== qty : !held || mayBePaid) {
          throw error;
        }
        if (!eventSession && held) {
          // All that may be had is held already, or the answer was lost: one that is given back and taken
          // again tells the reservation.
          await change(-1, held - 1);
          await change(1, held);
        }
      });
      if (state().isHoldUnknown) {
        // The answer has counted this ticket alone.
        await dispatch(countAgain(slot_id, item.id));
      }
    };
    const press = earlier.then(run, run);
    earlier = press.catch(() => undefined);
    return press;
  };
