import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {GrowingPicture} from '@/components/images/GrowingPicture';
import {BG_DEFAULT, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CategoryTileItem} from '@/records/listingEntries';
import {Badge} from '@/shop/tags/Badge';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

export type CategoryTile = CategoryTileItem & {isMoreItem?: boolean};

type Props = {item: CategoryTile; onPress: (tile: CategoryTile) => void};

/** One cell of the grid of categories. */
export function ShowCategoryItems({item, onPress}: Props) {
  const {isMoreItem, name, badge} = item;
  const text = useText();
  const morePicture = useAppSelector(
    state => state.splash.splashData.images?.landing_platforms_more,
  );
  return (
    <Pressable
      accessibilityRole="button"
      testID={`${isMoreItem ? 'more' : name}_platform_button`}
      onPress={() => onPress(item)}
      style={styles.cell}>
      <View style={[styles.tile, {backgroundColor: item.bgColor || BG_DEFAULT}]}>
        <GrowingPicture
          source={isMoreItem ? morePicture : item.banner_image}
          resizeMode="contain"
          inset={6}
        />
      </View>
      <CustomText type="P3_MEDIUM" color={item.textColor} textAlign="center" line={2}>
        {isMoreItem ? text('bottom_nav_more') : item.banner_name}
      </CustomText>
      {badge && !isMoreItem && (
        <Badge
          label={badge.label}
          bgColor={badge.bgColor}
          textColor={badge.textColor}
          style={[styles.badge, {backgroundColor: badge.bgColor}]}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {gap: wp(4), width: '25%', marginBottom: wp(12), paddingHorizontal: wp(6)},
  tile: {height: wp(76.75), overflow: 'hidden', borderRadius: wp(16)},
  badge: {
    position: 'absolute',
    top: -wp(8),
    alignSelf: 'center',
    maxWidth: '100%',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: WHITE,
    borderRadius: wp(20),
  },
});
