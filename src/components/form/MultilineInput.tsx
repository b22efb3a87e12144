import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from '@/components/CustomTextInput';
import {colors} from '@/constants/palette';
import {useResizingWindow} from '@/device/softInputMode';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = Omit<CustomTextInputProps, 'style' | 'type' | 'multiline'> & {
  Icon?: ReactNode;
  /** Of the box, but for its colour. */
  style?: StyleProp<ViewStyle>;
  background?: string;
};

/** A box of fixed height for a few lines, such as a wish for the kitchen. */
export function MultilineInput({
  Icon,
  style,
  background = colors.background,
  color = colors.TextSelected,
  ...others
}: Props) {
  useResizingWindow();
  return (
    <View style={[styles.box, style, {backgroundColor: background}]}>
      <CustomTextInput
        placeholderTextColor={colors.tertiary}
        {...others}
        multiline
        type="P2"
        color={color}
        style={styles.field}
      />
      {Icon}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: wp(12),
    height: hp(92),
    borderRadius: normalize(16),
    overflow: 'hidden',
  },
  field: {
    flex: 1,
    height: '100%',
    paddingHorizontal: wp(12),
    paddingVertical: hp(12),
    lineHeight: normalize(23),
    textAlignVertical: 'top',
  },
});
