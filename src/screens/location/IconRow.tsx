import type {ComponentProps} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Bone} from '@/components/Bone';
import {OptionRow} from '@/components/OptionRow';
import {hp, wp} from '@/utils/sizing';

type Props = Omit<ComponentProps<typeof OptionRow>, 'subtitle' | 'end' | 'value'> & {
  below?: string;
};

/** A row of places, as wide as its sheet or page. */
export const IconRow = ({below, style, ...row}: Props) => (
  <OptionRow {...row} subtitle={below} style={[styles.row, style]} />
);

/** Stands for a row that is still to come. */
export const IconRowBones = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <View style={[styles.row, style]}>
    <Bone width={wp(44)} height={wp(44)} />
    <View style={[styles.texts, styles.bones]}>
      <Bone width="36%" height={14} />
      <Bone width="78%" height={10} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingVertical: hp(14),
    paddingHorizontal: wp(16),
  },
  texts: {flex: 1, gap: 2},
  bones: {gap: 12},
});
