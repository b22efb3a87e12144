import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {EventCard} from '@/records/event';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {favouriteUpdateAction, searchEventsAction} from './eventRequests';
import {flipHeart} from './eventSlice';

export type EventSearchState = {
  search: string;
  /** The customer's own, newest first. */
  recent: string[];
  events: EventCard[];
  isLoading: boolean;
  error: string | null;
  /** The newest search: only its answer counts. None after the results were cleared. */
  newest: string | null;
};

const initialState: EventSearchState = {
  search: '',
  recent: [],
  events: [],
  isLoading: false,
  error: null,
  newest: null,
};

const MOST_RECENT = 5;

const eventSearchSlice = createSlice({
  name: 'eventSearch',
  initialState,
  reducers: {
    setSearchQuery(state, {payload}: PayloadAction<string>) {
      state.search = payload;
    },
    clearSearchResults: ({search, recent}) => ({...initialState, search, recent}),
    rememberSearch(state, {payload}: PayloadAction<string>) {
      const others = state.recent.filter(search => search !== payload);
      state.recent = [payload, ...others].slice(0, MOST_RECENT);
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(searchEventsAction.pending, (state, {meta}) => {
        state.newest = meta.requestId;
        state.isLoading = true;
        state.error = null;
      })
      .addCase(searchEventsAction.fulfilled, (state, {payload, meta}) => {
        if (state.newest === meta.requestId) {
          state.isLoading = false;
          state.events = payload.events;
        }
      })
      .addCase(searchEventsAction.rejected, (state, {error, meta}) => {
        if (state.newest === meta.requestId) {
          state.isLoading = false;
          state.events = [];
          state.error = error.message || 'Failed to search events';
        }
      })
      .addCase(favouriteUpdateAction.fulfilled, (state, {payload, meta}) => {
        if (payload.data.success) {
          flipHeart(state.events, meta);
        }
      });
  },
});

export const {setSearchQuery, clearSearchResults, rememberSearch} = eventSearchSlice.actions;

export const selectEventSearchState = joinStore(eventSearchSlice);
