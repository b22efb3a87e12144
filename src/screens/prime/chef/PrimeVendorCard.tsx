import {StyleSheet, TouchableOpacity} from 'react-native';

import type {Vendor} from '@/records/vendor';
import {VendorLines} from '@/screens/prime/cards/VendorLines';
import {RestaurantItemCardImage} from '@/shop/vendorCard/RestaurantItemCardImage';
import {hp, wp} from '@/utils/sizing';

export const CHEF_CARD = {width: wp(300), height: hp(172), gap: hp(24)};

/** Of a chef's restaurant only the `vendor_` fields are sure to come, and to mean the vendor. */
export const mapVendorToRestaurantItem = (entry: Vendor): Vendor => ({
  ...entry,
  id: entry.vendor_id,
  image: entry.vendor_image ?? entry.image,
  name_english: entry.vendor_name ?? entry.name_english,
});

type Props = {item: Vendor; onPress: (entry: Vendor) => void};

/** One of a chef's restaurants. */
export function PrimeVendorCard({item, onPress}: Props) {
  const vendor = mapVendorToRestaurantItem(item);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => onPress(item)}
      style={styles.card}>
      <RestaurantItemCardImage item={vendor} isHorizontal showAdBadgeOnImage={false} />
      <VendorLines vendor={vendor} hasStar line={vendor.description} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({card: {width: CHEF_CARD.width, minHeight: CHEF_CARD.height}});
