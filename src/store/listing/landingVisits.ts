// Landings of one name share their partitions, and one can open over another. The one in front holds
// them; a covered one keeps a snapshot, to show it again at once.
import {PAGE_LENGTH} from '@/constants/listing';
import type {AppThunk, RootState} from '@/store/store';

import type {LandingState} from './landing';
import {type LandingName, LANDINGS} from './listings';
import type {Selections} from './selections';

export type LandingSnapshot = {landing: LandingState; selections: Selections};

export function snapshotOfLanding(state: RootState, name: LandingName): LandingSnapshot {
  const {partition, selections} = LANDINGS[name];
  const {selectedFilterIds, selectedFilterBy, selectedCuisines} = selections(state);
  return {
    landing: partition(state),
    selections: {selectedFilterIds, selectedFilterBy, selectedCuisines},
  };
}

type Visit = {
  /** The key of the landing's route. */
  visit: string;
  /** What it showed when it was covered. */
  snapshot?: LandingSnapshot;
  /** Its opener has chosen a tile for it. */
  isFilter?: boolean;
  /** The tile that its route names. */
  filterId?: number;
};

/** Gives a landing the partitions: empty, or as it left them. */
export const openListing =
  (name: LandingName, {visit, snapshot, isFilter = false, filterId}: Visit): AppThunk =>
  (dispatch, getState) => {
    const {thunks, actions, partition, selectedFilterIdsSelector} = LANDINGS[name];
    const coversAnother = partition(getState()).visit !== null;
    thunks.cancel();
    if (!coversAnother) {
      dispatch(actions.setListingCopyFiters({isCopy: true}));
    }
    const chosenBefore = isFilter || !coversAnother ? selectedFilterIdsSelector(getState()) : [];
    dispatch(actions.holdLanding({...snapshot?.landing, isFilterPlatormLoading: false, visit}));
    dispatch(
      actions.restoreSelections(
        snapshot?.selections ?? {
          selectedFilterIds: filterId ? [filterId] : chosenBefore,
          selectedFilterBy: [],
          selectedCuisines: [],
        },
      ),
    );
  };

/** Cancels the landing's requests and brings back what was chosen before it opened. */
export const closeListing =
  (name: LandingName): AppThunk =>
  (dispatch, getState) => {
    const {thunks, actions, homeIsLoadingSelector} = LANDINGS[name];
    thunks.cancel();
    dispatch(actions.releaseLanding());
    if (!homeIsLoadingSelector(getState())) {
      dispatch(actions.resetPlatformFilterAdapter());
    }
    dispatch(actions.resetListingFiltersAction());
    dispatch(actions.setListingCopyFiters({isCopy: false}));
    dispatch(actions.setPlatformFilterStartAction(PAGE_LENGTH));
    dispatch(actions.setPlatformPaginatedProductsStartAction(PAGE_LENGTH));
  };
