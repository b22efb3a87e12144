// Loading, filtering and paging, for whichever listing a control or sheet belongs to.
import {PlatformType} from '@/constants/enumerations';
import {FilterId, PAGE_LENGTH} from '@/constants/listing';
import type {ListingRequest} from '@/records/listing';
import {isCancelled} from '@/services/api/errors';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import type {AppDispatch, RootState} from '@/store/store';

import {
  isFilterResultLoding,
  restoreCopiedSelections,
  selectSortAndDefaultFilters,
  setFilterStartAction,
  setIsflatListRef,
} from './filterSlice';
import {homeListingThunks, initialResturantInfo} from './listingRequests';
import {type LandingName, LANDINGS} from './listings';
import type {Selections} from './selections';

/** Names a listing in plain data, so that a sheet's record can carry the one that opened it. */
export type ListingTarget = {
  name: LandingName | 'home';
  platformId: number;
  /** Goes into every request, such as the customer's position on the coffee landing. */
  extra?: Partial<ListingRequest>;
  /** The filter that the page's title speaks of. */
  titleFilterId?: number;
};

export const HOME_LISTING: ListingTarget = {name: 'home', platformId: PlatformType.RESTAURANT};

/** The home listing under the names of a landing. It shares the general landing's selections. */
const HOME = {
  selections: LANDINGS.general.selections,
  sortAndDefaultSelector: selectSortAndDefaultFilters,
  partition: ({filter}: RootState) => ({
    platformFilterStart: filter.filterStart,
    filterPlatformDataLength: filter.lastPageLength,
    listedBy: filter.listedBy,
  }),
  thunks: homeListingThunks,
  actions: {
    ...LANDINGS.general.actions,
    setPlatformFilterStartAction: setFilterStartAction,
    setIsPlatformflatListRef: setIsflatListRef,
    isFilterPlatformResultLoding: isFilterResultLoding,
  },
};

/** The selections, sections, requests and actions of a listing. */
export const listingOf = ({name}: Pick<ListingTarget, 'name'>) =>
  name === 'home' ? HOME : LANDINGS[name];

function bodyOf(
  target: ListingTarget,
  state: RootState,
  chosen: Selections = listingOf(target).selections(state),
): ListingRequest {
  return {
    ...initialResturantInfo(target.platformId),
    ...target.extra,
    filter_id: chosen.selectedFilterIds,
    filter_by: chosen.selectedFilterBy,
    cuisines: chosen.selectedCuisines,
  };
}

type Step = (dispatch: AppDispatch, getState: () => RootState) => Promise<void>;

/** For a failure that leaves the old vendors standing. Home's choice may wait below a landing by then. */
const takeChoiceBack =
  (target: ListingTarget) => (dispatch: AppDispatch, getState: () => RootState) => {
    const {actions, partition} = listingOf(target);
    const {listedBy} = partition(getState());
    dispatch(actions.isFilterPlatformResultLoding(false));
    if (target.name !== 'home') {
      dispatch(actions.restoreSelections(listedBy));
      dispatch(updateOutOfZone(listedBy.selectedFilterIds.includes(FilterId.OUT_OF_ZONE)));
    } else if (LANDINGS.general.partition(getState()).visit === null) {
      dispatch(actions.restoreSelections(listedBy));
    } else {
      dispatch(restoreCopiedSelections(listedBy));
    }
  };

/** Loads all sections, with what is chosen. Like the steps below, it rejects when it fails or is cancelled. */
export const loadListing =
  (target: ListingTarget, signal?: AbortSignal): Step =>
  async (dispatch, getState) => {
    const {thunks, actions, sortAndDefaultSelector} = listingOf(target);
    try {
      await dispatch(thunks.vendorList(bodyOf(target, getState()), {signal})).unwrap();
    } catch (error) {
      if (!isCancelled(error) && sortAndDefaultSelector(getState()).length > 0) {
        dispatch(takeChoiceBack(target));
      }
      throw error;
    }
    dispatch(actions.isFilterPlatformResultLoding(false));
  };

const isAnyChosen = ({selectedFilterIds, selectedFilterBy, selectedCuisines}: Selections) =>
  selectedFilterIds.length + selectedFilterBy.length + selectedCuisines.length > 0;

/** A landing that was loaded with a filter may have come without its banners, rails and products. */
const lacksSections = (target: ListingTarget, state: RootState) =>
  target.name !== 'home' &&
  isAnyChosen(LANDINGS[target.name].partition(state).loadedBy) &&
  !isAnyChosen(listingOf(target).selections(state));

