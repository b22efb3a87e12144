import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {EmptyScreen} from '@/components/EmptyScreen';
import TopNavBarV2 from '@/components/headers/TopNavBarV2';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {WHITE} from '@/constants/palette';
import {useKeptVertical} from '@/hooks/useKeptVertical';
import type {Product} from '@/records/product';
import {isCoffeeStampFlow} from '@/shop/vendorCard/useVendorPress';
import {useAppSelector, useReadState} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {COMPACT_FROM, CompactBar} from './CompactBar';
import {CARD_WIDTH, DealCard} from './DealCard';
import {DealsHeader, GRID_INSET} from './DealsHeader';
import {useOpenDeal} from './shared/useOpenDeal';
import {useDeals} from './useDeals';

const NONE: Product[] = [];

const CardBones = () => (
  <View testID="deals_skeleton" style={styles.bones}>
    <Bone width={CARD_WIDTH} height={CARD_WIDTH} radius={wp(20)} />
    <Bone width={CARD_WIDTH} height={CARD_WIDTH} radius={wp(20)} />
  </View>
);

export default function DealsListingScreen() {
  useKeptVertical();
  const insets = useSafeAreaInsets();
  const readState = useReadState();
  const deals = useAppSelector(state => state.home.deals);
  const products = useAppSelector(state => state.home.dealsProducts);
  const empty = useAppSelector(state => state.splash.splashData.empty_placeholders?.default);
  const {firstPage, selectedCuisineId, isOutdated, handleCategoryPress, loadMore, noteMove} =
    useDeals();
  const openDeal = useOpenDeal('Deals Listing');
  const scrollOffset = useSharedValue(0);
  const [isCompact, setCompact] = useState(false);

  const openProductDetail = (deal: Product) =>
    openDeal(deal, {
      fromDealsListing: true,
      ...(isCoffeeStampFlow(readState()) && {is_stamp: true}),
    });

  const failure = firstPage.status === 'failed' && (
    <LoadFailure message={firstPage.failure} onRetry={firstPage.retry} />
  );
  if (!deals) {
    return (
      <View style={styles.page}>
        {failure || (
          <View style={styles.skeleton}>
            <Bone width="100%" height={hp(291)} radius={0} />
            <CardBones />
          </View>
        )}
        <View style={styles.wayBack}>
          <TopNavBarV2 isBackEnabled backgroundOpacity={0} />
        </View>
      </View>
    );
  }

  return (
    <View style={styles.page}>
      <List
        testID="deals_list"
        data={isOutdated ? NONE : products}
        numColumns={2}
        gap={GRID_INSET}
        estimatedItemSize={CARD_WIDTH + wp(56)}
        keyExtractor={deal => String(deal.id)}
        renderItem={({item}) => <DealCard deal={item} onOpen={openProductDetail} />}
        contentContainerStyle={{
          paddingHorizontal: GRID_INSET,
          paddingBottom: insets.bottom + GRID_INSET,
        }}
        ListHeaderComponent={
          <DealsHeader
            header={deals.header}
            selectedCuisineId={selectedCuisineId}
            onCuisinePress={handleCategoryPress}
          />
        }
        ListEmptyComponent={
          failure || (isOutdated ? <CardBones /> : <EmptyScreen placeholderObject={empty} />)
        }
        scrollOffset={scrollOffset}
        onScroll={offset => {
          noteMove();
          setCompact(offset >= COMPACT_FROM);
        }}
        onEndReached={loadMore}
        onEndReachedThreshold={1}
      />
      <CompactBar title={deals.header?.title} scrollOffset={scrollOffset} isShown={isCompact} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: WHITE},
  skeleton: {gap: GRID_INSET},
  bones: {flexDirection: 'row', justifyContent: 'center', gap: GRID_INSET},
  wayBack: {position: 'absolute', top: 0, start: 0, end: 0},
});
