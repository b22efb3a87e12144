import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {BannerInteraction} from '@/services/analytics/bannerAttribution';

const ATTRIBUTION_WINDOW_MS = 24 * 60 * 60 * 1000;

/** The banners that may get the credit for the next order. */
export type InteractionsState = {interactions: BannerInteraction[]};

const initialState: InteractionsState = {interactions: []};

/** One record for each banner: the first interaction with it stands. */
function uniqueInteractions(
  held: BannerInteraction[],
  added: BannerInteraction,
): BannerInteraction[] {
  const isNew = added.banner_id && !held.some(({banner_id}) => banner_id === added.banner_id);
  return isNew ? [...held, added] : held;
}

export function isWithinAttributionWindow(
  {timestamp = ''}: BannerInteraction,
  now = Date.now(),
): boolean {
  const age = now - Date.parse(timestamp);
  return age >= 0 && age < ATTRIBUTION_WINDOW_MS;
}

const interactionsSlice = createSlice({
  name: 'interactions',
  initialState,
  reducers: {
    addInteraction: {
      prepare: (banner: BannerInteraction) => ({
        payload: {...banner, timestamp: new Date().toISOString()},
      }),
      reducer(state, {payload}: PayloadAction<BannerInteraction>) {
        state.interactions = uniqueInteractions(state.interactions, payload);
      },
    },
    clearInteraction: () => initialState,
    removeExpiredInteractions: {
      prepare: () => ({payload: Date.now()}),
      reducer(state, {payload: now}: PayloadAction<number>) {
        state.interactions = state.interactions.filter(banner =>
          isWithinAttributionWindow(banner, now),
        );
      },
    },
  },
});

export const {addInteraction, clearInteraction, removeExpiredInteractions} =
  interactionsSlice.actions;
export const interactionsReducer = interactionsSlice.reducer;
