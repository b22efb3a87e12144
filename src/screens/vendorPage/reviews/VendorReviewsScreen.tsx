import {ButtonSecondary, semanticSize, semanticSpacing, Spinner} from '@brevant/design-system';
import {type RouteProp, useNavigationState, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {SheetBar} from '@/components/headers/SheetBar';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';

import {FilterChips} from './FilterChips';
import {RatingSummary} from './RatingSummary';
import {ReviewCard} from './ReviewCard';
import {useDs} from './useDs';
import {useVendorReviews} from './useVendorReviews';

export default function VendorReviewsScreen() {
  const {vendor} = useRoute<RouteProp<CommonParams, 'VendorReviews'>>().params;
  const text = useText();
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const isAbovePage = useNavigationState(({index}) => index > 0);
  const {c, arabic} = useDs();
  const page = useVendorReviews(Number(vendor.id ?? vendor.vendor_id));
  const {averageRating, breakdown, showReviewsList, firstPage} = page;

  const spinner = (
    <View aria-busy style={styles.block}>
      <Spinner size={semanticSize.icon.l} color={c['icon/base']} />
    </View>
  );
  const notice = (message: string) => (
    <View style={styles.block}>
      <CustomText type="P2_MEDIUM" textAlign="center" color={c['text/secondary']}>
        {message}
      </CustomText>
    </View>
  );

  function belowTheCards() {
    if (!showReviewsList) {
      return notice(text('reviews_hidden', 'This shop shows ratings only'));
    }
    if (firstPage.status === 'failed') {
      return <LoadFailure message={firstPage.failure} onRetry={page.retry} />;
    }
    if (firstPage.status === 'loading' || page.loadingMore) {
      return spinner;
    }
    if (page.reviewsError) {
      return (
        <View style={styles.block}>
          <ButtonSecondary
            size="md"
            arabic={arabic}
            label={text('retry', 'Try again')}
            onPress={page.loadNextPage}
          />
        </View>
      );
    }
    return page.reviews.length > 0 ? null : notice(text('reviews_none', 'No reviews here yet'));
  }

  const header = (
    <View style={styles.header}>
      {averageRating !== null && breakdown && (
        <View style={styles.inset}>
          <RatingSummary
            average={averageRating}
            count={page.totalRatings ?? 0}
            reviewCount={page.totalReviews ?? 0}
            breakdown={breakdown}
            ratingsLabel={text('ratings', 'ratings')}
            reviewsLabel={text('reviews', 'reviews')}
          />
        </View>
      )}
      {showReviewsList && (
        <FilterChips
          selectedFilter={page.selectedFilter}
          sortOffer={page.sort}
          sortActive={page.sort === 'oldest'}
          latestLabel={text('reviews_latest', 'Latest')}
          oldestLabel={text('reviews_oldest', 'Oldest')}
          highestLabel={text('reviews_highest', 'Highest rated')}
          lowestLabel={text('reviews_lowest', 'Lowest rated')}
          withTextLabel={text('reviews_with_text', 'With comment')}
          onSortPress={page.turnSort}
          onSelectFilter={page.toggleFilter}
        />
      )}
    </View>
  );

  return (
    <View style={[styles.page, {backgroundColor: c['surface/base']}]}>
      {/* Above a sheet that has risen over another page lies a black strip. */}
      <FocusedStatusBar barStyle={isAbovePage ? 'light-content' : 'dark-content'} />
      <SheetBar
        title={text('reviews_title', 'Ratings and reviews')}
        caption={vendor.name_english}
        onClose={goBack}
      />
      <List
        testID="reviews"
        data={showReviewsList && firstPage.status === 'ready' ? page.reviews : []}
        keyExtractor={({id}) => id}
        renderItem={({item}) => (
          <View style={styles.inset}>
            <ReviewCard
              review={item}
              itemsLabel={text('reviews_items', 'Ordered')}
              todayLabel={text('reviews_today', 'Today')}
              yesterdayLabel={text('reviews_yesterday', 'Yesterday')}
            />
          </View>
        )}
        estimatedItemSize={150}
        gap={semanticSpacing.section.xs}
        contentContainerStyle={{paddingBottom: insets.bottom + semanticSpacing.layout.m}}
        ListHeaderComponent={header}
        ListFooterComponent={belowTheCards()}
        // After a failure the button asks again; the end of the list would ask without pause.
        onEndReached={() => !page.reviewsError && page.loadNextPage()}
        onEndReachedThreshold={0.5}
      />
    </View>
  );
}

const {layout} = semanticSpacing;
const styles = StyleSheet.create({
  page: {flex: 1},
  header: {gap: layout.l, paddingVertical: layout.m},
  inset: {paddingHorizontal: layout.m},
  block: {minHeight: 120, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
});