/** An answer to a filter lacks what stands above the vendors, and any answer brings only the first products. */
const wouldShrink = (target: ListingTarget, state: RootState) =>
  isAnyChosen(listingOf(target).selections(state)) ||
  (target.name !== 'home' &&
    LANDINGS[target.name].partition(state).platformPaginatedProductsStart > PAGE_LENGTH);

/** Listings whose end was reached before the next page was there. A list at rest does not report it again. */
const atEnd = new Set<ListingTarget['name']>();

/**
 * Asks anew for what is listed, and leaves the customer at their place: for as many vendors as there are,
 * and for these alone where the whole page would come back shorter.
 */
export const renewListing =
  (target: ListingTarget, signal?: AbortSignal): Step =>
  async (dispatch, getState) => {
    const state = getState();
    const {thunks, actions, partition} = listingOf(target);
    const end = partition(state).platformFilterStart;
    const body = {...bodyOf(target, state), end, isRenewal: true} as const;
    try {
      await (wouldShrink(target, state)
        ? dispatch(thunks.sortList(body, {signal})).unwrap()
        : dispatch(thunks.vendorList(body, {signal})).unwrap());
    } catch (error) {
      if (!isCancelled(error)) {
        dispatch(takeChoiceBack(target));
      }
      throw error;
    }
    // It may have cancelled a reload that raised this.
    dispatch(actions.isFilterPlatformResultLoding(false));
    if (atEnd.has(target.name)) {
      void dispatch(loadNextPage(target)).catch(() => {});
    }
  };

type Reload = {scrollsToHead?: boolean; delivery_time?: number};

/**
 * Replaces the main list of vendors. Dispatch the change of selection first: a failure takes it back,
 * because the old vendors stand again.
 */
export const reloadListing =
  (target: ListingTarget, {scrollsToHead = true, ...more}: Reload = {}): Step =>
  async (dispatch, getState) => {
    const {thunks, actions} = listingOf(target);
    const request = lacksSections(target, getState())
      ? dispatch(loadListing(target))
      : dispatch(thunks.sortList({...bodyOf(target, getState()), ...more})).unwrap();
    dispatch(actions.isFilterPlatformResultLoding(true));
    if (scrollsToHead) {
      dispatch(actions.setIsPlatformflatListRef(true));
    }
    try {
      await request;
    } catch (error) {
      if (!isCancelled(error)) {
        dispatch(takeChoiceBack(target));
      }
      throw error;
    }
  };

const hasMoreVendors = (target: ListingTarget, state: RootState) =>
  listingOf(target).partition(state).filterPlatformDataLength >= PAGE_LENGTH;

export const selectHasNextPage = (state: RootState, target: ListingTarget) =>
  hasMoreVendors(target, state) ||
  (target.name !== 'home' && LANDINGS[target.name].partition(state).paginatedProductsHasMore);

/**
 * For the end of the list: the next page of vendors, then of products. Does nothing while the listing
 * waits for an answer. A start moves on only with success, so a failed page is asked for again.
 */
export const loadNextPage =
  (target: ListingTarget): Step =>
  async (dispatch, getState) => {
    const state = getState();
    const listing = listingOf(target);
    if (!selectHasNextPage(state, target)) {
      return;
    }
    atEnd.add(target.name);
    if (listing.thunks.isWaiting()) {
      return;
    }
    if (target.name === 'home' || hasMoreVendors(target, state)) {
      // Below a landing, home's renewal goes on here too, and what is chosen then is the landing's.
      const {platformFilterStart: start, listedBy} = listing.partition(state);
      const request = listing.thunks.loadMore({...bodyOf(target, state, listedBy), start});
      const page = await dispatch(request).unwrap();
      atEnd.delete(target.name);
      dispatch(listing.actions.setPlatformFilterStartAction(start + PAGE_LENGTH));
      // A list that has not grown does not report its end again.
      if (!page?.items.length) {
        await dispatch(loadNextPage(target));
      }
    } else {
      const {partition, thunks, actions} = LANDINGS[target.name];
      const {platformPaginatedProductsStart: start, loadedBy} = partition(state);
      const body = bodyOf(target, state, loadedBy);
      await dispatch(thunks.loadMorePaginatedProducts({...body, start})).unwrap();
      atEnd.delete(target.name);
      dispatch(actions.setPlatformPaginatedProductsStartAction(start + PAGE_LENGTH));
    }
  };
