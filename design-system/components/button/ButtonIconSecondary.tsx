import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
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

export type ButtonIconSecondaryProps = {
  icon: ReactNode;
  accessibilityLabel: string;
  /** "overlay" is for photographs. */
  type?: Exclude<SecondaryType, 'outline'>;
  size?: SecondarySize;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A quiet round button that holds one icon. */
export function ButtonIconSecondary({
  icon,
  accessibilityLabel,
  type = 'default',
  size = 'lg',
  disabled = false,
  loading = false,
  onPress,
  style,
}: ButtonIconSecondaryProps) {
  const colors = useColors();
  const step = sizeStep(size);
  const side = semanticSize.component[step];
  const isOverlay = type === 'overlay';
  const glyph = {
    size: semanticSize.icon[step],
    color: isOverlay
      ? overlayConstant['icon/base-inverse-constant']
      : colors[disabled ? 'icon/tertiary' : 'icon/base'],
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={({pressed}) => [
        styles.button,
        {width: side, height: side},
        secondaryStyle(type, pressed, colors),
        style,
      ]}>
      {({pressed}) => (
        <>
          {isOverlay && <OverlayGround isPressed={pressed} />}
          {loading ? (
            <Spinner {...glyph} />
          ) : (
            <View style={isOverlay && disabled && styles.dimmed}>{slotIcon(icon, glyph)}</View>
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
  dimmed: {opacity: 0.6},
});
