import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, BG_DEFAULT_V2} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {MarketCategory} from '@/records/marketplace';
import {useAppSelector} from '@/store/hooks';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

const MARKETPLACE_CATEGORY_GAP = wp(9);
export const MARKETPLACE_CATEGORY_H_PADDING = wp(16);
/** Four and a half cells show across. */
export const MARKETPLACE_CATEGORY_ITEM_WIDTH =
  (SCREEN_WIDTH - MARKETPLACE_CATEGORY_H_PADDING - 4 * MARKETPLACE_CATEGORY_GAP) / 4.5;

type Props = {item: MarketCategory; onPress: (category: MarketCategory) => void};

/** A tile with the category's picture, or a pill with its name. */
export function MarketplaceCategoryItem({item, onPress}: Props) {
  const {name, has_icon} = item;
  return (
    <Pressable
      accessibilityRole="button"
      testID={`${name}_marketplace_category${has_icon ? '' : '_badge'}`}
      onPress={() => onPress(item)}
      style={has_icon ? styles.cell : styles.pill}>
      {has_icon && (
        <View style={[styles.tile, {backgroundColor: item.bgColor || BG_DEFAULT_V2}]}>
          <Picture source={item.image} resizeMode="contain" priority="high" style={styles.image} />
        </View>
      )}
      <CustomText
        type={has_icon ? 'P3_BOLD' : 'P2_MEDIUM'}
        line={has_icon ? 2 : 1}
        textAlign="center">
        {name}
      </CustomText>
    </Pressable>
  );
}

/** The last cell of the row, which opens all categories. */
export function MarketplaceCategoryMoreItem({onPress}: {onPress: () => void}) {
  const text = useText();
  const image = useAppSelector(state => state.splash.splashData.images?.landing_platforms_more);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text('marketplace_more_categories', 'more categories')}
      testID="marketplace_more_button"
      onPress={onPress}
      style={[styles.cell, styles.more]}>
      <View style={[styles.tile, styles.moreTile]}>
        <Picture source={image} resizeMode="contain" priority="high" style={styles.image} />
      </View>
      <CustomText type="P3_BOLD" line={1} textAlign="center">
        {text('bottom_nav_more', 'More')}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {gap: wp(6), width: MARKETPLACE_CATEGORY_ITEM_WIDTH},
  tile: {alignItems: 'center', justifyContent: 'center', height: wp(69), borderRadius: wp(24)},
  image: {width: wp(56), height: wp(56)},
  pill: {
    justifyContent: 'center',
    height: wp(40),
    paddingHorizontal: wp(16),
    borderRadius: wp(22),
    backgroundColor: BG_DEFAULT,
  },
  more: {width: (SCREEN_WIDTH - 5 * wp(12)) / 4, marginHorizontal: wp(6), marginBottom: wp(12)},
  moreTile: {height: wp(71.75), backgroundColor: BG_DEFAULT_V2},
});
