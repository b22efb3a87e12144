import {Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type Props = {
  names: string[];
  removeLabel: string;
  onSelect: (name: string) => void;
  onRemove: (name: string) => void;
};

/** The names of earlier stickers, as chips. */
export function RecentNames({names, removeLabel, onSelect, onRemove}: Props) {
  if (names.length === 0) {
    return null;
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}>
      {names.map(name => (
        <View key={name} style={styles.chip}>
          <Pressable accessibilityRole="button" onPress={() => onSelect(name)} style={styles.name}>
            <CustomText type="P3_MEDIUM" line={1}>
              {name}
            </CustomText>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            aria-label={`${removeLabel} ${name}`}
            hitSlop={wp(6)}
            onPress={() => onRemove(name)}>
            <Icon name="close" size={wp(16)} color={colors.TextUnselected} />
          </Pressable>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {gap: wp(8)},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingEnd: wp(8),
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 999,
  },
  name: {paddingVertical: wp(7), paddingStart: wp(12), paddingEnd: wp(8)},
});
