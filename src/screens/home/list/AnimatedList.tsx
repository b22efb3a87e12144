import {memo, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {List, type ListEntry} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {SectionKind} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {useAnimationContext} from '@/screens/home/header/AnimationProvider';
import {useHomeData} from '@/screens/home/useHomeData';
import {LandingRowSkeleton} from '@/screens/homeSections/shared/LandingRowSkeleton';
import {RowItems} from '@/screens/homeSections/shared/RowItems';
import {isHeaderRow} from '@/screens/platform/shared/vendorList/listingRows';
import {MainListItem} from '@/screens/platform/shared/vendorList/MainListItem';
import {useNextPage} from '@/screens/platform/shared/vendorList/nextPage';
import {HomeCellIndexContext, setVisibleHomeCells} from '@/screens/reels/shared/homeCellVisibility';
import {selectLandingData} from '@/store/home/homeSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectSortAndDefaultFilters} from '@/store/listing/filterSlice';
import {HOME_LISTING, loadNextPage, selectHasNextPage} from '@/store/listing/listingSteps';
import {hp, wp} from '@/utils/sizing';

import {createCellBuilder, getItemType, type HomeCell, keyOfCell} from './homeCells';
import {ListEnd} from './ListEnd';
import {ListTop} from './ListTop';
import {useHomeScroll} from './useHomeScroll';

const Cell = memo(function Cell({item}: ListEntry<HomeCell>) {
  const isFilterLoading = useAppSelector(
    state => state.filter.isFilterLoading && item.items_type !== 'landing_row' && isHeaderRow(item),
  );
  if (item.items_type === 'landing_row') {
    return (
      <View testID="home_row">
        <RowItems row={item.row} />
      </View>
    );
  }
  return <MainListItem item={item} isFilterLoading={isFilterLoading} />;
});

const renderCell = (entry: ListEntry<HomeCell>) => (
  <HomeCellIndexContext value={entry.index}>
    <Cell {...entry} />
  </HomeCellIndexContext>
);

const IN_SIGHT = {itemVisiblePercentThreshold: 25};
const tellVisibleCells = ({viewableItems}: {viewableItems: ListEntry<HomeCell>[]}) =>
  setVisibleHomeCells(viewableItems.map(({index}) => index));

/** Home's one list: what is under way, the landing's rows, then the vendors without end. */
export function AnimatedList() {
  const dispatch = useAppDispatch();
  const nextPage = useNextPage(() => dispatch(loadNextPage(HOME_LISTING)));
  const {offset} = useAnimationContext();
  const {landing, listing, refresh, retry} = useHomeData();
  const rows = useAppSelector(selectLandingData);
  const sections = useAppSelector(selectSortAndDefaultFilters);
  const isFilterLoading = useAppSelector(state => state.filter.isFilterLoading);
  const hasMore = useAppSelector(state => selectHasNextPage(state, HOME_LISTING));
  const [buildHomeListItems] = useState(createCellBuilder);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const noRows = rows.length === 0 ? landing.status : undefined;
  // Vendors that came first would be pushed away under the customer's finger.
  const cells = noRows === 'loading' ? [] : buildHomeListItems(rows, sections, isFilterLoading);
  const chipsIndex = cells.findIndex(cell => cell.items_type === SectionKind.SORT);
  const list = useHomeScroll(chipsIndex);

  const end = sections.length > 0 ? ({status: 'ready'} as const) : listing;
  const isEndShown = noRows !== 'loading' && (noRows !== 'failed' || sections.length > 0);

  function pull() {
    setIsRefreshing(true);
    void refresh().then(() => setIsRefreshing(false));
  }

  return (
    <List
      ref={list}
      data={cells}
      renderItem={renderCell}
      keyExtractor={keyOfCell}
      getItemType={getItemType}
      estimatedItemSize={wp(240)}
      stickyHeaderIndices={chipsIndex >= 0 ? [chipsIndex] : undefined}
      scrollOffset={offset}
      viewabilityConfig={IN_SIGHT}
      onViewableItemsChanged={tellVisibleCells}
      refreshing={isRefreshing}
      onRefresh={pull}
      onEndReached={nextPage.loadMore}
      onEndReachedThreshold={3}
      ListHeaderComponent={
        <ListTop>
          {noRows === 'loading' && [0, 1, 2, 3].map(row => <LandingRowSkeleton key={row} />)}
          {noRows === 'failed' && (
            <View style={styles.failure}>
              <LoadFailure message={landing.failure ?? ''} onRetry={retry} />
            </View>
          )}
        </ListTop>
      }
      ListFooterComponent={
        isEndShown ? (
          <ListEnd
            {...end}
            hasMore={hasMore && !isFilterLoading}
            nextPage={nextPage}
            onRetry={retry}
          />
        ) : null
      }
      testID="home_list"
    />
  );
}

const styles = StyleSheet.create({failure: {minHeight: hp(320), backgroundColor: WHITE}});
