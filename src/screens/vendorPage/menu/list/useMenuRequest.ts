import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {Params} from '@/records/common';
import {vendorRequestOf} from '@/screens/vendorPage/menu/loadVendorDetails';
import {isLandingCategory, isOneAtATime} from '@/screens/vendorPage/menu/model/menuLayout';
import {useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {loadMenu} from '@/store/vendor/loadMenu';
import {selectHasMenu} from '@/store/vendor/menuSelectors';

/** Loads the page's menu once `menuParams` are known; null says that the vendor has none. */
export function useMenuRequest(menuParams: Params | null | undefined, columns: number) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const params = useVendorParams();
  const vendorId = useRouteVendorId();
  const categoryId = Number(params.category_id) || undefined;
  const isDue = menuParams !== undefined;

  async function load(signal: AbortSignal, again = false) {
    const byCategory = isLandingCategory(params)
      ? {category_id: categoryId, num_of_cols: columns}
      : isOneAtATime(params)
        ? {num_of_cols: columns}
        : undefined;
    const wanted = {menuParams, byCategory, selectedCategory: categoryId};
    await dispatch(loadMenu({...vendorRequestOf(params, readState()), ...wanted}, signal, again));
  }
  const {status, failure, retry} = useLoad(
    async signal => isDue && load(signal),
    [vendorId, categoryId, isDue],
  );
  // A dish may have sold out since, or be back.
  useRefreshAfterAbsence(signal => load(signal, true), isDue && status === 'ready');

  // The basket hub empties the partition before it opens a vendor above this page.
  const hasMenu = useAppSelector(state => selectHasMenu(state, vendorId));
  const isLost = useIsFocused() && isDue && status === 'ready' && !hasMenu;
  const loadAgain = useEffectEvent(retry);
  useEffect(() => {
    if (isLost) {
      loadAgain();
    }
  }, [isLost]);

  const isWaiting = !isDue || (status === 'ready' && !hasMenu);
  return {status: isWaiting ? 'loading' : status, failure, retry} as const;
}
