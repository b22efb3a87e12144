import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {BG_DEFAULT, BLACK, colors, PRIMARY, WHITE} from '@/constants/palette';
import type {FilterOptionItem} from '@/records/listingEntries';
import type {Id} from '@/records/shape';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

type Props = {item: FilterOptionItem; selected: boolean; onSelect: (id: Id) => void};

export function RadioOptionItem({item, selected, onSelect}: Props) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={selected}
      onPress={() => onSelect(item.id)}
      style={styles.row}>
      <View style={[styles.ring, selected && styles.chosenRing]}>
        {selected && <View style={styles.dot} />}
      </View>
      <CustomText type="P1_MEDIUM" color="#697284">
        {item.text}
      </CustomText>
    </Pressable>
  );
}

export function OptionItem({item, selected, onSelect}: Props) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={selected}
      hitSlop={{top: 8, bottom: 8}}
      onPress={() => onSelect(item.id)}
      style={[styles.pill, selected && styles.chosenPill]}>
      <CustomText type="P2_BOLD" line={1} color={selected ? WHITE : BLACK}>
        {item.text}
      </CustomText>
    </Pressable>
  );
}

const centred = {alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingHorizontal: wp(20),
    paddingVertical: wp(12),
  },
  ring: {
    ...centred,
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: colors.secondary.light,
  },
  chosenRing: {borderColor: PRIMARY},
  dot: {width: 12, height: 12, borderRadius: 6, backgroundColor: PRIMARY},
  pill: {
    ...centred,
    width: SCREEN_WIDTH / 4 - wp(16),
    height: 32,
    borderRadius: 16,
    backgroundColor: BG_DEFAULT,
  },
  chosenPill: {backgroundColor: BLACK},
});
