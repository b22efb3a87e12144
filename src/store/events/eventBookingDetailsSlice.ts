import {createSelector, createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {BookedEvent, EventTicketItem, EventTicketSection, TicketHold} from '@/records/event';
import {type Id, isSameId} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';
import {roundToCents} from '@/utils/price/cents';

import {
  cancelReservationAction,
  getbookingDetailsAction,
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
  /** The tickets are held until `expires_at`. Null while none is: only a press tells the reservation. */
  eventSession: TicketHold | null;
  /** The list has tickets that are held, and no press since has told their reservation. */
  isHoldUnknown: boolean;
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
  isHoldUnknown: false,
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

/**
 * What is held under a reservation that the app does not know, after a restart say. It cannot be paid for: the
 * next press brings the reservation, and the true number.
 */
const withoutHeld = ({tickets, addons}: Pick<EventBookingDetailsState, 'tickets' | 'addons'>) => {
  const none = (items: EventTicketItem[]) =>
    items.map(item => ({
      ...item,
      quantity: 0,
      // The last ones are not sold out for whoever holds them.
      current_stock: item.quantity > 0 ? undefined : item.current_stock,
    }));
  return {
    tickets: tickets.map(section => ({...section, items: none(section.items)})),
    addons: none(addons),
  };
};

const eventBookingDetailsSlice = createSlice({
  name: 'eventBookingDetails',
  initialState,
  reducers: {
    clearEventBookingDetails: ({loading}) => ({...initialState, loading}),
    endWithPayment: ({loading}) => ({...initialState, loading, isPaid: true}),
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
        const {tickets, addons} = held ? payload : withoutHeld(payload);
        const ticketsReserved = heldIn({tickets, addons});
        return {
          ...initialState,
          event: {...payload.event, event_slug: payload.event.event_slug || event_slug},
          tickets,
          addons,
          slot_id,
          ticketsReserved,
          eventSession: ticketsReserved.length > 0 ? held : null,
          isHoldUnknown: !held && heldIn(payload).length > 0,
        };
      })
      .addCase(getbookingDetailsAction.rejected, (state, {error}) => {
        state.loading = false;
        state.error = error.message || 'Failed to fetch event booking details';
      })

      .addCase(reserveSingleTicketAction.pending, state => {
        state.loading = true;
        state.error = null;
      })
      .addCase(reserveSingleTicketAction.fulfilled, (state, {payload, meta}) => {
        const {slot_id, session_id, ticket_id, qty} = meta.arg;
        state.loading = false;
        const session = payload.session ?? state.eventSession;
        // The answer came after this reservation had ended.
        if (
          !session ||
          slot_id !== state.slot_id ||
          (session_id && session_id !== state.eventSession?.session_id)
        ) {
          return;
        }
        for (const item of itemsOf(state).filter(({id}) => isSameId(id, ticket_id))) {
          item.quantity = payload.quantity ?? qty;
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

export const {clearEventBookingDetails, endWithPayment, holdForPayment} =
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
