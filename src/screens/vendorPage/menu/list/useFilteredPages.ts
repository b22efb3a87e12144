import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {vendorRequestOf} from '@/screens/vendorPage/menu/loadVendorDetails';
import {useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  getProductListFiltered,
  openFilteredProductList,
  paginate,
  selectFilteredProductList,
  setInitialParams,
} from '@/store/vendor/filteredProductListSlice';

/** Whole lines in two and in three columns. */
const PAGE_SIZE = 24;

/** Makes the filtered list this page's whenever it is in view, and asks for each choice's pages. */
export function useFilteredPages() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const params = useVendorParams();
  const vendorId = useRouteVendorId();
  const {choice, page, isFetching, ...held} = useAppSelector(selectFilteredProductList);
  const isOwn = held.vendorId === vendorId;
  const isFocused = useIsFocused();

  const hasOpened = useRef(false);
  const open = useEffectEvent(() => {
    hasOpened.current = true;
    dispatch(openFilteredProductList(vendorId));
    dispatch(setInitialParams(params.filters));
  });
  useEffect(() => {
    if (isFocused && !(isOwn && hasOpened.current)) {
      open();
    }
  }, [isFocused, isOwn]);

  const {status, failure, retry} = useLoad(
    async signal => {
      const state = readState();
      const list = selectFilteredProductList(state);
      if (isOwn && list.choice === choice) {
        const {vendor_id, platform_id} = vendorRequestOf(params, state);
        const range = {start: list.productCount, end: PAGE_SIZE};
        const asked = {vendor_id, platform_id, params: list.params, choice, ...range};
        await dispatch(getProductListFiltered(asked, {signal})).unwrap();
      }
    },
    [isOwn, choice, page],
  );

  return {
    hasRows: isOwn && !isFetching,
    /** The rows that are held belong to the choice before. */
    isStale: held.isRefetching,
    status,
    failure,
    retry,
    loadNextPage: () => {
      if (status === 'ready' && !held.reachedEnd && !held.isRefetching) {
        dispatch(paginate());
      }
    },
  };
}
