import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {AnimatedPressable, usePressScale} from '../base/press';
import {slotIcon} from '../base/slotIcon';
import {Spinner} from '../spinner/Spinner';

export type ButtonIconPrimaryProps = {
  icon: ReactNode;
  accessibilityLabel: string;
  type?: 'primary' | 'hero';
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A round call to action that holds one icon. */
export function ButtonIconPrimary({
  icon,
  accessibilityLabel,
  type = 'primary',
  disabled = false,
  loading = false,
  onPress,
  style,
}: ButtonIconPrimaryProps) {
  const colors = useColors();
  const {scale, ...press} = usePressScale();
  const isHero = type === 'hero';
  const side = isHero ? semanticSize.component.xl : semanticSize.component.l;
  const size = isHero ? semanticSize.icon.xl : semanticSize.icon.l;
  const color = colors[disabled ? 'icon/tertiary' : 'icon/on-brand'];

  return (
    <AnimatedPressable
      {...press}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={[
        styles.button,
        {
          width: side,
          height: side,
          backgroundColor: colors[disabled ? 'surface/secondary' : 'surface/brand-base'],
          transform: [{scale}],
        },
        style,
      ]}>
      {loading ? <Spinner size={size} color={color} /> : slotIcon(icon, {size, color})}
    </AnimatedPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: semanticCornerRadius.full,
    overflow: 'hidden',
  },
});
