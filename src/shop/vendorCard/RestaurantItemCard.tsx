import {memo, type ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {_styles} from '@/components/theme';
import {BORDER, WHITE} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {wp} from '@/utils/sizing';

import {Heart} from './marks';
import {COVER_WIDTH, RestaurantItemCardImage} from './RestaurantItemCardImage';
import {type CardPlace, opensForTakeAway, useVendorPress} from './useVendorPress';
import {MUTED, VendorFacts} from './VendorFacts';

type Props = CardPlace & {
  /** The card of a rail: a vendor without `horizontal_design` gets the narrow one. */
  isHalf?: boolean;
  /** False leaves the cover out, where the vendor's products are the picture. */
  showVendorImage?: boolean;
  isOdz?: boolean;
  isMovaroAI?: boolean;
  /** Without it there is no heart. */
  favouriteAction?: (vendor: Vendor) => void;
  /** In place of opening the vendor. */
  onItemPress?: (vendor: Vendor, index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** Below the details, such as a rail of the vendor's products. */
  children?: ReactNode;
};

/** The card view of a vendor: his cover, and his details below it. */
export const RestaurantItemCard = memo(function RestaurantItemCard({
  isHalf = false,
  showVendorImage = true,
  favouriteAction,
  onItemPress,
  style,
  children,
  ...place
}: Props) {
  const {item, index = 0, isHorizontal = false, v2 = false} = place;
  const {pressCard} = useVendorPress();
  const takeAway = opensForTakeAway(place);
  const isNarrow = isHorizontal && isHalf && !item.horizontal_design;
  const name = item.name_english || item.name;

  return (
    <View
      style={[
        !v2 && styles.classic,
        isHorizontal && (isNarrow ? styles.narrow : styles.inRail),
        style,
      ]}>
      <Pressable
        accessibilityRole="button"
        onPress={() => (onItemPress ? onItemPress(item, index) : pressCard(place))}
        style={({pressed}) => pressed && styles.pressed}>
        {showVendorImage && (
          <RestaurantItemCardImage item={item} isHorizontal={isHorizontal} isNarrow={isNarrow} />
        )}
        <View style={[styles.details, !v2 && styles.classicDetails]}>
          {!isHorizontal && item.restaurant_icon ? (
            <Picture source={item.restaurant_icon} style={styles.logo} />
          ) : null}
          <View style={[styles.texts, !showVendorImage && styles.besideHeart]}>
            <CustomText type={isNarrow ? 'P2_BOLD' : 'P1_BOLD'} line={1}>
              {name}
            </CustomText>
            {item.slogan_tag_english ? (
              <CustomText type="P3" color={MUTED} line={1}>
                {item.slogan_tag_english}
              </CustomText>
            ) : null}
            <VendorFacts item={item} isTakeAway={takeAway} isShort={isNarrow} />
          </View>
        </View>
      </Pressable>
      {favouriteAction && (
        <Heart
          item={item}
          onPress={favouriteAction}
          style={isNarrow ? styles.lowHeart : styles.heart}
        />
      )}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  classic: {borderRadius: 20, backgroundColor: WHITE, ..._styles.shadow_bottom},
  inRail: {width: COVER_WIDTH.rail},
  narrow: {width: COVER_WIDTH.narrow, marginEnd: wp(10)},
  pressed: {opacity: 0.85},
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    paddingVertical: wp(10),
    paddingHorizontal: wp(2),
  },
  classicDetails: {paddingHorizontal: wp(10)},
  logo: {width: wp(48), height: wp(48), borderRadius: 14, borderWidth: 1, borderColor: BORDER},
  texts: {flex: 1, gap: 2},
  besideHeart: {marginEnd: wp(44)},
  heart: {top: wp(10), end: wp(10), backgroundColor: WHITE},
  // The top of a narrow cover belongs to its tag.
  lowHeart: {top: wp(95), end: wp(8), backgroundColor: WHITE},
});
