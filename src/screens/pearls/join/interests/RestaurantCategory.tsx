import {StyleSheet, TouchableOpacity} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

import type {Category} from './interestRules';

type Props = {item: Category; selected: boolean; onPress: () => void};

export function RestaurantCategory({item, selected, onPress}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={selected}
      activeOpacity={0.85}
      onPress={onPress}
      style={[styles.tile, selected && styles.selected]}>
      <Picture source={item.image.uri || undefined} resizeMode="contain" style={styles.picture} />
      <CustomText type="P2_MEDIUM" line={1} textAlign="center" style={styles.label}>
        {item.label}
      </CustomText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(80),
    minHeight: hp(100),
    borderWidth: hp(2),
    borderRadius: wp(21),
    borderColor: 'transparent',
  },
  selected: {borderColor: pearlsTheme.text},
  picture: {width: '80%', aspectRatio: 1},
  label: {maxWidth: '100%', fontSize: wp(14), color: pearlsTheme.text},
});
