import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {PlatformType} from '@/constants/enumerations';
import {signedOut} from '@/store/auth/signedOut';

/** These two verticals have listings of their own; the others share the general one. */
export const GROCERY_PLATFORM_ID = PlatformType.GROCERY;
export const MARKET_PLATFORM_ID = PlatformType.MARKET;

/** With this filter selected, further ones add up; otherwise a new one replaces the others. */
const ADDS_UP = 205;

export type ListingState = {selectedFilterIds: number[]};

const initialState: ListingState = {selectedFilterIds: []};

/** A press on a filter selects it; a second one takes it back. */
function pressFilter(state: ListingState, {payload: id}: PayloadAction<number | null | undefined>) {
  if (id === null || id === undefined) {
    return;
  }
  const {selectedFilterIds: selected} = state;
  if (selected.includes(id)) {
    state.selectedFilterIds = selected.filter(other => other !== id);
  } else {
    state.selectedFilterIds = selected.includes(ADDS_UP) ? [...selected, id] : [id];
  }
}

// The home listing waits to be loaded: at the start, and after each change of the delivery place.
const initialFilter = {...initialState, homeIsLoading: true};

const filterSlice = createSlice({
  name: 'filter',
  initialState: initialFilter,
  reducers: {
    setSelectedFilterIdsAction: pressFilter,
    setHomeIsLoading(state, {payload}: PayloadAction<boolean>) {
      state.homeIsLoading = payload;
    },
    resetFilterStatesAction(state) {
      state.selectedFilterIds = [];
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialFilter);
  },
});

const buildScopedListingSlice = (name: string) =>
  createSlice({
    name,
    initialState,
    reducers: {setListingSelectedFilterIdsAction: pressFilter},
    extraReducers: builder => {
      builder.addCase(signedOut, () => initialState);
    },
  });

const grocerySlice = buildScopedListingSlice('groceryPlatformFilter');
const marketSlice = buildScopedListingSlice('marketPlatformFilter');

export const {setSelectedFilterIdsAction, setHomeIsLoading, resetFilterStatesAction} =
  filterSlice.actions;
export const groceryPlatformFilterActions = grocerySlice.actions;
export const marketPlatformFilterActions = marketSlice.actions;

export const filterReducer = filterSlice.reducer;
export const groceryPlatformFilterReducer = grocerySlice.reducer;
export const marketPlatformFilterReducer = marketSlice.reducer;
