// The records through which screens reach a listing without knowing which partitions hold it.
import type {UnknownAction} from '@reduxjs/toolkit';

import {GROCERY_PLATFORM_ID, MARKET_PLATFORM_ID} from '@/constants/listing';
import type {ListingSection} from '@/records/listing';
import {selectPlatformId} from '@/store/platform/platformSlice';
import type {RootState} from '@/store/store';

import * as filter from './filterSlice';
import type {LandingState} from './landing';
import {
  groceryPlatformListingThunks,
  type LandingThunks,
  marketPlatformListingThunks,
  platformListingThunks,
} from './listingRequests';
import {
  platformFilterActions,
  platformSelectSortAndDefaultFilters,
  selectPlatformFilter,
} from './platformFilterSlice';
import * as scoped from './scopedListingSlices';
import type {SelectionState} from './selections';

type Selector<Value> = (state: RootState) => Value;
type ScopedActions = typeof scoped.groceryPlatformFilterActions;

export type ListingActions = {
  [Name in keyof ScopedActions]: (...given: Parameters<ScopedActions[Name]>) => UnknownAction;
};

export type LandingName = 'general' | 'grocery' | 'market';

export type PlatformListingConfig = {
  name: LandingName;
  platformId: number;
  selectPartition: Selector<scoped.ScopedListingState>;
  sortAndDefaultSelector: Selector<ListingSection[]>;
  thunks: LandingThunks;
  actions: ListingActions;
};

export const groceryPlatformListingConfig: PlatformListingConfig = {
  name: 'grocery',
  platformId: GROCERY_PLATFORM_ID,
  selectPartition: scoped.selectGroceryPlatformPartition,
  sortAndDefaultSelector: scoped.groceryPlatformSelectSortAndDefaultFilters,
  thunks: groceryPlatformListingThunks,
  actions: scoped.groceryPlatformFilterActions,
};

export const marketPlatformListingConfig: PlatformListingConfig = {
  name: 'market',
  platformId: MARKET_PLATFORM_ID,
  selectPartition: scoped.selectMarketPlatformPartition,
  sortAndDefaultSelector: scoped.marketPlatformSelectSortAndDefaultFilters,
  thunks: marketPlatformListingThunks,
  actions: scoped.marketPlatformFilterActions,
};

const generalActions: ListingActions = {
  ...platformFilterActions,
  restoreSelections: filter.restoreSelections,
  resetListingFiltersAction: filter.resetFilterStatesAction,
  updateListingFselectedFilterIdsAction: filter.updateFselectedFilterIdsAction,
  setListingHomeIsLoading: filter.setHomeIsLoading,
  setListingCopyFiters: filter.setCopyFiters,
  setListingSelectedFilterIdsAction: filter.setSelectedFilterIdsAction,
  setListingSelectedFilterByAction: filter.setSelectedFilterByAction,
  setListingSelectedCuisineAction: filter.setSelectedCuisineAction,
  setListingSelectedCuisinesAction: filter.setSelectedCuisinesAction,
};

function buildListingHelper(scope?: PlatformListingConfig) {
  const partition: Selector<LandingState> = scope?.selectPartition ?? selectPlatformFilter;
  const selections: Selector<SelectionState> = scope?.selectPartition ?? filter.selectFilter;
  const selectedCuisinesSelector = (state: RootState) => selections(state).selectedCuisines;
  return {
    name: scope?.name ?? 'general',
    isScoped: scope !== undefined,
    scopedPlatformId: scope?.platformId,
    platformIdSelector: (state: RootState): number => scope?.platformId ?? selectPlatformId(state),
    partition,
    selections,
    sortAndDefaultSelector: scope?.sortAndDefaultSelector ?? platformSelectSortAndDefaultFilters,
    appAnnouncementSelector: (state: RootState) => partition(state).app_announcement,
    filterPlatformDataLengthSelector: (state: RootState) =>
      partition(state).filterPlatformDataLength,
    isPlatformflatListRefSelector: (state: RootState) => partition(state).isPlatformflatListRef,
    selectedCuisinesSelector,
    listingSelectedCuisinesSelector: selectedCuisinesSelector,
    selectedFilterBySelector: (state: RootState) => selections(state).selectedFilterBy,
    selectedFilterIdsSelector: (state: RootState) => selections(state).selectedFilterIds,
    homeIsLoadingSelector: (state: RootState) => selections(state).homeIsLoading,
    thunks: scope?.thunks ?? platformListingThunks,
    actions: scope?.actions ?? generalActions,
  };
}
export type ListingHelper = ReturnType<typeof buildListingHelper>;

export const LANDINGS: Record<LandingName, ListingHelper> = {
  general: buildListingHelper(),
  grocery: buildListingHelper(groceryPlatformListingConfig),
  market: buildListingHelper(marketPlatformListingConfig),
};
