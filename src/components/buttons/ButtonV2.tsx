import {Spinner} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {type Drawing, IconOrDrawing} from '@/components/Icon';
import {normalize, wp} from '@/utils/sizing';

import {type ButtonSize, type ButtonVariant, SIZES, VARIANTS} from './buttonLooks';

type Props = Omit<TouchableOpacityProps, 'children'> & {
  /** The label. */
  children?: ReactNode;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** A pill; otherwise a rounded box. */
  rounded?: boolean;
  icon?: string | Drawing;
  iconPosition?: 'start' | 'end';
  /** A spinner stands in for the content, and presses wait. */
  isLoading?: boolean;
  /** Framed in its label's colour: for a button without a ground. */
  isOutlined?: boolean;
  /** Takes the free width of its row. */
  flex?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  customLabel?: ReactNode;
};

/** The text button of the app. */
export function ButtonV2({
  children,
  variant = 'primary',
  size = 'large',
  rounded = true,
  icon,
  iconPosition = 'start',
  isLoading = false,
  disabled = false,
  isOutlined = false,
  flex = false,
  style,
  labelStyle,
  customLabel,
  ...others
}: Props) {
  const {color, backgroundColor} = VARIANTS[variant];
  const {padding, icon: iconSize, label} = SIZES[size];

  const content = (
    <>
      {icon ? <IconOrDrawing icon={icon} size={iconSize} color={color} /> : null}
      {customLabel ?? (
        <CustomText
          type={label}
          fontWeight="700"
          color={color}
          textAlign="center"
          style={[styles.label, labelStyle]}>
          {children}
        </CustomText>
      )}
    </>
  );
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      aria-busy={isLoading}
      aria-disabled={isLoading || Boolean(disabled)}
      activeOpacity={0.8}
      {...others}
      disabled={isLoading || Boolean(disabled)}
      style={[
        styles.row,
        styles.pill,
        padding,
        {backgroundColor},
        isOutlined && {borderWidth: 1, borderColor: color},
        !rounded && styles.box,
        iconPosition === 'end' && styles.iconLast,
        disabled && styles.disabled,
        flex && styles.flex,
        style,
      ]}>
      {isLoading ? (
        <>
          {/* Keeps the button as large as it was. */}
          <View aria-hidden style={[styles.row, styles.hidden]}>
            {content}
          </View>
          <View style={[StyleSheet.absoluteFill, styles.row]}>
            <Spinner size={iconSize} color={color} />
          </View>
        </>
      ) : (
        content
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: wp(8)},
  pill: {borderRadius: 100},
  box: {borderRadius: normalize(16)},
  iconLast: {flexDirection: 'row-reverse'},
  disabled: {opacity: 0.6},
  hidden: {opacity: 0},
  flex: {flex: 1},
  label: {flexShrink: 1},
});
