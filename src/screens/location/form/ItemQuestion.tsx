import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {Id} from '@/records/shape';
import {hp, normalize, wp} from '@/utils/sizing';

import type {ItemSetting} from './addressForm';

type Props = {
  item: ItemSetting;
  onMark: (option_id?: Id) => void;
  /** Follows the options: a field for what the marked one needs. */
  children?: ReactNode;
};

/** A question about one type of address, with one answer out of a few. */
export function ItemQuestion({item, onMark, children}: Props) {
  return (
    <View style={styles.question}>
      <CustomText type="P1_SB" color={colors.TextSelected}>
        {item.title}
      </CustomText>
      <View style={styles.options} role="radiogroup" aria-label={item.title}>
        {item.options.map(({option_id, title, selected = false}) => (
          <TouchableOpacity
            key={option_id}
            accessibilityRole="radio"
            aria-checked={selected}
            activeOpacity={0.7}
            onPress={() => {
              haptic('impactLight');
              // A second tap takes the answer back.
              onMark(selected ? undefined : option_id);
            }}
            style={[styles.option, selected && styles.marked]}>
            <CustomText type="P2_MEDIUM" color={selected ? colors.primary : colors.TextSelected}>
              {title}
            </CustomText>
          </TouchableOpacity>
        ))}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  question: {gap: hp(12)},
  options: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8)},
  option: {
    paddingVertical: hp(10),
    paddingHorizontal: wp(14),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: normalize(20),
    backgroundColor: colors.white,
  },
  marked: {borderColor: colors.primary, backgroundColor: '#F7F0FD'},
});
