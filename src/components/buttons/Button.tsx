import {Spinner} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

export {ButtonV2} from './ButtonV2';

type Props = {
  text: string;
  /** "text" is white with a purple label. */
  mode?: 'text' | 'contained';
  onPress?: () => void;
  disabled?: boolean;
  shadow?: boolean;
  /** Shows a spinner; the button still reacts. */
  isLoading?: boolean;
  prefixIconName?: string;
  postfixIconName?: string;
  preFixComponent?: ReactNode;
  postFixComponent?: ReactNode;
  iconColor?: string;
  iconSize?: number;
  /** Its colour also colours the label. */
  style?: StyleProp<ViewStyle & Pick<TextStyle, 'color'>>;
  textStyle?: StyleProp<TextStyle>;
};

/** The wide bar of older screens. New ones use `ButtonV2`. */
export default function Button({
  text,
  mode = 'contained',
  onPress,
  disabled = false,
  shadow = false,
  isLoading = false,
  prefixIconName,
  postfixIconName,
  preFixComponent,
  postFixComponent,
  iconColor = colors.white,
  iconSize = 22,
  style,
  textStyle,
}: Props) {
  const isText = mode === 'text';
  const ownColor = isText ? colors.button : colors.white;
  const {color = ownColor, ...box} = StyleSheet.flatten(style) ?? {};
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      aria-disabled={disabled}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.body,
        {backgroundColor: isText ? colors.white : colors.button},
        disabled && styles.disabled,
        shadow && styles.shadow,
        box,
      ]}>
      {preFixComponent}
      {prefixIconName ? (
        <Icon name={prefixIconName} size={iconSize} color={isText ? colors.button : iconColor} />
      ) : null}
      <CustomText type="P2_BOLD" line={1} textAlign="center" color={color} style={textStyle}>
        {text}
      </CustomText>
      {postFixComponent}
      {postfixIconName ? <Icon name={postfixIconName} size={22} color={ownColor} /> : null}
      {isLoading && <Spinner size={16} color={colors.white} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexGrow: 1,
    gap: 10,
    minHeight: wp(52),
    padding: 10,
    marginHorizontal: 10,
    marginVertical: 5,
    borderRadius: 10,
  },
  disabled: {opacity: 0.3},
  shadow: {boxShadow: '0 2px 8px rgba(232, 88, 255, 0.25)'},
});
