import {useMemo} from 'react';

import type {Params} from '@/records/common';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import type {ProductListRow} from '@/screens/vendorPage/menu/model/Helper';
import {sectionStarts} from '@/screens/vendorPage/menu/model/menuLayout';
import {useUnifiedData} from '@/screens/vendorPage/menu/model/useUnifiedData';
import {useHandedProduct} from '@/screens/vendorPage/menu/useHandedProduct';
import {useProgressCartListPadding} from '@/screens/vendorPage/menu/useProgressCartListPadding';
import {longWaitText} from '@/services/api/errors';
import {usePageVendor} from '@/shop/useVendorOf';

import {CharityFooter} from './CharityFooter';
import {ListEmptyScreen} from './ListEmptyScreen';
import {ListFailure} from './ListFailure';
import {ListHeader, ListPlaceholder} from './ListStates';
import {MenuRows} from './MenuRows';
import {useCategoryScroll} from './useCategoryScroll';
import {useListHandle} from './useListHandle';
import {useMenuRequest} from './useMenuRequest';

const NO_ROWS: ProductListRow[] = [];
const STRIP = [0];

type Props = {
  menuParams?: Params | null;
  /** For `menuParams` that take long. */
  onRetry?: () => void;
};

/** The list of a menu that is loaded whole. It waits while `menuParams` are undefined. */
export function TabList({menuParams, onRetry}: Props) {
  const vendor = usePageVendor();
  const {scrollOffset} = useAnimatedList();
  const {flattenSections, numberOfColumns: columns} = useUnifiedData();
  const {status, failure, retry} = useMenuRequest(menuParams, columns);
  const rows = status === 'ready' ? flattenSections : NO_ROWS;
  const starts = useMemo(() => sectionStarts(rows, columns), [rows, columns]);
  const handle = useListHandle();
  const {list, onHeaderLayout} = handle;
  const categoryScroll = useCategoryScroll(handle, starts);
  const paddingBottom = useProgressCartListPadding(vendor);
  useHandedProduct(status === 'ready');

  return (
    <MenuRows
      {...categoryScroll}
      ref={list}
      testID="vendor_menu"
      data={rows}
      columns={columns}
      vendor={vendor}
      scrollOffset={scrollOffset}
      stickyHeaderIndices={rows.length > 0 ? STRIP : undefined}
      contentContainerStyle={{paddingBottom}}
      ListHeaderComponent={<ListHeader onLayout={onHeaderLayout} />}
      ListFooterComponent={rows.length > 0 ? <CharityFooter /> : null}
      ListEmptyComponent={
        onRetry ? (
          <ListFailure message={longWaitText()} onRetry={onRetry} />
        ) : status === 'loading' ? (
          <ListPlaceholder columns={columns} />
        ) : status === 'failed' ? (
          <ListFailure message={failure} onRetry={retry} />
        ) : (
          <ListEmptyScreen platform_id={vendor.platform_id} />
        )
      }
    />
  );
}
