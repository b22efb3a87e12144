/*
 * Maps a vertical's id to the name of its screen, and puts a filter into that vertical's listing
 * state before the screen opens. Grocery and market keep their selections in partitions of their
 * own; any other id goes to the shared `filter`. The selector and the action are picked as a pair,
 * so that the check reads the same listing that the press changes.
 */
import {PlatformType} from '@/constants/enumerations';
import {GROCERY_PLATFORM_ID, MARKET_PLATFORM_ID} from '@/constants/listing';
import type {AppDispatch} from '@/store/store';

import {selectFilter, setSelectedFilterIdsAction} from './filterSlice';
import {
  groceryPlatformFilterActions,
  marketPlatformFilterActions,
  selectGroceryPlatformPartition,
  selectMarketPlatformPartition,
} from './scopedListingSlices';

/** The page of a vertical's listing. */
export function platformDetailsScreenForPlatformId(id?: PlatformType | string | null) {
  // Number lets a numeric string match like the number itself; undefined becomes NaN, which equals
  // no case and gets the default page.
  switch (Number(id)) {
    case GROCERY_PLATFORM_ID:
      return 'PlatformDetailsGrocery';
    case MARKET_PLATFORM_ID:
      return 'PlatformDetailsMarket';
    case PlatformType.PRIME:
      return 'PRIME_VERTICAL';
    default:
      return 'PlatformDetails';
  }
}

/** Selects a filter in a vertical's listing before that opens. */
export function dispatchPrefetchPlatformListingFilters(
  dispatch: AppDispatch,
  platformId: unknown,
  filterId?: number | null,
) {
  dispatch((_, getState) => {
    const [partition, select] =
      platformId === GROCERY_PLATFORM_ID
        ? [
            selectGroceryPlatformPartition,
            groceryPlatformFilterActions.setListingSelectedFilterIdsAction,
          ]
        : platformId === MARKET_PLATFORM_ID
          ? [
              selectMarketPlatformPartition,
              marketPlatformFilterActions.setListingSelectedFilterIdsAction,
            ]
          : [selectFilter, setSelectedFilterIdsAction];
    // The action takes a selected filter back.
    if (filterId != null && !partition(getState()).selectedFilterIds.includes(filterId)) {
      // With [9] selected, a second press on 9 would give [], so an id already there is left
      // alone.
      dispatch(select(filterId));
    }
  });
}
