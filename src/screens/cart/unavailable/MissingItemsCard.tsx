/*
 * Sums up the unavailable lines in a small card: a count in words, the first pictures, a tile for
 * the rest and a button that hands over to the parent. It does not hide itself for an empty list,
 * so the parent decides whether it is shown.
 */
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import {hp, normalize, wp} from '@/utils/sizing';

import {missingText} from './missingText';

/**
 * Pictures shown before the rest becomes a number.
 */
const PICTURES = 2;

type Props = {
  Items: {id: number; product_img_v2?: string; name_english: string}[];
  onPressViewItems: () => void;
};

/** At the foot of the hub: how many lines cannot be ordered. */
export function MissingItemsCard({Items, onPressViewItems}: Props) {
  const text = useText();
  // With five items there are two pictures and "+3"; with two, `slice` takes both and the tile is
  // left out. The index serves as key since a product may come twice. `leftToRight` keeps the plus
  // sign before the number in Arabic.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <CustomText type="P1_BOLD" color={colors.TextSelected}>
            {text('unavailable', 'Unavailable')}
          </CustomText>
          <CustomText type="P3" color={colors.TextUnselected}>
            {missingText(text, Items.length)}
          </CustomText>
        </View>
        {Items.slice(0, PICTURES).map((item, index) => (
          <Picture
            key={index}
            source={item.product_img_v2}
            alt={item.name_english}
            style={styles.tile}
          />
        ))}
        {Items.length > PICTURES && (
          <View style={styles.tile}>
            <CustomText type="P2_BOLD" color={colors.TextUnselected}>
              {leftToRight(`+${Items.length - PICTURES}`)}
            </CustomText>
          </View>
        )}
      </View>
      <ButtonV2 variant="error" size="small" onPress={onPressViewItems}>
        {text('view_items', 'View items')}
      </ButtonV2>
    </View>
  );
}

/**
 * `tile` styles the pictures and the "+3" alike, so they line up as one row.
 */
const styles = StyleSheet.create({
  card: {gap: hp(12), padding: wp(16), borderRadius: normalize(20), backgroundColor: colors.white},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(6)},
  texts: {flex: 1},
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(44),
    height: wp(44),
    borderRadius: normalize(12),
    backgroundColor: colors.background,
  },
});
