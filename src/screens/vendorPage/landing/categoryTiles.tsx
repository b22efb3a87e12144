import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture, type PictureProps} from '@/components/Picture';
import {BG_DEFAULT} from '@/constants/palette';
import type {GroupCategory} from '@/records/vendorLanding';
import {CategoriesSeeAll} from '@/screens/platform/shared/categories/CategoriesSeeAll';
import {useAppSelector} from '@/store/hooks';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

/** A category, or the tile that opens the whole of a shortened group. */
export type CategoryTile = GroupCategory & {isMoreItem?: boolean};

type Props = {RowItem: CategoryTile; onPress: (tile: CategoryTile) => void};

function CategoryPicture({icon, style}: {icon?: string; style: PictureProps['style']}) {
  const watermark = useAppSelector(state => state.splash.splashData.background_image);
  return (
    <Picture
      source={icon || watermark?.watermarklogo}
      resizeMode="contain"
      style={[style, !icon && {backgroundColor: watermark?.watermarkLogoColorCode}]}
    />
  );
}

const SeeAll = ({RowItem, onPress}: Props) => (
  <View style={styles.seeAll}>
    <CategoriesSeeAll onPress={() => onPress(RowItem)} />
  </View>
);

export function ShowTypeTwo({RowItem, onPress}: Props) {
  return RowItem.isMoreItem ? (
    <SeeAll RowItem={RowItem} onPress={onPress} />
  ) : (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(RowItem)}
      style={[styles.card, styles.half, {backgroundColor: RowItem.color_code || BG_DEFAULT}]}>
      <CategoryPicture icon={RowItem.icon} style={styles.inCorner} />
      <CustomText type="P2_MEDIUM" color="black" line={3} style={[styles.name, styles.narrow]}>
        {RowItem.name_english}
      </CustomText>
    </Pressable>
  );
}

export function ShowTypeThree({RowItem, onPress}: Props) {
  return RowItem.isMoreItem ? (
    <SeeAll RowItem={RowItem} onPress={onPress} />
  ) : (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(RowItem)}
      style={[styles.card, styles.third, {backgroundColor: RowItem.color_code || BG_DEFAULT}]}>
      <CustomText type="P2_MEDIUM" color="black" line={2} style={styles.name}>
        {RowItem.name_english}
      </CustomText>
      <CategoryPicture icon={RowItem.icon} style={styles.below} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {maxWidth: '100%', borderRadius: 16, overflow: 'hidden'},
  half: {width: SCREEN_WIDTH / 2 - 8, height: 115},
  third: {width: SCREEN_WIDTH / 3 - 6, height: SCREEN_WIDTH / 2.5 - 6},
  name: {padding: 10, paddingBottom: 0},
  narrow: {paddingEnd: 50},
  inCorner: {position: 'absolute', bottom: 0, end: 0, width: 110, height: 77},
  below: {flexGrow: 1, width: wp(105), height: hp(73)},
  seeAll: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
});
