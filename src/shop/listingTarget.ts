import {createContext, use, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {ChipId, FilterId} from '@/constants/listing';
import type {SortGroup} from '@/records/listingEntries';
import {defaultErrorText, isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  HOME_LISTING,
  listingOf,
  type ListingTarget,
  reloadListing,
} from '@/store/listing/listingSteps';
import {isDefaultVendors} from '@/store/listing/sections';
import {setCuisinesModalAction} from '@/store/modal/modalSlice';
import type {RootState} from '@/store/store';

/** The listing that chips, tiles and cuisines filter: the landing around them, or else home's. */
export const ListingTargetContext = createContext(HOME_LISTING);

export const useListingTarget = () => use(ListingTargetContext);

/** False round a landing that another one covers: the store's listing is the other one's then. */
export const ListingHeldContext = createContext(true);

/**
 * What the store holds of the listing around. A covered landing goes on showing its own: rows that
 * change their height then would bring it back to another place.
 */
export function useListingValue<Value>(select: (state: RootState) => Value): Value {
  const isHeld = use(ListingHeldContext);
  const readState = useReadState();
  const [kept, keep] = useState(() => ({value: select(readState())}));
  const value = useAppSelector(state => (isHeld ? select(state) : kept.value));
  if (value !== kept.value) {
    keep({value});
  }
  return value;
}

/** Vendors from beyond the delivery zone are listed. */
export function useIsOutOfZone(target: ListingTarget) {
  const {selections} = listingOf(target);
  return useListingValue(state =>
    selections(state).selectedFilterIds.includes(FilterId.OUT_OF_ZONE),
  );
}

/** The main list around shows only vendors to collect from. The rows beside it are not filtered. */
export function useIsTakeAwayChosen() {
  const {selections} = listingOf(useListingTarget());
  return useListingValue(state =>
    selections(state).selectedFilterBy.some(({id}) => id === ChipId.TAKE_AWAY),
  );
}

/** Gives the function that tells of a failed request while the former list stays in view. */
export function useListingFailure() {
  const {openSnackbar} = useSnackbar();
  return (error: unknown) => {
    if (!isCancelled(error)) {
      openSnackbar({variant: 'error', message: replyText(error, defaultErrorText())});
    }
  };
}

/** What every control of a listing needs. Dispatch the change of selection, then reload. */
export function useListingControls(target: ListingTarget) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const tellFailure = useListingFailure();
  const {selections, actions, sortAndDefaultSelector} = listingOf(target);

  const reload = (how?: Parameters<typeof reloadListing>[1]) =>
    void dispatch(reloadListing(target, how)).catch(tellFailure);

  return {
    selections,
    actions,
    sortAndDefaultSelector,
    reload,
    /** Before the vendors have come, their own load brings the choice along. */
    reloadIfListed: () => {
      if (sortAndDefaultSelector(readState()).some(isDefaultVendors)) {
        reload();
      }
    },
    openCuisines: (groups: SortGroup[]) => {
      dispatch(
        setCuisinesModalAction({
          filtersItems: groups.find(group => group.filters) ?? null,
          cusinesItems: groups.find(group => group.cuisines) ?? null,
          sliderItems: groups.find(group => group.sliderLabels) ?? null,
          cuisinesListing: target,
          isCuisinesModalOpen: true,
        }),
      );
    },
  };
}
