import {useEffect, useRef, useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {CuisineListItem} from '@/records/listingEntries';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getDealsProductsAction, getMoreDealsProductsAction} from '@/store/home/dealsRequests';
import {setCuisineId} from '@/store/home/homeSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

const PAGE_SIZE = 20;

/** `end` is the size of a page, not a position. */
const pageAt = (start: number, cuisine_id: number | null) =>
  ({start, end: PAGE_SIZE, cuisine_id, is_from: 'deals'}) as const;

/** The pages after a first one that has come. They are cancelled with it, by its `signal`. */
type Paging = {signal: AbortSignal; nextStart: number; isAsking: boolean};

/** Loads the deals of the chosen cuisine into the home partition, page by page. */
export function useDeals() {
  const dispatch = useAppDispatch();
  const selectedCuisineId = useAppSelector(state => state.home.selectedCuisineId);
  const [hasChosen, setChosen] = useState(false);
  const paging = useRef<Paging>(undefined);
  const hasMoved = useRef(false);

  const firstPage = useLoad(async signal => {
    await dispatch(getDealsProductsAction(pageAt(0, selectedCuisineId), {signal})).unwrap();
    paging.current = {signal, nextStart: PAGE_SIZE, isAsking: false};
  }, selectedCuisineId);
  // In the evening there may have been none, because the shops were closed.
  const hasNone = useAppSelector(state => state.home.dealsProducts.length === 0);
  useRefreshAfterAbsence(async () => firstPage.retry(), hasNone && firstPage.status === 'ready');
  useEffect(() => () => void dispatch(setCuisineId(null)), [dispatch]);

  /** The back end never says that a list has ended, so each page takes a new move of the customer's. */
  async function loadMore() {
    const pages = paging.current;
    if (!pages || pages.signal.aborted || pages.isAsking || !hasMoved.current) {
      return;
    }
    hasMoved.current = false;
    pages.isAsking = true;
    const outcome = await dispatch(
      getMoreDealsProductsAction(pageAt(pages.nextStart, selectedCuisineId), {
        signal: pages.signal,
      }),
    );
    pages.isAsking = false;
    if (getMoreDealsProductsAction.fulfilled.match(outcome)) {
      pages.nextStart += PAGE_SIZE;
    }
  }

  function handleCategoryPress({id, name_english}: CuisineListItem) {
    setChosen(true);
    dispatch(setCuisineId(id === selectedCuisineId ? null : id));
    AnalyticService.recordEvent('Cuisine Clicked', null, {
      'Cuisine Name': name_english,
      'Cuisine ID': id,
      'Click From': 'Deals Listing',
    });
  }

  return {
    firstPage,
    selectedCuisineId,
    /** The deals that are held belong to another cuisine than the chosen one. */
    isOutdated: hasChosen && firstPage.status !== 'ready',
    handleCategoryPress,
    loadMore,
    noteMove: () => {
      hasMoved.current = true;
    },
  };
}
