// No screen uses these: pages are built of `Page` and `SectionCard`.

import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {hp, wp} from '@/utils/sizing';

/** Named paddings: T top, B bottom, V both, H the sides. */
export const padding = StyleSheet.create({
  PT_10: {paddingTop: hp(10)},
  PT_5: {paddingTop: hp(5)},
  PT_8: {paddingTop: hp(8)},
  PT_2: {paddingTop: hp(2)},
  PV_10: {paddingVertical: hp(10)},
  PV_16: {paddingVertical: hp(16)},
  PB_10: {paddingBottom: hp(10)},
  PH_16: {paddingHorizontal: wp(16)},
  PHV_16: {paddingHorizontal: wp(16), paddingVertical: hp(8)},
});

type Props = {
  children?: ReactNode;
  type?: keyof typeof padding;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

export function Section({children, type, backgroundColor, style}: Props) {
  return <View style={[type && padding[type], {backgroundColor}, style]}>{children}</View>;
}
