import {StyleSheet, View} from 'react-native';

import {List} from '@/components/List';
import {SectionKind, VendorListView} from '@/constants/listing';
import {useGo} from '@/hooks/useGo';
import type {Swimline as Rail} from '@/records/listing';
import type {Vendor} from '@/records/vendor';
import {BannerListHeader} from '@/shop/BannerListHeader';
import {GroceryItemCard} from '@/shop/vendorCard/GroceryItemCard';
import {RestaurantItemCard} from '@/shop/vendorCard/RestaurantItemCard';
import {COVER_WIDTH} from '@/shop/vendorCard/RestaurantItemCardImage';
import {useAppSelector} from '@/store/hooks';
import {selectPlatformFilter} from '@/store/listing/platformFilterSlice';
import {wp} from '@/utils/sizing';

type Props = {
  swimline: Rail;
  /** The rail stands in a list that shows only vendors to collect from. */
  fromTakeAway?: boolean;
  favouriteAction?: (vendor: Vendor) => void;
  screenName?: string;
  /** In place of opening the vendor. */
  onItemPress?: (vendor: Vendor, index: number) => void;
};

/** The rest of a longer list is behind "See All". */
const MOST_CARDS = 10;

/** A rail of vendors with its header. */
export function Swimline({
  swimline,
  fromTakeAway,
  favouriteAction,
  screenName,
  onItemPress,
}: Props) {
  const go = useGo();
  const v2 = useAppSelector(state => state.splash.vendorCardV2DesignEnabled);
  const view = useAppSelector(state => selectPlatformFilter(state).toggleValue);
  const vendors = swimline.items_type === SectionKind.VENDORS ? swimline.items : [];
  const [first] = vendors;
  if (!first) {
    return null;
  }

  const card = {fromTakeAway, favouriteAction, screenName, v2};
  if (vendors.length === 1) {
    return view === VendorListView.CARDS ? (
      <RestaurantItemCard {...card} item={first} onItemPress={onItemPress} style={styles.alone} />
    ) : (
      <GroceryItemCard {...card} item={first} />
    );
  }

  const isPaginated = swimline.is_paginated === 1;
  return (
    <View style={styles.rail}>
      <BannerListHeader
        Title={swimline.Header}
        showMore={isPaginated}
        onSeeAllClicked={() => go('Common', 'AllVendors', {vendors: swimline})}
      />
      <List
        horizontal
        memoryKey={`vendors ${swimline.category_id ?? swimline.Header}`}
        data={isPaginated ? vendors.slice(0, MOST_CARDS) : vendors}
        keyExtractor={({id}) => String(id)}
        estimatedItemSize={first.horizontal_design ? COVER_WIDTH.rail : COVER_WIDTH.narrow}
        renderItem={({item, index}) => (
          <RestaurantItemCard
            {...card}
            item={item}
            index={index}
            isHorizontal
            isHalf
            onItemPress={onItemPress}
          />
        )}
        // The narrow card brings its own gap.
        gap={first.horizontal_design ? wp(10) : 0}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  alone: {marginHorizontal: wp(12)},
  rail: {paddingBottom: wp(8)},
  content: {paddingHorizontal: wp(12)},
});
