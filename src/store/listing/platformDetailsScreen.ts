import {PlatformType} from '@/constants/enumerations';
import type {AppDispatch} from '@/store/store';

import {
  GROCERY_PLATFORM_ID,
  groceryPlatformFilterActions,
  MARKET_PLATFORM_ID,
  marketPlatformFilterActions,
  setSelectedFilterIdsAction,
} from './listingSlices';

/** The page of a vertical's listing. */
export function platformDetailsScreenForPlatformId(id?: PlatformType | string | null) {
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
    const {filter, groceryPlatformFilter, marketPlatformFilter} = getState();
    const [listing, select] =
      platformId === GROCERY_PLATFORM_ID
        ? [groceryPlatformFilter, groceryPlatformFilterActions.setListingSelectedFilterIdsAction]
        : platformId === MARKET_PLATFORM_ID
          ? [marketPlatformFilter, marketPlatformFilterActions.setListingSelectedFilterIdsAction]
          : [filter, setSelectedFilterIdsAction];
    // The action takes a selected filter back.
    if (filterId != null && !listing.selectedFilterIds.includes(filterId)) {
      dispatch(select(filterId));
    }
  });
}
