import {memo} from 'react';
import {StyleSheet} from 'react-native';

import {List} from '@/components/List';
import {offersSeeAll, useSeeAllVendors, type VendorsSection} from '@/shop/seeAllVendors';
import {TitledSection} from '@/shop/TitledSection';
import {RestaurantItemCard} from '@/shop/vendorCard/RestaurantItemCard';
import {COVER_WIDTH} from '@/shop/vendorCard/RestaurantItemCardImage';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

/** A rail of vendor cards. */
export const HorizontalList = memo(function HorizontalList({RowItem}: {RowItem: VendorsSection}) {
  const v2 = useAppSelector(state => state.splash.vendorCardV2DesignEnabled);
  const seeAll = useSeeAllVendors(RowItem);
  const areWide = RowItem.items.every(vendor => vendor.horizontal_design);
  return (
    <TitledSection title={RowItem.Header} onSeeAll={offersSeeAll(RowItem) ? seeAll : undefined}>
      <List
        horizontal
        data={RowItem.items}
        keyExtractor={(vendor, index) => `${vendor.id}-${index}`}
        estimatedItemSize={areWide ? COVER_WIDTH.rail : COVER_WIDTH.narrow}
        contentContainerStyle={styles.rail}
        renderItem={({item, index}) => (
          <RestaurantItemCard
            item={item}
            index={index}
            isHorizontal
            isHalf
            screenName="Platform"
            v2={v2}
            style={styles.card}
          />
        )}
      />
    </TitledSection>
  );
});

const styles = StyleSheet.create({
  rail: {paddingHorizontal: wp(12), paddingVertical: hp(8)},
  card: {marginEnd: 10},
});
