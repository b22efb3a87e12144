import {StyleSheet, View} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {AnimatedPressable, usePressScale} from '../base/press';
import {ButtonContent} from './ButtonContent';
import {buttonRole, frame, type LabelButtonProps} from './buttonFrame';

type ButtonPrimaryProps = LabelButtonProps & {
  /** A second text after a dot, such as a price. */
  secondLabel?: string;
  type?: 'default' | 'hero';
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
  const labelStyle = [
    (isHero ? typography.bodyL.accent : typography.bodyM.bold)[arabic ? 'ar' : 'en'],
    styles.label,
    {color},
  ];

  return (
    <AnimatedPressable
      {...press}
      {...buttonRole(secondLabel ? `${label}, ${secondLabel}` : label, disabled, loading)}
      onPress={onPress}
      style={[
        frame.button,
        frame.clip,
        isHero ? styles.hero : styles.default,
        fullWidth && frame.fullWidth,
        {
          backgroundColor: colors[disabled ? 'surface/secondary' : 'surface/brand-base'],
          transform: [{scale}],
        },
        style,
      ]}>
      <ButtonContent
        leftIcon={leftIcon}
        rightIcon={rightIcon}
        glyph={{size: isHero ? semanticSize.icon.xl : semanticSize.icon.l, color}}
        loading={loading}>
        <FixedText style={labelStyle}>{label}</FixedText>
        {secondLabel ? (
          <View style={styles.second}>
            <View style={[styles.dot, {backgroundColor: color}]} />
            <FixedText style={labelStyle}>{secondLabel}</FixedText>
          </View>
        ) : null}
      </ButtonContent>
    </AnimatedPressable>
  );
}

const dotSize = semanticSize.component['4xs'];

const styles = StyleSheet.create({
  default: {
    height: semanticSize.component.l,
    paddingHorizontal: semanticSpacing.component.xl,
  },
  hero: {
    height: semanticSize.component.xl,
    paddingHorizontal: semanticSpacing.component['2xl'],
  },
  label: {flexShrink: 1, textAlign: 'center'},
  second: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component.xs},
  dot: {width: dotSize, height: dotSize, borderRadius: dotSize / 2},
});
