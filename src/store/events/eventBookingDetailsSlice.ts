import {createSelector, createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {BookedEvent, EventTicketItem, EventTicketSection, TicketHold} from '@/records/event';
import {type Id, isSameId} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {roundToCents} from '@/utils/price/cents';

import {
  cancelReservationAction,
  getbookingDetailsAction,
  recountTicketsAction,
  reserveSingleTicketAction,
} from './eventRequests';

export type EventBookingDetailsState = {
  loading: boolean;
  error: string | null;
  event: BookedEvent | null;
  tickets: EventTicketSection[];
  addons: EventTicketItem[];
  /** The session of the event that all below belongs to. */
  slot_id: Id | null;
  /** The tickets are held until `expires_at`. Null also for tickets whose reservation no answer has named yet. */
  eventSession: TicketHold | null;
  /** One for each ticket and add-on that is held. */
  ticketsReserved: EventTicketItem[];
  /** A payment is under way or in doubt: what may be paid for is not given back. */
  isHeldByPayment: boolean;
  /** The last reservation has ended with its payment, not with its time. */
  isPaid: boolean;
};

const initialState: EventBookingDetailsState = {
  loading: false,
  error: null,
  event: null,
  tickets: [],
  addons: [],
  slot_id: null,
  eventSession: null,
  ticketsReserved: [],
  isHeldByPayment: false,
  isPaid: false,
};

/** What a payment for the tickets of a session is about. */
export const paidSubjects = (slot_id: Id | null) => [`event session ${slot_id}`];

/** What one ticket costs: nothing when it is free, else the lower of offer and price, if they are known. */
export const chargedPrice = ({
  is_free,
  price,
  offer_price,
}: Pick<EventTicketItem, 'is_free' | 'price' | 'offer_price'>): number | undefined => {
  const known = [price, offer_price].filter(amount => typeof amount === 'number');
  return is_free ? 0 : known.length > 0 ? Math.min(...known) : undefined;
};

export const itemsOf = ({
  tickets,
  addons,
}: Pick<EventBookingDetailsState, 'tickets' | 'addons'>) => [
  ...tickets.flatMap(({items}) => items),
  ...addons,
];

/** In the order of the sale. An add-on may stand in both lists. */
function heldIn(state: Pick<EventBookingDetailsState, 'tickets' | 'addons'>): EventTicketItem[] {
  const byId = new Map(itemsOf(state).map(item => [String(item.id), item]));
  return [...byId.values()].flatMap(item => Array.from({length: item.quantity}, () => item));
}

const eventBookingDetailsSlice = createSlice({
  name: 'eventBookingDetails',
  initialState,
  reducers: {
    clearEventBookingDetails: ({loading}) => ({...initialState, loading}),
    endWithPayment: ({loading}) => ({...initialState, loading, isPaid: true}),
    /** Names the reservation of the tickets that the list has as held. */
    nameReservation(state, {payload}: PayloadAction<{slot_id: Id; hold: TicketHold}>) {
      if (state.slot_id === payload.slot_id && state.ticketsReserved.length > 0) {
        state.eventSession ??= payload.hold;
      }
    },
    holdForPayment(state, {payload}: PayloadAction<boolean>) {
      state.isHeldByPayment = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getbookingDetailsAction.pending, state => {
        state.loading = true;
        state.error = null;
      })
      .addCase(getbookingDetailsAction.fulfilled, (state, {payload, meta}) => {
        const {event_slug, slot_id} = meta.arg;
        const held = state.slot_id === slot_id ? state.eventSession : null;
        const {tickets, addons} = payload;
        const ticketsReserved = heldIn(payload);
        return {
          ...initialState,
          event: {...payload.event, event_slug: payload.event.event_slug || event_slug},
          tickets,
          addons,
          slot_id,
          ticketsReserved,
          eventSession: ticketsReserved.length > 0 ? held : null,
        };
      })
      .addCase(getbookingDetailsAction.rejected, (state, {error}) => {
        state.loading = false;
        state.error = error.message || 'Failed to fetch event booking details';
      })

      .addCase(recountTicketsAction.fulfilled, (state, {payload, meta}) => {
        const {tickets, addons} = payload;
        const ticketsReserved = heldIn(payload);
        // A list need not say what is held, and another session may have been opened since.
        if (
          ticketsReserved.length > 0 &&
          state.eventSession &&
          state.slot_id === meta.arg.slot_id
        ) {
          Object.assign(state, {tickets, addons, ticketsReserved});
        }
      })

      .addCase(reserveSingleTicketAction.pending, state => {
        state.loading = true;
        state.error = null;
      })
      .addCase(reserveSingleTicketAction.fulfilled, (state, {payload, meta}) => {
        const {slot_id, session_id, ticket_id, qty} = meta.arg;
        state.loading = false;
        // The answer came after this reservation had ended.
        if (
          slot_id !== state.slot_id ||
          (session_id && session_id !== state.eventSession?.session_id)
        ) {
          return;
        }
        const session = payload.session ?? state.eventSession;
        for (const item of itemsOf(state).filter(({id}) => isSameId(id, ticket_id))) {
          const held = payload.quantity ?? qty;
          if (item.current_stock !== undefined) {
            item.current_stock -= held - item.quantity;
          }
          item.quantity = held;
        }
        state.ticketsReserved = heldIn(state);
        state.eventSession = state.ticketsReserved.length > 0 ? session : null;
      })
      .addCase(reserveSingleTicketAction.rejected, (state, {error}) => {
        state.loading = false;
        state.error = error.message ?? null;
      })
      .addCase(cancelReservationAction.pending, (state, {meta}) => {
        if (state.eventSession?.session_id === meta.arg.session_id) {
          return initialState;
        }
        return state;
      });
  },
});

export const {clearEventBookingDetails, endWithPayment, holdForPayment, nameReservation} =
  eventBookingDetailsSlice.actions;

export const selectEventBookingState = joinStore(eventBookingDetailsSlice);

/** Nothing while the price of a ticket is not known. */
export const selectTotalAmount = createSelector(
  (state: object) => selectEventBookingState(state).ticketsReserved,
  reserved => {
    const prices = reserved.map(chargedPrice);
    return prices.every(price => price !== undefined)
      ? roundToCents(prices.reduce((sum, price) => sum + price, 0))
      : undefined;
  },
);
