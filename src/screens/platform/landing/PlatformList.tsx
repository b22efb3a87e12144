import {useEffect, useEffectEvent, useRef} from 'react';

import {List, type ListRef} from '@/components/List';
import type {ListingSection} from '@/records/listing';
import {expandVendorRows, isCutRow} from '@/screens/platform/sections/sectionRows';
import {
  flattenDefaultVendorRows,
  keyOfRow,
  typeOfRow,
} from '@/screens/platform/shared/vendorList/listingRows';
import type {NextPage} from '@/screens/platform/shared/vendorList/nextPage';
import {NoVendors} from '@/screens/platform/shared/vendorList/RestaurantItems';
import {usePlatformListingRedux} from '@/screens/platform/usePlatformListingRedux';
import {useListingTarget, useListingValue} from '@/shop/listingTarget';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {isDefaultVendors, isSortRow} from '@/store/listing/sections';
import {wp} from '@/utils/sizing';

import {ListEnd} from './ListEnd';
import {Render} from './Render';

type Props = {
  sections: ListingSection[];
  /** The listing's partition is this landing's. */
  isHeld: boolean;
  nextPage: NextPage;
  refreshing: boolean;
  onRefresh: () => void;
  onScroll?: (offset: number) => void;
};

/** The sections of a landing, row by row. The chips stay at the top while vendors pass below. */
export function PlatformList({sections, isHeld, nextPage, ...list}: Props) {
  const dispatch = useAppDispatch();
  const target = useListingTarget();
  const {partition, actions} = usePlatformListingRedux();
  const isFilterLoading = useListingValue(state => partition(state).isFilterPlatormLoading);
  const wantsHead = useAppSelector(state => isHeld && partition(state).isPlatformflatListRef);
  const view = useRef<ListRef>(null);

  const rows = flattenDefaultVendorRows(
    expandVendorRows(sections, target.platformId, isFilterLoading),
    target.platformId,
    isFilterLoading,
  );
  const sortIndex = rows.findIndex(isSortRow);

  const scrollToHead = useEffectEvent(() => {
    const index = sortIndex >= 0 ? sortIndex : rows.findIndex(isDefaultVendors);
    view.current?.scrollToIndex({index, animated: false});
    dispatch(actions.setIsPlatformflatListRef(false));
  });
  useEffect(() => {
    if (wantsHead) {
      scrollToHead();
    }
  }, [wantsHead]);

  return (
    <List
      {...list}
      ref={view}
      data={rows}
      keyExtractor={keyOfRow}
      getItemType={typeOfRow}
      estimatedItemSize={wp(240)}
      renderItem={({item}) => (
        // Only the rows cut from a section are recycled with their state.
        <Render
          key={isCutRow(item) ? undefined : keyOfRow(item)}
          item={item}
          isFilterLoading={isFilterLoading}
        />
      )}
      stickyHeaderIndices={sortIndex >= 0 ? [sortIndex] : undefined}
      onEndReached={nextPage.loadMore}
      onEndReachedThreshold={3}
      ListEmptyComponent={<NoVendors />}
      ListFooterComponent={<ListEnd nextPage={nextPage} />}
      testID="landing_list"
    />
  );
}
