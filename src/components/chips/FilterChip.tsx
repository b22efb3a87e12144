import {typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {shadows} from '@/components/theme/shadows';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {chosen} from '@/device/chosen';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

type Spoken = Pick<PressableProps, 'accessibilityLabel' | 'testID'>;

type Props = Spoken & {
  /** Without it the chip is as wide as its icon, and needs an `accessibilityLabel`. */
  label?: string;
  /** Absent for a chip that does something and is never chosen. */
  isSelected?: boolean;
  disabled?: boolean;
  /** A drawing, or the name of an icon, which takes the label's colour. */
  prefixIcon?: ReactNode;
  prefixIconUri?: string;
  suffixIcon?: ReactNode;
  onPress: () => void;
  /** Shows a cross of its own, which takes the choice or the chip away. */
  onClear?: () => void;
  clearLabel?: string;
  /** A "radio" is one of a group, of "checkbox"es several may be chosen. */
  accessibilityRole?: 'button' | 'radio' | 'checkbox';
  /** Its fill while it is chosen. */
  selectedColor?: string;
  /** Lighter words, for suggestions and answers. */
  isQuiet?: boolean;
  /** White and raised, for maps. */
  isFloating?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

export const CHIP_HEIGHT = wp(36);

/** The chip that narrows a list or answers a question: chosen, it is full. */
export function FilterChip({
  label = '',
  isSelected,
  disabled = false,
  prefixIcon,
  prefixIconUri,
  suffixIcon,
  onPress,
  onClear,
  clearLabel,
  accessibilityRole = 'button',
  selectedColor,
  isQuiet = false,
  isFloating = false,
  style,
  labelStyle,
  ...spoken
}: Props) {
  const text = useText();
  const {colors} = useDesignSystem();
  const ink = colors[isSelected ? 'text/on-brand' : 'text/base'];
  const ground = isSelected
    ? (selectedColor ?? colors['surface/selected'])
    : colors[isFloating ? 'surface/base' : 'surface/secondary'];
  const chip = [
    styles.chip,
    {backgroundColor: ground},
    isFloating && shadows.floating,
    disabled && styles.disabled,
    style,
  ];
  const drawn = (icon: ReactNode) =>
    typeof icon === 'string' && icon ? <Icon name={icon} size={18} color={ink} /> : icon;

  const body = (
    <Pressable
      accessibilityRole={accessibilityRole}
      accessibilityLabel={label}
      {...(accessibilityRole === 'button'
        ? isSelected !== undefined && chosen(isSelected)
        : {'aria-checked': isSelected === true})}
      {...spoken}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      style={({pressed}) => [styles.body, !onClear && chip, pressed && styles.pressed]}>
      {drawn(prefixIcon)}
      {prefixIconUri ? (
        <Picture source={prefixIconUri} resizeMode="contain" style={styles.picture} />
      ) : null}
      {label ? (
        <TokenText
          type={isQuiet ? typography.bodyS.medium : typography.bodyM.bold}
          // What was typed or chosen keeps to its line; a question may need two.
          numberOfLines={onClear ? 1 : undefined}
          style={[styles.label, isQuiet && styles.quietLabel, {color: ink}, labelStyle]}>
          {label}
        </TokenText>
      ) : null}
      {drawn(suffixIcon)}
    </Pressable>
  );
  return onClear ? (
    <View style={chip}>
      {body}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={clearLabel ?? text('listing_clear_filter', 'Clear filter')}
        hitSlop={8}
        onPress={onClear}
        style={[styles.clear, isSelected && styles.clearOnColor]}>
        <Icon name="close" size={14} color={isSelected ? ink : colors['text/secondary']} />
      </Pressable>
    </View>
  ) : (
    body
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    borderRadius: CHIP_HEIGHT / 2,
  },
  body: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
    minHeight: CHIP_HEIGHT,
    paddingVertical: wp(6),
    paddingHorizontal: wp(12),
  },
  pressed: {opacity: 0.7},
  disabled: {opacity: 0.3},
  picture: {width: 20, height: 20},
  label: {flexShrink: 1},
  // The token's own line cuts the dots under Arabic letters.
  quietLabel: {lineHeight: 20},
  clear: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    marginStart: -wp(6),
    marginEnd: wp(8),
    borderRadius: 10,
  },
  clearOnColor: {backgroundColor: 'rgba(255, 255, 255, 0.2)'},
});
