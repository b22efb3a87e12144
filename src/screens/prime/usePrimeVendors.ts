import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

import {PlatformType} from '@/constants/enumerations';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectPlatformId, updatePlatformId} from '@/store/platform/platformSlice';
import {getPrimeVendors} from '@/store/prime/primeRequests';
import {selectSelectedCuisines} from '@/store/prime/primeSelectors';
import {clearPrimeVendors, selectPrime} from '@/store/prime/primeSlice';
import type {AppThunk} from '@/store/store';

import {leadingDebounce} from './leadingDebounce';

const ITEMS_PER_PAGE = 50;
const DEBOUNCE_MS = 500;

/** Asks for the window that the list needs at the moment the request leaves. */
const askForWindow =
  (signal: AbortSignal): AppThunk =>
  (dispatch, getState) => {
    const {nextStart: start, ids: cuisines, reachedEnd} = selectPrime(getState());
    if (!reachedEnd) {
      const asked = {start, end: start + ITEMS_PER_PAGE, platform_id: PlatformType.PRIME, cuisines};
      void dispatch(getPrimeVendors(asked, {signal}));
    }
  };

/** Nothing has come and nothing is on its way: a new address, or a second prime list, emptied this one. */
const isListDue = (state: object) => {
  const {nextStart, isFetching, reachedEnd, vendorsError} = selectPrime(state);
  return nextStart === 0 && !isFetching && !reachedEnd && vendorsError === null;
};

const leavePrime: AppThunk = (dispatch, getState) => {
  // The screen below may have made its own vertical current already.
  if (selectPlatformId(getState()) === PlatformType.PRIME) {
    dispatch(updatePlatformId(PlatformType.RESTAURANT));
  }
  dispatch(clearPrimeVendors());
};

/** One visit of the prime list: its vertical, and its windows of vendors. */
export function usePrimeVendors() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const cuisines = useAppSelector(selectSelectedCuisines).join();
  const ask = useRef<() => void>(undefined);

  useEffect(() => {
    if (isFocused) {
      dispatch(updatePlatformId(PlatformType.PRIME));
    }
  }, [isFocused, dispatch]);

  useEffect(() => {
    const visit = new AbortController();
    const {call, cancel} = leadingDebounce(() => dispatch(askForWindow(visit.signal)), DEBOUNCE_MS);
    ask.current = call;
    return () => {
      cancel();
      visit.abort();
      dispatch(leavePrime);
    };
  }, [dispatch]);

  useEffect(() => ask.current?.(), [cuisines]);

  const isDue = useAppSelector(isListDue) && isFocused;
  useEffect(() => {
    // When the list has just opened, or its cuisines have changed, it has asked already.
    if (isDue && isListDue(readState())) {
      ask.current?.();
    }
  }, [isDue, readState]);

  return {
    loadMore: () => {
      const {isFetching, reachedEnd} = selectPrime(readState());
      if (!isFetching && !reachedEnd) {
        ask.current?.();
      }
    },
    /** Also while a request hangs: the first answer counts. */
    retry: () => ask.current?.(),
  };
}
