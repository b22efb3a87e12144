import type {EventTicketItem} from '@/records/event';
import {type Id, isSameId} from '@/records/shape';
import {defaultErrorText, isCancelled, isCertainRefusal} from '@/services/api/errors';
import type {AppThunk} from '@/store/store';

import {chargedPrice, itemsOf, selectEventBookingState} from './eventBookingDetailsSlice';
import {getbookingDetailsAction, reserveSingleTicketAction} from './eventRequests';
import {keepReservation} from './keptReservation';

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
 * refusal, and does nothing when that session has been left meanwhile.
 */
export const reserveTicket =
  (item: EventTicketItem, quantity: 1 | -1): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = () => selectEventBookingState(getState());
    const {slot_id} = state();
    const run = async () => {
      const {eventSession, slot_id: open} = state();
      if (slot_id === null || open !== slot_id) {
        return;
      }
      const qty = item.quantity + quantity;
      const request = reserveSingleTicketAction({
        slot_id,
        ticket_id: item.id,
        quantity,
        qty,
        session_id: eventSession?.session_id,
        person_data: {...item, offer_price: chargedPrice(item)},
      });
      await dispatch(request)
        .unwrap()
        .catch(async (error: unknown) => {
          const isClear = isCancelled(error) || (eventSession && isCertainRefusal(error));
          // The answer may have been lost on its way, or tickets that no clock watches have gone back.
          if (isClear || (await dispatch(countAgain(slot_id, item.id))) !== qty) {
            throw error;
          }
        });
      await keepReservation(state());
    };
    const press = earlier.then(run, run);
    earlier = press.catch(() => undefined);
    return press;
  };

/**
 * Once all presses are done, sees to it that the reservation of what is held is known. After a first answer
 * that was lost, or on another phone, one ticket has to be given back and taken again for that: never one that
 * `mayBePaid`.
 */
export const settleReservation =
  (mayBePaid: boolean): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    await earlier;
    const state = () => selectEventBookingState(getState());
    // The last may be an add-on, which no other needs.
    const ticket = state().ticketsReserved.at(-1);
    if (!ticket || state().eventSession) {
      return;
    }
    if (!mayBePaid) {
      const count = state().ticketsReserved.length;
      if (count === 1) {
        // Without any ticket the reservation would end, and another phone may be paying for it.
        await dispatch(reserveTicket(ticket, 1)).catch(() => undefined);
      }
      const [spare] = state().ticketsReserved.slice(count);
      if (spare) {
        const giveBack = () => dispatch(reserveTicket(spare, -1));
        // The next press of Continue would take it for chosen.
        await giveBack().catch(giveBack);
      } else if (!state().eventSession) {
        await dispatch(reserveTicket(ticket, -1));
        await dispatch(reserveTicket({...ticket, quantity: ticket.quantity - 1}, 1));
      }
    }
    if (!state().eventSession) {
      throw new Error(defaultErrorText());
    }
  };
