import {useEffect, useEffectEvent, useState} from 'react';

import {getStore} from '@/services/storeAccess';
import {getAddressesAction, getGCCAddressesAction} from '@/store/addresses/addressRequests';
import {selectAll, updateLoadingAddressList} from '@/store/addresses/addressesSlice';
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

/** The customer's saved addresses. Whoever changes one marks the list as out of date. */
export function useAddressList({isShipping, end = 200, isAlwaysFresh = false}: Options = {}) {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(selectAll);
  const isLoading = useAppSelector(state => state.addresses.loadingAddressList);
  const [hasFailed, setFailed] = useState(false);

  const fetchList = useEffectEvent(() => {
    const state = getStore().getState();
    const {country_code, country_data} = state.country;
    const page = {start: 0, end};
    if (!state.auth.isLogin) {
      return Promise.resolve();
    }
    return (isShipping ?? isGcc(state))
      ? dispatch(
          getGCCAddressesAction({...page, country_code, currency_code: country_data?.currency_en}),
        ).unwrap()
      : dispatch(getAddressesAction(page)).unwrap();
  });
  const reload = () => void dispatch(updateLoadingAddressList(true));
  const open = useEffectEvent(() => {
    if (isAlwaysFresh) {
      reload();
    }
  });
  useEffect(() => open(), []);
  useEffect(() => {
    if (isLoading) {
      fetchList()
        .then(
          () => setFailed(false),
          () => setFailed(true),
        )
        .finally(() => dispatch(updateLoadingAddressList(false)));
    }
  }, [dispatch, isLoading]);

  return {addresses, isLoading, hasFailed, reload};
}
