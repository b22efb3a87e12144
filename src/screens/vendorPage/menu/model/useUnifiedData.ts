import {useMemo, useState} from 'react';

import {usePageVendor, useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import type {RootState} from '@/store/store';
import {
  getFilterProducts,
  getFilterTablist,
  getIDListSelFilterIndex,
} from '@/store/vendor/filteredSelectors';
import {
  getProductList,
  getSelectedCategory,
  getSelectedFilter,
  getSelectedSortType,
  getTabList,
} from '@/store/vendor/menuSelectors';
import {withVendor} from '@/utils/withVendor';

import {useAnimatedList} from './AnimatedListProvider';
import {Helper, type ProductListRow} from './Helper';
import {columnsOf, isOneAtATime} from './menuLayout';

const NO_ROWS: ProductListRow[] = [];

function menuTabIndex(state: RootState, vendorId: number) {
  const selected = getSelectedCategory(state, vendorId);
  return Math.max(
    0,
    getTabList(state, vendorId).findIndex(({id}) => id === selected),
  );
}

/** The rows and the strip of the page's menu, from whichever partition its mode reads. */
export function useUnifiedData({skipProcessFlattenSections = false} = {}) {
  const params = useVendorParams();
  const vendorId = useRouteVendorId();
  const {hasIDFilterEnabled} = useAnimatedList();
  const [numberOfColumns] = useState(() => columnsOf(params, hasIDFilterEnabled));
  const showsOne = isOneAtATime(params);

  const categories = useAppSelector(state => getProductList(state, vendorId));
  // Where all categories show, the selected one follows the scroll and must not rebuild the rows.
  const shownId = useAppSelector(state => (showsOne ? getSelectedCategory(state, vendorId) : null));
  const filterId = useAppSelector(state => getSelectedFilter(state, vendorId));
  const sortType = useAppSelector(state => getSelectedSortType(state, vendorId));
  const filtered = useAppSelector(state => (hasIDFilterEnabled ? getFilterProducts(state) : null));
  // Filtered products may come before the details say which vertical they are of.
  const {platform_id} = usePageVendor();

  const flattenSections = useMemo(() => {
    if (skipProcessFlattenSections) {
      return NO_ROWS;
    }
    return filtered
      ? Helper.processFilteredSections(
          withVendor(filtered, {vendor_id: vendorId, platform_id}),
          numberOfColumns,
        )
      : Helper.processFlattenSections(
          categories,
          numberOfColumns,
          showsOne,
          shownId,
          filterId,
          sortType,
        );
  }, [
    skipProcessFlattenSections,
    filtered,
    vendorId,
    platform_id,
    categories,
    numberOfColumns,
    showsOne,
    shownId,
    filterId,
    sortType,
  ]);

  const tabListData = useAppSelector(state =>
    hasIDFilterEnabled ? getFilterTablist(state) : getTabList(state, vendorId),
  );
  const activeTabIndex = useAppSelector(state =>
    hasIDFilterEnabled ? (getIDListSelFilterIndex(state) ?? 0) : menuTabIndex(state, vendorId),
  );
  return {hasIDFilterEnabled, numberOfColumns, flattenSections, tabListData, activeTabIndex};
}
