import {createSlice} from '@reduxjs/toolkit';

import type {EventCategory} from '@/records/event';
import type {ReplyOf} from '@/records/route';
import type {eventFilter} from '@/records/routes/events';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {buildEventFilterRequestId, type EventFilterParams} from './eventFilterRequest';
import {favouriteUpdateAction, getDateRangeEventSectionsAction} from './eventRequests';
import {flipHeart} from './eventSlice';

type Answer = ReplyOf<typeof eventFilter>;

export type EventDateFilterState = {
  startDate: string | null;
  endDate: string | null;
  /** Of the last answer. */
  categoryNames: EventCategory[];
  filters: Answer['filters'];
  /** Answers by their wishes, so that a filter chosen again shows at once. */
  requests: Record<string, Answer>;
};

const initialState: EventDateFilterState = {
  startDate: null,
  endDate: null,
  categoryNames: [],
  filters: [],
  requests: {},
};

const eventDateFilterSlice = createSlice({
  name: 'eventDateFilter',
  initialState,
  reducers: {
    resetEventDateFilter: () => initialState,
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getDateRangeEventSectionsAction.fulfilled, (state, {payload, meta}) => {
        state.startDate = payload.startDate ?? null;
        state.endDate = payload.endDate ?? null;
        state.filters = payload.filters;
        if (payload.categories.length > 0) {
          state.categoryNames = payload.categories;
        }
        state.requests[buildEventFilterRequestId(meta.arg)] = payload;
      })
      .addCase(favouriteUpdateAction.fulfilled, (state, {payload, meta}) => {
        if (payload.data.success) {
          flipHeart(
            Object.values(state.requests).flatMap(({events}) => events),
            meta,
          );
        }
      });
  },
});

// No screen uses this one.
export const {resetEventDateFilter} = eventDateFilterSlice.actions;

export const selectEventDateFilterState = joinStore(eventDateFilterSlice);

/** The answer to exactly these wishes. */
export const selectEventFilterCachedResponse = (state: object, params: EventFilterParams) =>
  selectEventDateFilterState(state).requests[buildEventFilterRequestId(params)];
