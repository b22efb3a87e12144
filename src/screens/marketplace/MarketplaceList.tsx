import {useRef} from 'react';
import {View} from 'react-native';

import {List, type ListRef} from '@/components/List';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {useIsLate} from '@/hooks/useIsLate';
import {NextPageMark} from '@/screens/platform/shared/vendorList/nextPage';
import {useAppSelector} from '@/store/hooks';
import type {MarketplacePage} from '@/store/marketplace/pages';
import {hp, wp} from '@/utils/sizing';

import {
  buildMarketplaceListData,
  findSortStickyIndex,
  marketplaceListKeyExtractor,
  type MarketplaceRow,
  typeOfRow,
} from './listData';
import {MarketplaceScrollProvider} from './MarketplaceScrollProvider';
import {MarketplaceListItemComponent, type RowActions} from './rows/MarketplaceListItemComponent';
import type {PageAddress} from './scope';

type Props = RowActions & {
  address: PageAddress;
  page: MarketplacePage;
  onLoadMore: () => void;
  onScroll?: (offset: number) => void;
};

const CHALLENGE: MarketplaceRow = {kind: 'challenge', key: 'challenge'};
const CART_BUTTON = hp(64);

/** The rows of a page. The filter bar stays at the top while products pass below. */
export function MarketplaceList(props: Props) {
  const {address, page, onLoadMore, onScroll, onReload, onCategoryPress, onOpenCategoriesModal} =
    props;
  const {sections, products, categories, loading, error} = page;
  const isLate = useIsLate(loading && page.awaited);
  const listRef = useRef<ListRef>(null);
  const paddingBottom = wp(20) + CART_BUTTON + useTabBarSpace();
  const hasChallenge = useAppSelector(state =>
    state.home.gift_info?.supported_platforms?.includes(address.platform_id),
  );

  const isWaiting = loading || (page.page === 0 && !error);
  const state = {isReloadingProducts: isWaiting && !isLate, hasFailed: error || isLate};
  const built = buildMarketplaceListData(sections, products, state);
  const rows = hasChallenge && !address.category_id ? [CHALLENGE, ...built] : built;
  const stickyIndex = findSortStickyIndex(rows);

  return (
    <MarketplaceScrollProvider listRef={listRef}>
      <List
        ref={listRef}
        data={rows}
        keyExtractor={marketplaceListKeyExtractor}
        getItemType={typeOfRow}
        estimatedItemSize={wp(250)}
        renderItem={({item, index}) => (
          <MarketplaceListItemComponent
            {...address}
            // Rails and banners hold state of their section, which must not pass to another one.
            key={'section' in item ? item.key : undefined}
            item={item}
            index={index}
            categories={categories}
            onCategoryPress={onCategoryPress}
            onOpenCategoriesModal={onOpenCategoriesModal}
            onReload={onReload}
          />
        )}
        stickyHeaderIndices={stickyIndex === null ? undefined : [stickyIndex]}
        onEndReached={onLoadMore}
        onEndReachedThreshold={2}
        onRefresh={onReload}
        onScroll={onScroll}
        ListFooterComponent={
          <View style={{paddingBottom}}>
            <NextPageMark
              isPaging={page.loadingMore}
              hasFailed={page.errorMore}
              loadMore={onLoadMore}
            />
          </View>
        }
        testID="marketplace_list"
      />
    </MarketplaceScrollProvider>
  );
}
