import {memo} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {GrowingPicture} from '@/components/images/GrowingPicture';
import {colors} from '@/constants/palette';
import {BrandPillBadge} from '@/screens/platform/shared/tags/BrandPillBadge';
import {wp} from '@/utils/sizing';

import {brandName, type BrandPlace, useBrandPress} from './useBrandPress';

export const BRAND_TILES = {
  compact: {width: wp(70), height: wp(70), borderRadius: wp(20)},
  full: {width: wp(98), height: wp(70), borderRadius: wp(16)},
  plain: {width: wp(80), height: wp(80), borderRadius: wp(20)},
};
/** With both lines of text. */
export const FULL_BRAND_HEIGHT = wp(108);

type Props = BrandPlace & {
  /** The logo alone. */
  compact?: boolean;
  full?: boolean;
  /** Of the name. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
};

/** A vendor's logo, which opens the vendor. */
export const BrandItem = memo(function BrandItem(props: Props) {
  const {item, compact = false, full = false, color, containerStyle, imageContainerStyle} = props;
  const open = useBrandPress(props);
  const tile = BRAND_TILES[compact ? 'compact' : full ? 'full' : 'plain'];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={brandName(item)}
      onPress={open}
      style={[{width: tile.width}, full && styles.full, containerStyle]}>
      <View style={[styles.logo, tile, imageContainerStyle]}>
        <GrowingPicture source={item.vendor_logo || item.image} />
        <View style={styles.wash} />
      </View>
      {!compact && !item.hide_name && (
        <CustomText type="P3_SB" color={color} textAlign="center" line={1} style={styles.name}>
          {brandName(item)}
        </CustomText>
      )}
      {!compact && !item.hide_eta && item.eta_label ? (
        <CustomText type="P4_MEDIUM" color={colors.secondary.text} textAlign="center" line={1}>
          {item.eta_label}
        </CustomText>
      ) : null}
      {item.badge && <BrandPillBadge {...item.badge} style={styles.badge} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  full: {minHeight: FULL_BRAND_HEIGHT},
  logo: {overflow: 'hidden'},
  wash: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.04)'},
  name: {marginTop: wp(4), paddingHorizontal: wp(2)},
  // It keeps clear of the next tile, which would be drawn over it.
  badge: {position: 'absolute', top: -wp(8), end: -wp(4)},
});
