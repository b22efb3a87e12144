/*
 * Builds the grocery and market listing partitions from one recipe, so that both behave alike but
 * share no state. Each joins a landing with its own selections, and takes its reducers from
 * `landing` and `selections`. Answers reach a partition by request prefix and platform id, while
 * signing out and the shared reload signal reach both. The exported names differ per vertical
 * because callers must pair a partition's selector with that partition's actions.
 */
import {createSlice} from '@reduxjs/toolkit';

import {GROCERY_PLATFORM_ID, MARKET_PLATFORM_ID} from '@/constants/listing';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {setHomeIsLoading} from './filterSlice';
import {addLandingResults, initialLanding, landingReducers, type LandingState} from './landing';
import type {LandingPrefix} from './listingRequests';
import {sectionsSelector} from './sections';
import {initialSelections, selecting, type SelectionState} from './selections';

/** A landing that keeps its selections to itself. */
export type ScopedListingState = LandingState & SelectionState;

const initialState: ScopedListingState = {...initialLanding, ...initialSelections};

/** It knows its requests by their prefix, so that a banner can choose a filter without loading them. */
function buildScopedListingSlice(name: string, prefix: LandingPrefix, platformId: number) {
  // The name becomes the prefix of the action types, so a press in one vertical never runs the
  // other's reducer although both use the same functions.
  const slice = createSlice({
    name,
    initialState,
    reducers: {
      ...landingReducers,
      restoreSelections: selecting.restore,
      resetListingFiltersAction: selecting.clear,
      updateListingFselectedFilterIdsAction: selecting.clearFilterIds,
      setListingHomeIsLoading: selecting.setHomeIsLoading,
      setListingCopyFiters: selecting.copy,
      setListingSelectedFilterIdsAction: selecting.pressFilterId,
      setListingSelectedFilterByAction: selecting.pressFilterBy,
      setListingSelectedCuisineAction: selecting.setCuisine,
      setListingSelectedCuisinesAction: selecting.setCuisines,
    },
    extraReducers: builder => {
      builder
        .addCase(signedOut, () => initialState)
        // Another customer or place outdates every listing, and only `filter` is told.
        .addCase(setHomeIsLoading, (state, {payload}) => {
          // The shared flag can only raise this one: true stays true when the payload is false.
          // Otherwise, the end of loading in `filter` would cancel a reload still due here.
          // setListingHomeIsLoading lowers it.
          state.homeIsLoading ||= payload;
        });
      addLandingResults(builder, prefix, id => id === platformId);
    },
  });
  // The sections selector is built on this same selector, so both read one partition.
  const selectPartition = joinStore(slice);
  return {
    actions: slice.actions,
    selectPartition,
    platformSelectSortAndDefaultFilters: sectionsSelector(selectPartition),
  };
}

export const {
  actions: groceryPlatformFilterActions,
  selectPartition: selectGroceryPlatformPartition,
  platformSelectSortAndDefaultFilters: groceryPlatformSelectSortAndDefaultFilters,
} = buildScopedListingSlice('groceryPlatformFilter', 'platformListingGrocery', GROCERY_PLATFORM_ID);

export const {
  actions: marketPlatformFilterActions,
  selectPartition: selectMarketPlatformPartition,
  platformSelectSortAndDefaultFilters: marketPlatformSelectSortAndDefaultFilters,
} = buildScopedListingSlice('marketPlatformFilter', 'platformListingMarket', MARKET_PLATFORM_ID);
