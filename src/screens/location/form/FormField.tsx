import {type ReactNode, type Ref, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {
  CustomTextInput,
  type CustomTextInputProps,
  type TextField,
} from '@/components/CustomTextInput';
import {colors} from '@/constants/palette';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = Omit<CustomTextInputProps, 'style' | 'type' | 'color' | 'ref'> & {
  ref?: Ref<TextField>;
  label: string;
  /** Says what is wrong, and colours the field. */
  error?: string;
  /** Before the text, such as a calling code. */
  lead?: ReactNode;
  trail?: ReactNode;
};

/** A rounded field of the address forms under its name. */
export function FormField({
  ref,
  label,
  error,
  lead,
  trail,
  multiline,
  onFocus,
  onBlur,
  ...others
}: Props) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.field}>
      <CustomText aria-hidden type="P2_MEDIUM" color={colors.TextUnselected} style={styles.label}>
        {label}
      </CustomText>
      <View style={[styles.box, isFocused && styles.focused, error !== undefined && styles.wrong]}>
        {lead}
        <CustomTextInput
          placeholderTextColor={colors.graphic}
          selectionColor={colors.primary}
          accessibilityLabel={label}
          accessibilityHint={error}
          {...others}
          ref={ref}
          multiline={multiline}
          type="P1_MEDIUM"
          color={colors.TextSelected}
          onFocus={event => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[styles.text, multiline && styles.lines]}
        />
        {trail}
      </View>
      {error !== undefined && (
        <CustomText
          type="P3_MEDIUM"
          color={colors.red.tag}
          accessibilityRole="alert"
          style={styles.label}>
          {error}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {gap: hp(6)},
  label: {marginHorizontal: wp(4)},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    minHeight: hp(54),
    paddingHorizontal: wp(16),
    borderWidth: 1,
    borderColor: colors.background,
    borderRadius: normalize(18),
    backgroundColor: colors.background,
  },
  focused: {borderColor: colors.primary, backgroundColor: colors.white},
  wrong: {borderColor: colors.red.tag, backgroundColor: '#FFF1F0'},
  text: {flex: 1, minWidth: 0, height: hp(52)},
  lines: {height: 100, paddingVertical: hp(14), textAlignVertical: 'top'},
});
