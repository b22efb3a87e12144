import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {AnimatedPressable, usePressScale} from '../base/press';
import {slotIcon} from '../base/slotIcon';
import {Spinner} from '../spinner/Spinner';

export type ButtonPrimaryProps = {
  label: string;
  /** A second text after a dot, such as a price. */
  secondLabel?: string;
  type?: 'default' | 'hero';
  arabic?: boolean;
  disabled?: boolean;
  loading?: boolean;
  fullWidth?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The call to action. */
export function ButtonPrimary({
  label,
  secondLabel,
  type = 'default',
  arabic = false,
  disabled = false,
  loading = false,
  fullWidth = false,
  leftIcon,
  rightIcon,
  onPress,
  style,
}: ButtonPrimaryProps) {
  const colors = useColors();
  const {scale, ...press} = usePressScale(fullWidth ? 'surface' : 'control');

  const isHero = type === 'hero';
  const color = colors[disabled ? 'text/tertiary' : 'text/on-brand'];
  const iconSize = isHero ? semanticSize.icon.xl : semanticSize.icon.l;
  const labelStyle = [
    (isHero ? typography.bodyL.accent : typography.bodyM.bold)[arabic ? 'ar' : 'en'],
    styles.label,
    {color},
  ];

  return (
    <AnimatedPressable
      {...press}
      accessibilityRole="button"
      accessibilityLabel={secondLabel ? `${label}, ${secondLabel}` : label}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={[
        styles.button,
        isHero ? styles.hero : styles.default,
        fullWidth && styles.fullWidth,
        {
          backgroundColor: colors[disabled ? 'surface/secondary' : 'surface/brand-base'],
          transform: [{scale}],
        },
        style,
      ]}>
      {loading ? (
        <Spinner size={iconSize} color={color} />
      ) : (
        <View style={styles.row}>
          {slotIcon(leftIcon, {size: iconSize, color})}
          <FixedText style={labelStyle}>{label}</FixedText>
          {secondLabel ? (
            <View style={styles.row}>
              <View style={[styles.dot, {backgroundColor: color}]} />
              <FixedText style={labelStyle}>{secondLabel}</FixedText>
            </View>
          ) : null}
          {slotIcon(rightIcon, {size: iconSize, color})}
        </View>
      )}
    </AnimatedPressable>
  );
}

const dotSize = semanticSize.component['4xs'];

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: semanticCornerRadius.full,
    overflow: 'hidden',
  },
  default: {
    height: semanticSize.component.l,
    paddingHorizontal: semanticSpacing.component.xl,
  },
  hero: {
    height: semanticSize.component.xl,
    paddingHorizontal: semanticSpacing.component['2xl'],
  },
  fullWidth: {alignSelf: 'stretch'},
  row: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component.xs},
  label: {flexShrink: 1, textAlign: 'center'},
  dot: {width: dotSize, height: dotSize, borderRadius: dotSize / 2},
});
