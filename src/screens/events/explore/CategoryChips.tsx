import {Sideways} from '@brevant/design-system';
import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import type {EventCategory} from '@/records/event';
import {hp, wp} from '@/utils/sizing';

type Props = {data: EventCategory[]; onSelect: (category: EventCategory) => void};

/** Kinds of events, each with its picture. */
export const CategoryChips = ({data, onSelect}: Props) => (
  <Sideways contentContainerStyle={styles.row} style={styles.strip}>
    {data.map(category => (
      <Pressable
        key={category.id}
        accessibilityRole="button"
        onPress={() => onSelect(category)}
        style={({pressed}) => [styles.chip, pressed && styles.pressed]}>
        <Picture source={category.image} style={styles.picture} />
        <CustomText type="P3_MEDIUM" line={2} textAlign="center">
          {category.label || category.name}
        </CustomText>
      </Pressable>
    ))}
  </Sideways>
);

const styles = StyleSheet.create({
  strip: {marginHorizontal: -wp(16)},
  row: {gap: wp(8), paddingHorizontal: wp(16)},
  chip: {width: wp(72), alignItems: 'center', gap: hp(4)},
  pressed: {opacity: 0.7},
  picture: {
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.white,
  },
});
