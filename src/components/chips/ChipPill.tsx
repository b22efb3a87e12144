import {
  type ColorKey,
  semanticColors,
  semanticSize,
  semanticSpacing,
  semanticStroke,
  typography,
} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {chosen} from '@/device/chosen';

type Props = {
  label: string;
  /** Absent for a chip that does something and is never chosen. */
  selected?: boolean;
  onPress: () => void;
  vendorLogo?: string;
  /** Its colour while it is not selected. */
  variant?: ColorKey;
  /** A "radio" is one of a group. */
  accessibilityRole?: 'button' | 'radio';
  style?: StyleProp<ViewStyle>;
  icon?: ReactNode;
};

/** The quieter chip, beside text and in sheets: filled until it is chosen, and outlined then. */
export function ChipPill({
  label,
  selected,
  onPress,
  vendorLogo,
  variant = 'surface/secondary',
  accessibilityRole = 'button',
  style,
  icon,
}: Props) {
  const {colors, locale} = useDesignSystem();
  const look = selected
    ? {borderColor: colors['border/selected']}
    : {borderColor: colors[variant], backgroundColor: colors[variant]};
  return (
    <Pressable
      accessibilityRole={accessibilityRole}
      accessibilityLabel={label}
      {...(accessibilityRole === 'button'
        ? selected !== undefined && chosen(selected)
        : {'aria-checked': selected === true})}
      hitSlop={4}
      onPress={onPress}
      style={({pressed}) => [styles.pill, look, pressed && styles.pressed, style]}>
      {vendorLogo ? <Picture source={vendorLogo} style={styles.logo} /> : null}
      {icon}
      <CustomText line={1} color={colors['text/base']} style={typography.bodyS.bold[locale]}>
        {label}
      </CustomText>
    </Pressable>
  );
}

const {component} = semanticSpacing;
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: component['2xs'],
    paddingHorizontal: component.s - semanticStroke.l,
    paddingVertical: component.xs - semanticStroke.l,
    borderWidth: semanticStroke.l,
    borderRadius: 100,
  },
  pressed: {opacity: 0.7, transform: [{scale: 0.98}]},
  logo: {
    width: semanticSize.icon.m,
    height: semanticSize.icon.m,
    borderRadius: 6,
    backgroundColor: semanticColors.light['surface/tertiary'],
  },
});
