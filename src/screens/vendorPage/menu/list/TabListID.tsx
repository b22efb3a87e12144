import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import type {ProductListRow} from '@/screens/vendorPage/menu/model/Helper';
import {useUnifiedData} from '@/screens/vendorPage/menu/model/useUnifiedData';
import {FlowTypeTwo} from '@/screens/vendorPage/menu/placeholders/VendorPlaceholders';
import {useHandedProduct} from '@/screens/vendorPage/menu/useHandedProduct';
import {useProgressCartListPadding} from '@/screens/vendorPage/menu/useProgressCartListPadding';
import {usePageVendor} from '@/shop/useVendorOf';
import {useAppDispatch} from '@/store/hooks';
import {updateSelectedFilterIdx} from '@/store/vendor/filteredProductListSlice';

import {ListFailure} from './ListFailure';
import {ListHeader, ListPlaceholder} from './ListStates';
import {MenuRows} from './MenuRows';
import {useFilteredPages} from './useFilteredPages';
import {useListHandle} from './useListHandle';

const NO_ROWS: ProductListRow[] = [];
const STRIP_ALONE: ProductListRow[] = [{type: 'tabs'}];
const STRIP = [0];

/** The list of a menu that the back end filters, sorts and sends page by page. */
export function TabListID() {
  const dispatch = useAppDispatch();
  const vendor = usePageVendor();
  const {scrollOffset} = useAnimatedList();
  const {flattenSections, numberOfColumns: columns} = useUnifiedData();
  const {hasRows, isStale, status, failure, retry, loadNextPage} = useFilteredPages();
  const {list, onHeaderLayout, showFirstRows} = useListHandle();
  const paddingBottom = useProgressCartListPadding(vendor);
  useHandedProduct(hasRows);
  const rows = !hasRows ? NO_ROWS : isStale ? STRIP_ALONE : flattenSections;

  function chooseFilter(_: number | null, position: number) {
    dispatch(updateSelectedFilterIdx(position));
    showFirstRows();
  }

  const belowRows =
    status === 'failed' ? (
      <ListFailure message={failure} onRetry={retry} />
    ) : !hasRows ? (
      <ListPlaceholder columns={columns} />
    ) : status === 'loading' ? (
      <FlowTypeTwo cols={columns} hide_page_header hideTab />
    ) : null;

  return (
    <MenuRows
      ref={list}
      testID="vendor_menu"
      data={rows}
      columns={columns}
      vendor={vendor}
      chooseCategory={chooseFilter}
      scrollOffset={scrollOffset}
      // Without products the strip's row holds the placeholder, which is as tall as the window.
      stickyHeaderIndices={rows.length > 1 ? STRIP : undefined}
      onEndReached={loadNextPage}
      onEndReachedThreshold={1}
      contentContainerStyle={{paddingBottom}}
      ListHeaderComponent={<ListHeader onLayout={onHeaderLayout} />}
      ListFooterComponent={belowRows}
    />
  );
}
