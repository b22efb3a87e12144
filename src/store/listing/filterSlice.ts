import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {PAGE_LENGTH} from '@/constants/listing';
import type {ListingRequest, Section} from '@/records/listing';
import {signedOut} from '@/store/auth/signedOut';
import {fulfilled} from '@/store/outcomes';

import {favouriteRemoved, heartChanged, setHeart} from './hearts';
import type {getResturantListAction, getSorttListAction, loadMoreAction} from './listingRequests';
import {
  appendPage,
  isDefaultVendors,
  isSortRow,
  keyOf,
  nextStart,
  noSections,
  removeSections,
  replaceSections,
  replaceVendors,
  type Sections,
  sectionsSelector,
} from './sections';
import {
  askedBy,
  initialSelections,
  selecting,
  type Selections,
  type SelectionState,
} from './selections';

/** The home listing, and the selections that it shares with the general landing. */
export type FilterState = Sections &
  SelectionState & {
    default_unique_key: string;
    sort_unique_key: string;
    isFilterLoading: boolean;
    filterStart: number;
    /** Entries of the page that came last; a short one is the end. */
    lastPageLength: number;
    /** What the listed vendors were chosen by. */
    listedBy: Selections;
    /** Goes up with every other customer or place. Landings load anew by it, and leave home its mark. */
    edition: number;
  };

const initialState: FilterState = {
  ...noSections,
  ...initialSelections,
  default_unique_key: '',
  sort_unique_key: '',
  isFilterLoading: false,
  filterStart: PAGE_LENGTH,
  lastPageLength: 0,
  listedBy: {selectedFilterIds: [], selectedFilterBy: [], selectedCuisines: []},
  edition: 0,
};

const RELOAD = 'filter/sortList';

function endWithVendors(state: FilterState, request: ListingRequest, vendors?: Section) {
  state.isFilterLoading = false;
  state.lastPageLength = vendors?.sentCount ?? 0;
  state.filterStart = nextStart(request.end, vendors);
  state.listedBy = askedBy(request);
}

const filterSlice = createSlice({
  name: 'filter',
  initialState,
  reducers: {
    setSelectedFilterIdsAction: selecting.pressFilterId,
    setSelectedFilterByAction: selecting.pressFilterBy,
    setSelectedCuisinesAction: selecting.setCuisines,
    setSelectedCuisineAction: selecting.setCuisine,
    resetFilterStatesAction: selecting.clear,
    updateFselectedFilterIdsAction: selecting.clearFilterIds,
    setCopyFiters: selecting.copy,
    setHomeIsLoading(state, {payload}: PayloadAction<boolean>) {
      state.homeIsLoading = payload;
      state.edition += payload ? 1 : 0;
    },
    resetFilterAdapter: removeSections,
    restoreSelections: selecting.restore,
    restoreCopiedSelections: selecting.restoreCopy,
    setFilterStartAction(state, {payload}: PayloadAction<number>) {
      state.filterStart = payload;
    },
    setIsflatListRef(state, {payload}: PayloadAction<boolean>) {
      state.isflatListRef = payload;
    },
    isFilterResultLoding(state, {payload}: PayloadAction<boolean>) {
      state.isFilterLoading = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, ({edition}) => ({...initialState, edition: edition + 1}))
      .addMatcher(
        fulfilled<typeof getResturantListAction>('filter/resturantList'),
        (state, {payload, meta}) => {
          const stored = replaceSections(state, payload.app_categories);
          state.default_unique_key = keyOf(stored, isDefaultVendors);
          state.sort_unique_key = keyOf(stored, isSortRow);
          endWithVendors(state, meta.arg, state.entities[state.default_unique_key]);
        },
      )
      .addMatcher(fulfilled<typeof getSorttListAction>(RELOAD), (state, {payload, meta}) => {
        if (!meta.arg.isOwnList) {
          state.default_unique_key = replaceVendors(state, state.default_unique_key, payload);
          endWithVendors(state, meta.arg, payload);
        }
      })
      .addMatcher(fulfilled<typeof loadMoreAction>('filter/loadMore'), (state, {payload}) => {
        appendPage(state, state.default_unique_key, payload);
        state.lastPageLength = payload?.sentCount ?? 0;
      })
      .addMatcher(heartChanged, (state, {payload}) =>
        setHeart(state, payload.id, payload.favStatus),
      )
      .addMatcher(favouriteRemoved, (state, {meta}) => setHeart(state, meta.arg.vendor_id, 0));
  },
});

export const {
  setSelectedFilterIdsAction,
  setSelectedFilterByAction,
  setSelectedCuisinesAction,
  setSelectedCuisineAction,
  resetFilterStatesAction,
  updateFselectedFilterIdsAction,
  setCopyFiters,
  setHomeIsLoading,
  restoreSelections,
  restoreCopiedSelections,
  setFilterStartAction,
  setIsflatListRef,
  isFilterResultLoding,
} = filterSlice.actions;

// No screen uses this one.
export const {resetFilterAdapter} = filterSlice.actions;

export const filterReducer = filterSlice.reducer;

export const selectFilter = (state: {filter: FilterState}) => state.filter;
export const selectSortAndDefaultFilters = sectionsSelector(selectFilter);
/** No screen uses it. */
export const selectSelectedCuisinesSelector = (state: {filter: FilterState}) =>
  state.filter.selectedCuisines;
