// What happens to a landing's partitions when it closes, or when another landing opens over it.
import {PAGE_LENGTH} from '@/constants/listing';
import type {AppDispatch, RootState} from '@/store/store';

import {restoreSelections} from './filterSlice';
import type {LandingState} from './landing';
import {type LandingName, LANDINGS} from './listings';
import {restoreLanding} from './platformFilterSlice';
import type {Selections} from './selections';

/** Cancels the landing's requests and brings back what was chosen before it opened. */
export const closeListing =
  (name: LandingName, {keepsFilters = false} = {}) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const {thunks, actions, homeIsLoadingSelector} = LANDINGS[name];
    thunks.cancel();
    if (!keepsFilters) {
      if (!homeIsLoadingSelector(getState())) {
        dispatch(actions.resetPlatformFilterAdapter());
      }
      dispatch(actions.resetListingFiltersAction());
      dispatch(actions.setListingCopyFiters({isCopy: false}));
    }
    dispatch(actions.setPlatformFilterStartAction(PAGE_LENGTH));
    dispatch(actions.setPlatformPaginatedProductsStartAction(PAGE_LENGTH));
  };

export type LandingSnapshot = {landing: LandingState; selections: Selections};

/** General landings share their partitions. One that is covered keeps this, to show it again at once. */
export function snapshotOfLanding(state: RootState): LandingSnapshot {
  const {selectedFilterIds, selectedFilterBy, selectedCuisines} = state.filter;
  return {
    landing: LANDINGS.general.partition(state),
    selections: {selectedFilterIds, selectedFilterBy, selectedCuisines},
  };
}

export const showSnapshot =
  ({landing, selections}: LandingSnapshot) =>
  (dispatch: AppDispatch) => {
    LANDINGS.general.thunks.cancel();
    dispatch(restoreLanding({...landing, isFilterPlatormLoading: false}));
    dispatch(restoreSelections(selections));
  };
