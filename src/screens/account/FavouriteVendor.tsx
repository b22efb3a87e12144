import {VendorCard} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {hp, normalize, wp} from '@/utils/sizing';

type FavouriteVendorProps = {
  vendor: Vendor;
  onOpen: (vendor: Vendor) => void;
  onRemove: (vendor: Vendor) => void;
};

export function FavouriteVendor({vendor, onOpen, onRemove}: FavouriteVendorProps) {
  const text = useText();
  return (
    <View style={styles.card}>
      <VendorCard
        type="compact"
        name={vendor.vendor_name ?? ''}
        cuisines={vendor.slogan_tag_english}
        deliveryTime={vendor.eta_label}
        rating={vendor.rate ? String(vendor.rate) : undefined}
        image={{uri: vendor.image || vendor.logo}}
        logo={{uri: vendor.restaurant_icon || vendor.logo}}
        state={vendor.open === 1 ? 'default' : 'closed'}
        closedText={text('closed', 'Closed')}
        pro={vendor.is_pro_vendor}
        favorite
        arabic={isRTL()}
        onFavoritePress={() => onRemove(vendor)}
        onPress={() => onOpen(vendor)}
      />
    </View>
  );
}

/** Where such a card will stand. */
export const VendorBones = () => (
  <View style={[styles.card, styles.bones]}>
    <Bone width={wp(132)} height={hp(100)} radius={normalize(16)} color={colors.SkeletonBone} />
    <View style={styles.lines}>
      <Bone width="80%" height={hp(16)} color={colors.SkeletonBone} />
      <Bone width="55%" height={hp(12)} color={colors.SkeletonBone} />
      <Bone width="35%" height={hp(12)} color={colors.SkeletonBone} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {padding: wp(12), borderRadius: normalize(20), backgroundColor: colors.white},
  bones: {flexDirection: 'row', gap: wp(12)},
  lines: {flex: 1, gap: hp(10), paddingTop: hp(4)},
});
