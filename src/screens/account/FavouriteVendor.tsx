import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {GroceryItemCard} from '@/shop/vendorCard/GroceryItemCard';
import {hp, normalize, wp} from '@/utils/sizing';

type FavouriteVendorProps = {
  vendor: Vendor;
  onOpen: (vendor: Vendor) => void;
  onRemove: (vendor: Vendor) => void;
};

export function FavouriteVendor({vendor, onOpen, onRemove}: FavouriteVendorProps) {
  const item: Vendor = {
    ...vendor,
    image: vendor.image || vendor.logo,
    restaurant_icon: vendor.restaurant_icon || vendor.logo,
    favourite: 1,
  };
  return (
    <GroceryItemCard
      v2
      item={item}
      handleFavourite={() => onOpen(vendor)}
      favouriteAction={onRemove}
      style={styles.card}
    />
  );
}

/** Stands in for a vendor's card while the list loads. */
export const VendorBones = () => (
  <View style={[styles.card, styles.bones]}>
    <Bone width={wp(140)} height={wp(93)} radius={normalize(16)} />
    <View style={styles.lines}>
      <Bone width="80%" height={hp(16)} />
      <Bone width="55%" height={hp(12)} />
      <Bone width="35%" height={hp(12)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {paddingVertical: wp(4), borderRadius: normalize(20), backgroundColor: colors.white},
  bones: {flexDirection: 'row', gap: wp(12), paddingVertical: wp(12), paddingHorizontal: wp(12)},
  lines: {flex: 1, gap: hp(10), paddingTop: hp(4)},
});
