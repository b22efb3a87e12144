import {Pressable, StyleSheet} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {overlayConstant} from '../base/OverlayBlurFill';
import {ButtonContent} from './ButtonContent';
import {buttonRole, frame, type LabelButtonProps} from './buttonFrame';
import {
  OverlayGround,
  type SecondarySize,
  secondaryStyle,
  type SecondaryType,
  sizeStep,
} from './secondaryLook';

type ButtonSecondaryProps = LabelButtonProps & {
  /** "overlay" is for photographs. */
  type?: SecondaryType;
  size?: SecondarySize;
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
  const labelType = step === 's' ? typography.bodyS.bold : typography.bodyM.bold;

  return (
    <Pressable
      {...buttonRole(label, disabled, loading)}
      onPress={onPress}
      style={({pressed}) => [
        frame.button,
        styles[step],
        fullWidth && frame.fullWidth,
        secondaryStyle(type, pressed, colors),
        style,
      ]}>
      {({pressed}) => (
        <>
          {isOverlay && <OverlayGround isPressed={pressed} />}
          <ButtonContent
            leftIcon={leftIcon}
            rightIcon={rightIcon}
            glyph={{size: semanticSize.icon[step], color}}
            spinnerColor={isOverlay ? onPhoto : colors['text/base']}
            loading={loading}
            style={isOverlay && disabled && styles.dimmed}>
            <FixedText
              numberOfLines={1}
              style={[labelType[arabic ? 'ar' : 'en'], styles.label, {color}]}>
              {label}
            </FixedText>
          </ButtonContent>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  l: {height: semanticSize.component.l, paddingHorizontal: semanticSpacing.component.xl},
  m: {height: semanticSize.component.m, paddingHorizontal: semanticSpacing.component.l},
  s: {height: semanticSize.component.s, paddingHorizontal: semanticSpacing.component.m},
  dimmed: {opacity: 0.6},
  label: {flexShrink: 1, textAlign: 'center'},
});
