// The steps of the app-wide search. Each request rejects when it fails or is cancelled.
import {ARABIC, ENGLISH, PlatformType} from '@/constants/enumerations';
import {FilterId} from '@/constants/listing';
import {isRTL} from '@/device/direction';
import type {SearchRequest, SearchScope} from '@/records/routes/search';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {isGcc} from '@/store/country/market';
import {listingOf} from '@/store/listing/listingSteps';
import type {AppThunk, RootState} from '@/store/store';
import {readRequestPlace} from '@/store/vendor/vendorRequestParams';

import {isOutOfZoneChosen, withSelected} from './filterRules';
import {initialSearchAction, MainSearchAction} from './searchRequests';
import {
  endVisit,
  resetSearchState,
  selectSearch,
  setSearchLoading,
  setSelectOutOfZone,
  showVisit,
  updateSearchFilters,
} from './searchSlice';

const PRODUCT_SEARCH_FLAG = 'market-product-search';
const GLOBAL_EVENTS = {
  performed: 'Global_Search_Performed',
  zeroResults: 'Global_Search_Zero_Results',
};
const PLATFORM_EVENTS = {
  performed: 'Platform_Search_Performed',
  zeroResults: 'Platform_Search_Zero_Results',
};

export const languageId = () => (isRTL() ? ARABIC : ENGLISH);

/** A global search follows its chip, null being all verticals; any other the current vertical. */
export const scopeOf = (state: RootState, isGlobal: boolean, chip: number | null): SearchScope => ({
  platform_id: isGlobal ? chip : Number(state.platform.platform_id),
  its_from_landing_page: isGlobal && chip === null,
});

async function bodyOf(getState: () => RootState, scope: SearchScope): Promise<SearchRequest> {
  return {
    ...(await readRequestPlace(getState)),
    ...(isGcc(getState()) && {latitude: 0, longitude: 0}),
    ...scope,
    applied_filters: [],
    search: '',
    language_id: languageId(),
    isSearchTerm: false,
  };
}

function isListingOutOfZone(state: RootState, platformId: number | null) {
  const name =
    platformId === PlatformType.GROCERY
      ? 'grocery'
      : platformId === PlatformType.MARKET
        ? 'market'
        : 'general';
  return listingOf({name}).selections(state).selectedFilterIds.includes(FilterId.OUT_OF_ZONE);
}

/** A page that comes back into view finds its results and filters as it left them. */
export const enterSearch =
  (visit: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(showVisit(visit));
    if (isOutOfZoneChosen(selectSearch(getState()).Search_filters)) {
      dispatch(updateOutOfZone(true));
    }
  };

/** A page closes after its animation: another search may have the partition by then. */
export const leaveSearch =
  (visit: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(endVisit(visit));
    if (selectSearch(getState()).visit === null) {
      dispatch(updateOutOfZone(false));
      dispatch(resetSearchState());
    }
  };

/** Brings the terms and both rows of chips. */
export const initialSearch =
  (scope: SearchScope, signal: AbortSignal): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(setSelectOutOfZone(isListingOutOfZone(getState(), scope.platform_id)));
    await dispatch(initialSearchAction(await bodyOf(getState, scope), {signal})).unwrap();
  };

/** The assistant's search: its filters apply whether or not they have chips, and it records nothing. */
export const readySearch =
  (
    scope: SearchScope,
    search: string,
    keys: string[],
    signal: AbortSignal,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(updateSearchFilters(withSelected(selectSearch(getState()).Search_filters, keys)));
    const body = {...(await bodyOf(getState, scope)), applied_filters: keys, search};
    await dispatch(MainSearchAction(body, {signal})).unwrap();
  };

export type Query = {
  text: string;
  isGlobal: boolean;
  scope: SearchScope;
  filterKeys: string[];
  isSearchTerm: boolean;
  /** Of the suggestion or term that was tapped, from 0. */
  position: number;
  /** The customer has not searched again: it is not recorded. */
  isRenewal: boolean;
};

const searchesProducts = ({splash}: RootState, {platform_id}: SearchScope) =>
  platform_id === PlatformType.MARKET &&
  splash.productSearchVerticals.includes(PlatformType.MARKET) &&
  AnalyticService.getVariantValue(PRODUCT_SEARCH_FLAG) === 'on';

export const MainSearch =
  (query: Query, signal: AbortSignal): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {text, scope, isSearchTerm} = query;
    const names = query.isGlobal ? GLOBAL_EVENTS : PLATFORM_EVENTS;
    const event = {
      'Screen Name': 'SearchVendor',
      suggestion_text: text,
      search_position: query.position + 1,
      platform_id: scope.platform_id ?? 0,
    };
    const body: SearchRequest = {
      ...(await bodyOf(getState, scope)),
      applied_filters: query.filterKeys,
      search: text,
      isSearchTerm,
      ...(searchesProducts(getState(), scope) && {search_type: 'product'}),
    };
    const answer = dispatch(MainSearchAction(body, {signal}));
    if (query.isRenewal) {
      // The old results stand meanwhile, and the chips above them stay in use.
      dispatch(setSearchLoading(false));
    } else {
      AnalyticService.recordEvent(names.performed, null, event);
    }
    const {data} = await answer.unwrap();
    if (data.items?.length === 0 && !query.isRenewal) {
      AnalyticService.recordEvent(names.zeroResults, null, {
        ...event,
        results_count: 0,
      });
    }
  };
