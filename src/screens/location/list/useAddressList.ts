import {useEffect, useEffectEvent, useRef} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {isLocalAddress} from '@/records/address';
import {
  selectAddresses,
  selectAll,
  updateLoadingAddressList,
} from '@/store/addresses/addressesSlice';
import {getAddressesAction, getGCCAddressesAction} from '@/store/addresses/addressRequests';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

type Options = {
  /** Shipping addresses, whatever the market. */
  isShipping?: boolean;
  /** Most addresses asked for. */
  end?: number;
  /** Fetches on opening even if the list is said to be up to date. */
  isAlwaysFresh?: boolean;
};

/** The customer's saved addresses. They are fetched again whenever a form marks them as out of date. */
export function useAddressList({isShipping, end = 200, isAlwaysFresh = false}: Options = {}) {
  const dispatch = useAppDispatch();
  const isStale = useAppSelector(state => selectAddresses(state).loadingAddressList);
  const isSignedIn = useAppSelector(state => state.auth.isLogin);
  const wantsShipping = useAppSelector(state => isShipping ?? isGcc(state));
  // The store holds the list fetched last, which may have been one of the other kind.
  const held = useAppSelector(selectAll);
  const addresses = held.filter(address => isLocalAddress(address) !== wantsShipping);

  const fetchList = async (signal: AbortSignal) => {
    if (!isSignedIn || !(isAlwaysFresh || isStale || addresses.length === 0)) {
      return;
    }
    const page = {start: 0, end};
    const request = wantsShipping
      ? dispatch(getGCCAddressesAction(page, {signal}))
      : dispatch(getAddressesAction(page, {signal}));
    await request;
    if (!signal.aborted) {
      dispatch(updateLoadingAddressList(false));
    }
    await request.unwrap();
  };
  const {status, failure, retry} = useLoad(fetchList, {isSignedIn, wantsShipping});

  const wasStale = useRef(isStale);
  const fetchAgain = useEffectEvent(retry);
  useEffect(() => {
    if (isStale && !wasStale.current) {
      fetchAgain();
    }
    wasStale.current = isStale;
  }, [isStale]);

  return {addresses, status, failure, retry};
}
