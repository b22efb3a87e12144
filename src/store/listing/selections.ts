import type {PayloadAction} from '@reduxjs/toolkit';

import {FilterId} from '@/constants/listing';
import type {FilterBy, ListingRequest} from '@/records/listing';

/** What the customer has chosen above a listing. */
export type Selections = {
  selectedFilterIds: number[];
  selectedFilterBy: FilterBy[];
  selectedCuisines: number[];
};

/** What a request for a listing has asked by. */
export const askedBy = ({filter_id, filter_by, cuisines}: ListingRequest): Selections => ({
  selectedFilterIds: filter_id,
  selectedFilterBy: filter_by,
  selectedCuisines: cuisines,
});

export type SelectionState = Selections & {
  /** What was chosen before a landing opened; it comes back when the landing closes. */
  copySelectedFilterBy: FilterBy[];
  copySelectedCuisines: number[];
  /** The list is to scroll to its head. */
  isflatListRef: boolean;
  /** The listing is to be loaded again: at the start, and for another customer or place. */
  homeIsLoading: boolean;
};

export const initialSelections: SelectionState = {
  selectedFilterIds: [],
  selectedFilterBy: [],
  selectedCuisines: [],
  copySelectedFilterBy: [],
  copySelectedCuisines: [],
  isflatListRef: false,
  homeIsLoading: true,
};

/** The chosen tiles after a press on one. */
export function withFilterId(chosen: number[], id: number | null | undefined): number[] {
  if (id === null || id === undefined) {
    return chosen;
  }
  if (chosen.includes(id)) {
    return chosen.filter(other => other !== id);
  }
  return chosen.includes(FilterId.OUT_OF_ZONE) ? [...chosen, id] : [id];
}

/** The chosen chips after a press on a chip, or on one of its options. */
export function withFilterBy(chosen: FilterBy[], {id, item_id}: FilterBy): FilterBy[] {
  const held = chosen.find(entry => entry.id === id);
  if (!held) {
    return [...chosen, item_id ? {id, item_id} : {id}];
  }
  return item_id && item_id !== held.item_id
    ? chosen.map(entry => (entry.id === id ? {id, item_id} : entry))
    : chosen.filter(entry => entry.id !== id);
}

/** The reducers of every partition that holds selections. Each gives them its own names. */
export const selecting = {
  pressFilterId: (state: SelectionState, {payload}: PayloadAction<number | null | undefined>) => {
    state.selectedFilterIds = withFilterId(state.selectedFilterIds, payload);
  },
  pressFilterBy: (state: SelectionState, {payload}: PayloadAction<FilterBy>) => {
    state.selectedFilterBy = withFilterBy(state.selectedFilterBy, payload);
  },
  setCuisines: (state: SelectionState, {payload}: PayloadAction<number[] | undefined>) => {
    state.selectedCuisines = payload ?? [];
  },
  setCuisine: (state: SelectionState, {payload}: PayloadAction<{id: number}>) => {
    state.selectedCuisines = [payload.id];
  },
  restore: (state: SelectionState, {payload}: PayloadAction<Selections>) => {
    Object.assign(state, payload);
  },
  /** For the page below the landing that shows its own selections now. */
  restoreCopy: (state: SelectionState, {payload}: PayloadAction<Selections>) => {
    state.copySelectedFilterBy = payload.selectedFilterBy;
    state.copySelectedCuisines = payload.selectedCuisines;
  },
  clearFilterIds: (state: SelectionState) => {
    state.selectedFilterIds = [];
  },
  clear: (state: SelectionState) => {
    state.selectedFilterIds = [];
    state.selectedFilterBy = [];
    state.selectedCuisines = [];
    state.isflatListRef = false;
  },
  copy: (state: SelectionState, {payload}: PayloadAction<{isCopy: boolean}>) => {
    if (payload.isCopy) {
      state.copySelectedFilterBy = state.selectedFilterBy;
      state.copySelectedCuisines = state.selectedCuisines;
    } else {
      state.selectedFilterBy = state.copySelectedFilterBy;
      state.selectedCuisines = state.copySelectedCuisines;
    }
  },
  setHomeIsLoading: (state: SelectionState, {payload}: PayloadAction<boolean>) => {
    state.homeIsLoading = payload;
  },
};
