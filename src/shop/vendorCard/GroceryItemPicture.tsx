import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {OverlayFastImage} from '@/components/images/OverlayFastImage';
import {PlatformType} from '@/constants/enumerations';
import {BG_DEFAULT, colors, WHITE} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {useIsGroceryList} from '@/shop/listingScope';
import {Badge} from '@/shop/tags/Badge';
import {BADGE_GREEN} from '@/shop/tags/BrandPillBadge';
import {wp} from '@/utils/sizing';

import {GroceryImage} from './GroceryImage';
import {AdBadge, PrimeBadge, StateVeil} from './marks';

const COVER = {width: wp(140), height: wp(93)};
const SQUARE = {width: wp(86), height: wp(86)};

/** The picture of a vendor's row. A supermarket is known by its logo, any other vendor by his cover. */
export function GroceryItemPicture({item}: {item: Vendor}) {
  const isGrocery = useIsGroceryList();
  const size = isGrocery ? SQUARE : COVER;
  const {badge} = item;
  return (
    <View style={[styles.frame, size]}>
      {!isGrocery && <OverlayFastImage uri={item.image} style={StyleSheet.absoluteFill} />}
      <OverlayFastImage
        uri={item.restaurant_icon}
        useSmallFallback
        style={isGrocery ? StyleSheet.absoluteFill : styles.logo}
      />
      <StateVeil item={item} />
      {item.platform_id === PlatformType.PRIME && <PrimeBadge isSmall />}
      {badge && (
        <Badge
          label={badge.label}
          bgColor={badge.bgColor || BADGE_GREEN}
          textColor={badge.textColor}
          maxWidth={size.width - 14}
          style={styles.badge}
        />
      )}
      {item.is_promoted === 1 && <AdBadge maxWidth={size.width - 14} />}
    </View>
  );
}

/** The classic row's logo, with a dot for a discount. */
export function ClassicLogo({item}: {item: Vendor}) {
  const hasAmountOff = Boolean(item.discount_en) && item.discount_en !== '0';
  const icon = item.discount_percentage ? 'percent' : hasAmountOff ? 'price-tag' : undefined;
  return (
    <View>
      <GroceryImage source={item.restaurant_icon} resizeMode="stretch" style={styles.classic} />
      {icon && (
        <View style={styles.dot}>
          <Icon name={icon} size={wp(11)} color={WHITE} />
        </View>
      )}
    </View>
  );
}

const LOGO = {width: wp(40), height: wp(40), borderRadius: 12};

const styles = StyleSheet.create({
  frame: {borderRadius: 16, overflow: 'hidden', backgroundColor: BG_DEFAULT},
  logo: {...LOGO, position: 'absolute', top: wp(6), start: wp(6)},
  badge: {position: 'absolute', bottom: wp(8), start: wp(6)},
  classic: LOGO,
  dot: {
    position: 'absolute',
    bottom: -wp(4),
    end: -wp(4),
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(18),
    height: wp(18),
    borderRadius: wp(9),
    backgroundColor: colors.red.tag,
  },
});
