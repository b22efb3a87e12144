import {useRoute} from '@react-navigation/native';
import {useDeferredValue, useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {CommonParams} from '@/navigation/params';
import {Helper} from '@/screens/vendorPage/menu/model/Helper';
import {hasLandingPage} from '@/shop/openVendor';
import {useVendorOf} from '@/shop/useVendorOf';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {fetchMenu} from '@/store/vendor/loadMenu';
import {getProductList, selectHasMenu} from '@/store/vendor/menuSelectors';

/** Searches the menu that the phone already holds, so every letter answers at once. */
export function useMenuSearch() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {vendor_id, platformId, DesignType} =
    (useRoute().params as CommonParams['ProductSearchRestaurants']) ?? {};
  const [vendorId] = useState(() =>
    Number(vendor_id ?? readState().vendorProductlist.shownVendorId),
  );
  const vendor = useVendorOf(vendorId, {platform_id: platformId, DesignType});
  // The page beneath may hold less: a landing page's one category, filtered pages, or nothing yet.
  const hasMenu =
    useAppSelector(state => selectHasMenu(state, vendorId)) && !hasLandingPage(vendor);
  const held = useAppSelector(state => getProductList(state, vendorId));

  const wanted = {vendor_id: vendorId, platform_id: vendor.platform_id};
  const {status, reply, failure, retry} = useLoad(
    async signal => (hasMenu ? undefined : dispatch(fetchMenu(wanted, signal))),
    [vendorId, hasMenu],
  );
  const categories = hasMenu ? held : reply?.product_list;

  const [typed, setTyped] = useState('');
  // The field takes the next letter before the rows of the last one are drawn.
  const search = useDeferredValue(typed);
  const rows = Helper.processFlattenSearchResults(categories, 1, false, null, search);
  return {
    vendor,
    typed,
    setTyped,
    rows,
    status: hasMenu ? 'ready' : status,
    failure,
    retry,
  } as const;
}
