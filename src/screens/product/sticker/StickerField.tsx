import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {FilledInput} from '@/components/form/FilledInput';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

type Props = {
  label: string;
  placeholder: string;
  value: string;
  maxLength: number;
  onChange: (value: string) => void;
  /** Inside the field, after the text. */
  button?: ReactNode;
  /** Below the field. */
  children?: ReactNode;
};

/** A text of the sticker, with how much of its room is used. */
export function StickerField({
  label,
  placeholder,
  value,
  maxLength,
  onChange,
  button,
  children,
}: Props) {
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <CustomText type="P2_BOLD">{label}</CustomText>
        <CustomText
          type="P3"
          color={colors.TextUnselected}>{`${value.length}/${maxLength}`}</CustomText>
      </View>
      <FilledInput
        aria-label={label}
        placeholder={placeholder}
        value={value}
        maxLength={maxLength}
        onChangeText={onChange}
        returnKeyType="done"
        Icon={button}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  group: {gap: wp(8)},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
