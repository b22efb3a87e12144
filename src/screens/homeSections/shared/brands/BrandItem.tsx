import {memo} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {GrowingPicture} from '@/components/images/GrowingPicture';
import {RadialOverlay} from '@/components/images/RadialOverlay';
import {colors, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {BrandPillBadge} from '@/shop/tags/BrandPillBadge';
import {wp} from '@/utils/sizing';

import {brandName, type BrandPlace, useBrandPress} from './useBrandPress';

export const BRAND_TILES = {
  compact: {width: wp(70), height: wp(70), borderRadius: wp(20)},
  full: {width: wp(98), height: wp(70), borderRadius: wp(16)},
  plain: {width: wp(80), height: wp(80), borderRadius: wp(20)},
};
/** With both lines of text. */
const FULL_BRAND_HEIGHT = wp(108);
const CLEAR = 'rgba(255, 255, 255, 0)';

type Props = BrandPlace & {
  /** The logo alone. */
  compact?: boolean;
  full?: boolean;
  /** Of the name. */
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
};

/** One line that fades into the white card at its end. */
function FadingName({name, color}: {name: string; color?: string}) {
  return (
    <View>
      <CustomText type="P3_SB" color={color} textAlign="center" line={1} ellipsizeMode="clip">
        {name}
      </CustomText>
      <Gradient
        colors={isRTL() ? [WHITE, CLEAR] : [CLEAR, WHITE]}
        start={{x: 0, y: 0}}
        end={{x: 1, y: 0}}
        style={styles.fade}
      />
    </View>
  );
}

/** A vendor's logo, which opens the vendor. */
export const BrandItem = memo(function BrandItem(props: Props) {
  const {item, compact = false, full = false, color, containerStyle, imageContainerStyle} = props;
  const open = useBrandPress(props);
  const look = compact ? 'compact' : full ? 'full' : 'plain';
  const tile = BRAND_TILES[look];
  const hasName = !compact && !item.hide_name;
  const hasEta = !compact && !item.hide_eta && Boolean(item.eta_label);
  const spoken = [brandName(item), hasEta && item.eta_label, item.badge?.label];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={spoken.filter(Boolean).join(' ')}
      onPress={open}
      style={[{width: tile.width}, look !== 'compact' && styles[look], containerStyle]}>
      <View style={[tile, imageContainerStyle]}>
        <RadialOverlay borderRadius={tile.borderRadius}>
          <GrowingPicture
            source={item.vendor_logo || item.image}
            placeholderStyle={[styles.placeholder, {borderRadius: tile.borderRadius}]}
          />
          <View style={styles.wash} />
        </RadialOverlay>
      </View>
      {(hasName || hasEta) && (
        <View style={styles.texts}>
          {hasName && <FadingName name={brandName(item)} color={color} />}
          {hasEta && (
            <CustomText type="P4_MEDIUM" color={colors.secondary.text} textAlign="center" line={1}>
              {item.eta_label}
            </CustomText>
          )}
        </View>
      )}
      {item.badge && <BrandPillBadge {...item.badge} style={styles.badge} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  full: {minHeight: FULL_BRAND_HEIGHT},
  plain: {marginTop: wp(3), marginStart: wp(4)},
  placeholder: {borderWidth: 1.5, borderColor: 'rgba(0, 0, 0, 0.04)'},
  wash: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.04)'},
  texts: {marginTop: wp(4), paddingHorizontal: wp(2)},
  fade: {position: 'absolute', top: 0, bottom: 0, end: 0, width: wp(32)},
  // It keeps clear of the next tile, which would be drawn over it.
  badge: {position: 'absolute', top: -wp(8), end: -wp(4)},
});
