import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from '@/components/CustomTextInput';
import {colors} from '@/constants/palette';
import {useResizingWindow} from '@/device/softInputMode';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = Omit<CustomTextInputProps, 'style' | 'type' | 'color'> & {
  /** After the text, such as a send button. */
  Icon?: ReactNode;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
};

/** A rounded box that grows with its text up to a few lines. */
export function FilledInput({Icon, style, ...others}: Props) {
  useResizingWindow();
  return (
    <View style={[styles.box, style]}>
      <CustomTextInput
        placeholderTextColor={colors.tertiary}
        {...others}
        type="P1_MEDIUM"
        color={colors.TextSelected}
        style={styles.field}
      />
      {Icon}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    minHeight: hp(56),
    paddingHorizontal: wp(8),
    borderRadius: normalize(32),
    backgroundColor: colors.background,
    overflow: 'hidden',
  },
  field: {
    flex: 1,
    maxHeight: hp(92),
    paddingHorizontal: wp(8),
    paddingVertical: hp(16),
    lineHeight: normalize(23),
  },
});
