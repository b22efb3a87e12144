import {Sideways} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Bone} from '@/components/Bone';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {Reveal} from '@/components/Reveal';
import {useText} from '@/hooks/useText';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {RedeemItem, RedeemItemSkeleton} from '@/screens/pearls/rewards/cards';
import {useOfferReward} from '@/screens/pearls/rewards/useOfferReward';
import {useRedeemables} from '@/screens/pearls/rewards/useRedeemables';
import {hp, normalize, useScreenSize, wp} from '@/utils/sizing';

import {CHIP_HEIGHT, FilterItem} from './FilterItem';
import {layoutConfig, useFetchRedeemStore} from './useFetchRedeemStore';

const {NUM_COLUMNS, GAP, PADDING} = layoutConfig;
const FOUR = [0, 1, 2, 3];

/** All rewards of the tier in view. */
export default function RedeemItemsList() {
  const text = useText();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const store = useFetchRedeemStore();
  const offer = useOfferReward();
  const {onRedeemPress} = useRedeemables();
  const width = (useScreenSize().width - 2 * PADDING - GAP * (NUM_COLUMNS - 1)) / NUM_COLUMNS;
  const {filters, loading, failed} = store;
  const rewards = store.redeemStoreItems.map(offer);
  const failure = failed ? <LoadFailure message={failed.message} onRetry={failed.retry} /> : null;

  return (
    <Page
      isWhite
      title={text('redeem_store', 'Redeem Store')}
      action={
        <CircleButtonV2
          Icon={PearlsIcons.RedeemReceipt}
          accessibilityLabel={text('redeemed_items', 'Redeemed items')}
          onPress={() => navigation.navigate('PEARL_REDEEMED_ITEMS')}
        />
      }>
      <Sideways style={styles.chipRow} contentContainerStyle={styles.chips}>
        {filters.length === 0 && loading
          ? FOUR.map(place => (
              <Bone
                key={place}
                width={wp(100)}
                height={CHIP_HEIGHT}
                color={pearlsTheme.surface_secondary}
              />
            ))
          : filters.map(filter => (
              <FilterItem
                key={filter.id}
                item={filter}
                isSelected={store.isActiveFilter(filter.id)}
                onSelect={() => store.onFilterPress(filter.id)}
              />
            ))}
      </Sideways>
      {failed && failed.isFirstPage ? (
        failure
      ) : loading ? (
        <Reveal style={styles.waiting}>
          {FOUR.map(place => (
            <SkeletonItem key={place} width={width} />
          ))}
        </Reveal>
      ) : rewards.length === 0 ? (
        <Reveal key="empty" style={styles.empty}>
          <CustomText
            type="AEONIK_BOLD"
            fontSize={normalize(16)}
            lineHeight={normalize(20)}
            textAlign="center"
            color={pearlsTheme.text}>
            {text('no_redeemable_items_found', 'No redeemable items found')}
          </CustomText>
        </Reveal>
      ) : (
        <List
          data={rewards}
          numColumns={NUM_COLUMNS}
          gap={GAP}
          estimatedItemSize={hp(240)}
          bounces={false}
          keyExtractor={({id}) => String(id)}
          renderItem={({item}) => (
            // The row makes the card as high as its neighbour.
            <View style={styles.cell}>
              <RedeemItem item={item} width={width} onRedeem={() => onRedeemPress(item)} />
            </View>
          )}
          contentContainerStyle={{
            paddingHorizontal: PADDING,
            paddingTop: hp(16),
            paddingBottom: Math.max(insets.bottom, hp(20)),
          }}
          onEndReachedThreshold={0.75}
          onEndReached={store.onLoadMore}
          ListFooterComponent={store.isFetching ? <SkeletonItem width={width} /> : failure}
        />
      )}
    </Page>
  );
}

const SkeletonItem = ({width}: {width: number}) => (
  <View aria-busy style={styles.skeletons}>
    {[0, 1, 2].map(place => (
      <RedeemItemSkeleton key={place} width={width} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  chipRow: {flexGrow: 0, flexShrink: 0},
  chips: {gap: wp(4), paddingHorizontal: PADDING, paddingVertical: hp(4)},
  waiting: {flex: 1, gap: GAP, paddingHorizontal: PADDING, paddingTop: hp(16), overflow: 'hidden'},
  empty: {flex: 1, justifyContent: 'center', padding: PADDING},
  cell: {flexGrow: 1, flexDirection: 'row'},
  skeletons: {flexDirection: 'row', gap: GAP, overflow: 'hidden'},
});
