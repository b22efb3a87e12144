import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {EventCard, EventChip, EventDates, EventDetails, EventSection} from '@/records/event';
import {type Id, isSameId} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {
  EVENTS_A_PAGE,
  favouriteUpdateAction,
  getEventDetailsAction,
  getEventDetailsDateSlotsAction,
  getEventSectionsAction,
} from './eventRequests';

export type EventState = {
  loading: boolean;
  error: string | null;
  sections: EventSection[];
  /** Of the explore screen; `dateRange` are the chips that the back end offers. */
  filters: {dateRange: EventChip[] | null};
  /** The last page that was asked for. */
  start: number;
  end: number;
  hasNextPage: boolean;
  /** The event whose page is open; `visit` names that page. */
  selectedEvent: (EventDetails & {event_slug: string; visit?: string}) | null;
  eventDetailsLoading: boolean;
  eventDetailsError: string | null;
  AvailableDates: EventDates | null;
  /** By slug, of all events that were opened: another one may come over the purchase of tickets. */
  ticketTypes: Partial<Record<string, number>>;
  /** The day that the customer has chosen on this page. It stays when the event is loaded again. */
  chosenDay?: Id;
  reviewModal: boolean;
  count_active_bookings: number;
  /** The newest question about an event and about its days: only its answer counts. */
  newest: {details?: string; dates?: string};
};

const initialState: EventState = {
  loading: false,
  error: null,
  sections: [],
  filters: {dateRange: null},
  start: 0,
  end: EVENTS_A_PAGE,
  hasNextPage: true,
  selectedEvent: null,
  eventDetailsLoading: false,
  eventDetailsError: null,
  AvailableDates: null,
  ticketTypes: {},
  reviewModal: false,
  count_active_bookings: 0,
  newest: {},
};

export const isEvent = (item: EventSection['items'][number]): item is EventCard =>
  'event_slug' in item;

function dateFiltersOf(sections: EventSection[]): EventChip[] | null {
  const [first] = sections.find(({items_type}) => items_type === 'sort')?.items ?? [];
  return first && 'filters' in first ? first.filters : null;
}

/** Hearts follow a toggle in every list that shows the event. */
export function flipHeart(events: EventCard[], {arg}: {arg: {event_id: Id}}) {
  for (const event of events.filter(({id}) => isSameId(id, arg.event_id))) {
    event.is_favourite = !event.is_favourite;
  }
}

const eventSlice = createSlice({
  name: 'event',
  initialState,
  reducers: {
    clearEvents(state) {
      const {sections, start, end, hasNextPage} = initialState;
      Object.assign(state, {sections, start, end, hasNextPage});
    },
    clearSelectedEvent(state) {
      state.selectedEvent = null;
      state.AvailableDates = null;
      delete state.chosenDay;
    },
    setReviewEventModal(state, {payload}: PayloadAction<boolean>) {
      state.reviewModal = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getEventSectionsAction.pending, state => {
        state.loading = true;
        state.error = null;
      })
      .addCase(getEventSectionsAction.fulfilled, (state, {payload, meta}) => {
        const {start = 0, end = EVENTS_A_PAGE} = meta.arg;
        const {sections} = payload;
        const known = new Set(state.sections.map(({id}) => id));
        const added = start === 0 ? sections : sections.filter(({id}) => !known.has(id));
        state.loading = false;
        state.count_active_bookings = payload.count_active_bookings;
        if (start === 0 && sections.length > 0) {
          state.filters.dateRange = dateFiltersOf(sections);
        }
        state.sections = start === 0 ? sections : [...state.sections, ...added];
        state.hasNextPage = added.length > 0;
        Object.assign(state, {start, end});
      })
      .addCase(getEventSectionsAction.rejected, (state, {error}) => {
        state.loading = false;
        state.error = error.message || 'Failed to fetch events';
      })

      .addCase(favouriteUpdateAction.fulfilled, (state, {payload, meta}) => {
        if (!payload.data.success) {
          return;
        }
        const {selectedEvent} = state;
        flipHeart(
          [
            ...state.sections.flatMap(({items}) => items.filter(isEvent)),
            ...(selectedEvent?.similar_events ?? []),
          ],
          meta,
        );
        if (selectedEvent && isSameId(selectedEvent.header.id, meta.arg.event_id)) {
          selectedEvent.is_favourite = !selectedEvent.is_favourite;
        }
      })

      .addCase(getEventDetailsAction.pending, (state, {meta}) => {
        state.eventDetailsLoading = true;
        state.eventDetailsError = null;
        // A page never shows another event, nor the day that was chosen on a page before it.
        const {selectedEvent: held} = state;
        if (held?.event_slug !== meta.arg.event_slug || held.visit !== meta.arg.visit) {
          state.selectedEvent = null;
          state.AvailableDates = null;
          delete state.chosenDay;
          delete state.newest.dates;
        }
        state.newest.details = meta.requestId;
      })
      .addCase(getEventDetailsAction.fulfilled, (state, {payload, meta}) => {
        state.ticketTypes[meta.arg.event_slug] = payload.header.ticket_type;
        if (state.newest.details === meta.requestId) {
          const {available_dates, slots} = payload;
          const {event_slug, visit} = meta.arg;
          state.eventDetailsLoading = false;
          state.selectedEvent = {...payload, event_slug, visit};
          // The customer may have chosen another day since.
          const isOtherDay = available_dates.items.some(
            ({id, is_selected}) => isSameId(id, state.chosenDay) && !is_selected,
          );
          if (!isOtherDay) {
            state.AvailableDates = {available_dates, slots};
          }
        }
      })
      .addCase(getEventDetailsAction.rejected, (state, {error, meta}) => {
        if (state.newest.details === meta.requestId) {
          state.eventDetailsLoading = false;
          state.eventDetailsError = error.message || 'Failed to fetch event details';
        }
      })

      .addCase(getEventDetailsDateSlotsAction.pending, (state, {meta}) => {
        state.newest.dates = meta.requestId;
      })
      // A day that cannot be loaded leaves the event and the day before it: its caller says so.
      .addCase(getEventDetailsDateSlotsAction.fulfilled, (state, {payload, meta}) => {
        const isOpen = state.selectedEvent?.event_slug === meta.arg.event_slug;
        if (isOpen && state.newest.dates === meta.requestId) {
          state.AvailableDates = payload;
          state.chosenDay = meta.arg.date_id;
        }
      });
  },
});

export const {setReviewEventModal} = eventSlice.actions;

// No screen uses these.
export const {clearEvents, clearSelectedEvent} = eventSlice.actions;

export const selectEventState = joinStore(eventSlice);
