import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';

import {useIsLate} from '@/hooks/useIsLate';
import {searchBody} from '@/screens/flights/pieces/searchBody';
import {getFlightsLoadMoreAction, getFlightsSearchAction} from '@/store/flights/flightRequests';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {shownFlights} from './shownFlights';

/** The order in which the back end sends the offers. */
export const DEFAULT_SORT = 'price';
/** How long airlines may take for each page. To start again would only make the wait longer. */
export const LONG_SEARCH_MS = 60_000;
/** Fewer than these do not fill the screen, so the next page comes without being scrolled to. */
const ENOUGH = 6;

/**
 * The offers of the search that the store describes. They are filtered and sorted here, so pages go
 * on loading until enough offers pass, and for another order until all are there. The sheet that
 * changes the search starts it anew by itself.
 */
export function useFlightResults() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const flights = useAppSelector(selectFlightsState);
  const {isSearchingFlights, isLoadingMore, currentPage, totalPages, searchRequest} = flights;
  const latest = useRef<{abort: () => void}>(undefined);
  const [failedPage, setFailedPage] = useState<string | null>(null);
  const isPageLate = useIsLate(isLoadingMore && searchRequest, LONG_SEARCH_MS);

  const search = () => {
    latest.current?.abort();
    latest.current = dispatch(getFlightsSearchAction(searchBody(selectFlightsState(readState()))));
  };
  const open = useEffectEvent(search);
  // Before the page is drawn: it would show the offers of the search before, or that there are none.
  useLayoutEffect(() => {
    open();
    return () => latest.current?.abort();
  }, []);

  const hasMore = currentPage < totalPages;
  const hasFailed = failedPage !== null && failedPage === searchRequest;
  const loadMore = () => {
    if (hasMore && (!isLoadingMore || isPageLate) && !isSearchingFlights) {
      latest.current?.abort();
      const request = dispatch(getFlightsLoadMoreAction(searchBody(flights, currentPage + 1)));
      latest.current = request;
      request.unwrap().catch(() => setFailedPage(request.requestId));
    }
  };

  const shown = shownFlights(flights);
  const needsMore = shown.length < ENOUGH || flights.sortBy !== DEFAULT_SORT;
  const isShort = needsMore && hasMore && !hasFailed && !isLoadingMore && !isSearchingFlights;
  const fill = useEffectEvent(loadMore);
  useEffect(() => {
    if (isShort) {
      fill();
    }
  }, [isShort, currentPage]);

  return {
    flights,
    shown,
    search,
    /** Also by hand, after a failure or a long wait. */
    loadMore,
    hasFailedMore: isLoadingMore ? isPageLate : hasFailed,
    isComplete: !hasMore,
  };
}
