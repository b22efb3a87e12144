import {type Ref, useState} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {
  CustomTextInput,
  type CustomTextInputProps,
  type TextField,
} from '@/components/CustomTextInput';
import {BLACK, colors, WHITE} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

import {FieldFrame} from './fields/FieldFrame';

type TextInputCustomProps = Pick<
  CustomTextInputProps,
  'keyboardType' | 'returnKeyType' | 'autoCapitalize' | 'autoComplete' | 'maxLength'
> & {
  ref?: Ref<TextField>;
  /** The floating label. */
  placeholder: string;
  text: string;
  onChangeText: (text: string) => void;
  onSubmitEditing?: () => void;
  editable?: boolean;
  isInvalid?: boolean;
  /** Puts a pill at the end of the field. */
  buttonLabel?: string;
  onButtonPress?: (text: string) => void;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** A text field whose label makes room for the text. */
export function TextInputCustom({
  ref,
  placeholder,
  text,
  onChangeText,
  onSubmitEditing,
  editable = true,
  isInvalid = false,
  buttonLabel,
  onButtonPress,
  buttonStyle,
  ...others
}: TextInputCustomProps) {
  const [isFocused, setFocused] = useState(false);
  const pill = buttonLabel ? (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={8}
      onPress={() => onButtonPress?.(text)}
      style={[styles.pill, buttonStyle]}>
      <CustomText type="P3_BOLD" color={BLACK}>
        {buttonLabel}
      </CustomText>
    </TouchableOpacity>
  ) : null;
  return (
    <FieldFrame
      label={placeholder}
      isRaised={isFocused || text !== ''}
      isFocused={isFocused}
      isInvalid={isInvalid}
      trail={pill}>
      <CustomTextInput
        ref={ref}
        type="P1_MEDIUM"
        color={editable ? colors.TextSelected : colors.TextUnselected}
        value={text}
        editable={editable}
        accessibilityLabel={placeholder}
        selectionColor={colors.caret}
        submitBehavior={onSubmitEditing ? 'submit' : 'blurAndSubmit'}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmitEditing}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        {...others}
        style={styles.field}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  // Over the whole box, so that a tap on the label reaches it.
  field: {flex: 1, paddingTop: wp(20)},
  pill: {
    // As far from the field's end as from its top: long addresses need the room.
    marginEnd: -wp(4),
    paddingVertical: hp(8),
    paddingHorizontal: wp(12),
    borderRadius: 100,
    backgroundColor: WHITE,
  },
});
