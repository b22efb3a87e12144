import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT} from '@/constants/palette';
import {useAppSelector} from '@/store/hooks';
import {hp} from '@/utils/sizing';

import {CategoriesSeeAll, QUARTER_TILE} from './CategoriesSeeAll';

type Category = {name_english?: string; color_code?: string; icon?: string; isMoreItem?: boolean};
type Props<Item> = {RowItem: Item; onPress: (category: Item) => void};

/** A vendor's category as a coloured tile, its name above its picture. */
export function ShowTypeFour<Item extends Category>({RowItem, onPress}: Props<Item>) {
  const watermark = useAppSelector(
    state => state.splash.splashData.background_image?.watermarklogo,
  );
  if (RowItem.isMoreItem) {
    return <CategoriesSeeAll onPress={() => onPress(RowItem)} />;
  }
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(RowItem)}
      style={[styles.tile, {backgroundColor: RowItem.color_code || BG_DEFAULT}]}>
      <CustomText type="P3_MEDIUM" line={2} style={styles.name}>
        {RowItem.name_english}
      </CustomText>
      <Picture source={RowItem.icon || watermark} resizeMode="contain" style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    justifyContent: 'space-between',
    width: QUARTER_TILE,
    maxWidth: '100%',
    overflow: 'hidden',
    borderRadius: hp(16),
  },
  name: {minHeight: 44, paddingHorizontal: 8, paddingTop: 8},
  picture: {width: '100%', aspectRatio: 1},
});
