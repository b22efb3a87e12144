import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {overlayConstant} from '../base/OverlayBlurFill';
import {slotIcon} from '../base/slotIcon';
import {Spinner} from '../spinner/Spinner';
import {
  OverlayGround,
  type SecondarySize,
  secondaryStyle,
  type SecondaryType,
  sizeStep,
} from './secondaryLook';

export type ButtonSecondaryProps = {
  label: string;
  /** "overlay" is for photographs. */
  type?: SecondaryType;
  size?: SecondarySize;
  arabic?: boolean;
  disabled?: boolean;
  loading?: boolean;
  fullWidth?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The everyday button. */
export function ButtonSecondary({
  label,
  type = 'default',
  size = 'lg',
  arabic = false,
  disabled = false,
  loading = false,
  fullWidth = false,
  leftIcon,
  rightIcon,
  onPress,
  style,
}: ButtonSecondaryProps) {
  const colors = useColors();
  const step = sizeStep(size);
  const isOverlay = type === 'overlay';
  const onPhoto = overlayConstant['text/base-inverse-constant'];
  const color = isOverlay ? onPhoto : colors[disabled ? 'text/tertiary' : 'text/base'];
  const iconSize = semanticSize.icon[step];
  const labelType = step === 's' ? typography.bodyS.bold : typography.bodyM.bold;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={({pressed}) => [
        styles.button,
        styles[step],
        fullWidth && styles.fullWidth,
        secondaryStyle(type, pressed, colors),
        style,
      ]}>
      {({pressed}) => (
        <>
          {isOverlay && <OverlayGround isPressed={pressed} />}
          {loading ? (
            <Spinner size={iconSize} color={isOverlay ? onPhoto : colors['text/base']} />
          ) : (
            <View style={[styles.row, isOverlay && disabled && styles.dimmed]}>
              {slotIcon(leftIcon, {size: iconSize, color})}
              <FixedText
                numberOfLines={1}
                style={[labelType[arabic ? 'ar' : 'en'], styles.label, {color}]}>
                {label}
              </FixedText>
              {slotIcon(rightIcon, {size: iconSize, color})}
            </View>
          )}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: semanticCornerRadius.full,
  },
  l: {height: semanticSize.component.l, paddingHorizontal: semanticSpacing.component.xl},
  m: {height: semanticSize.component.m, paddingHorizontal: semanticSpacing.component.l},
  s: {height: semanticSize.component.s, paddingHorizontal: semanticSpacing.component.m},
  fullWidth: {alignSelf: 'stretch'},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: semanticSpacing.component.xs,
  },
  dimmed: {opacity: 0.6},
  label: {flexShrink: 1, textAlign: 'center'},
});
