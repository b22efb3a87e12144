import {createSlice} from '@reduxjs/toolkit';

import type {
  EventCard,
  EventCategory,
  EventCheck,
  EventOrders,
  EventTickets,
} from '@/records/event';
import type {Id} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {bookingVerifyAction} from './bookingVerifyAction';
import {
  favouriteUpdateAction,
  ticketBookingsAction,
  ticketDetailAction,
  ticketFavouriteAction,
} from './eventRequests';
import {flipHeart} from './eventSlice';

/** A price, with the reservation and the code that it was asked for with: an unknown code is refused. */
export type PricedBooking = EventCheck & {reservation: Id; voucher_code?: string};

export type EventCartState = {
  loading: boolean;
  error: string | null;
  /** The reservation that was priced last: a late price of one before it does not count. */
  priced: Id | null;
  /** What the checkout pays. */
  bookingVerifyData: PricedBooking | null;
  /** Who comes, as the check has returned them, or else as they were sent to it. The booking sends them back. */
  attendee_details: object[];
  /** The booking that is open, with the id that it was asked for. */
  ticketDetail: (EventTickets & {order_id: string}) | null;
  ticketsList: EventOrders | null;
  favouritesList: EventCard[] | null;
  categoriesList: EventCategory[];
};

const initialState: EventCartState = {
  loading: false,
  error: null,
  priced: null,
  bookingVerifyData: null,
  attendee_details: [],
  ticketDetail: null,
  ticketsList: null,
  favouritesList: null,
  categoriesList: [],
};

const eventCartSlice = createSlice({
  name: 'eventCart',
  initialState,
  reducers: {
    resetBookingVerifyState(state) {
      state.bookingVerifyData = null;
      state.error = null;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(bookingVerifyAction.pending, (state, {meta}) => {
        state.priced = meta.arg.session_id;
        state.loading = true;
        state.error = null;
      })
      .addCase(bookingVerifyAction.fulfilled, (state, {payload, meta}) => {
        state.loading = false;
        const {session_id: reservation, voucher_code} = meta.arg;
        if (state.priced !== reservation) {
          return;
        }
        state.bookingVerifyData = {...payload, reservation, voucher_code};
        const {attendee_details: sent = []} = meta.arg;
        const {person_data: told = []} = payload;
        // With a shorter list a ticket would lose its guest.
        state.attendee_details = told.length < sent.length ? sent : told;
      })
      .addCase(bookingVerifyAction.rejected, (state, {error}) => {
        state.loading = false;
        state.error = error.message ?? null;
      })
      .addCase(ticketDetailAction.fulfilled, (state, {payload, meta}) => {
        state.ticketDetail = {...payload, order_id: String(meta.arg.order_id)};
      })
      .addCase(ticketBookingsAction.fulfilled, (state, {payload}) => {
        state.ticketsList = payload;
      })
      .addCase(ticketFavouriteAction.fulfilled, (state, {payload}) => {
        // Being in this list says it, whatever the record has.
        state.favouritesList = payload.favourites.map(one => ({...one, is_favourite: true}));
        state.categoriesList = payload.categories;
      })
      .addCase(favouriteUpdateAction.fulfilled, (state, {payload, meta}) => {
        if (payload.data.success) {
          flipHeart(state.favouritesList ?? [], meta);
        }
      });
  },
});

// No screen uses this one.
export const {resetBookingVerifyState} = eventCartSlice.actions;

export const selectEventCartState = joinStore(eventCartSlice);
