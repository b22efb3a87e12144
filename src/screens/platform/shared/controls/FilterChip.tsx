import {typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Picture} from '@/components/Picture';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {wp} from '@/utils/sizing';

type Props = {
  label: string;
  isSelected?: boolean;
  disabled?: boolean;
  prefixIcon?: ReactNode;
  prefixIconUri?: string;
  suffixIcon?: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const CHIP_HEIGHT = wp(36);

export function FilterChip({
  label,
  isSelected = false,
  disabled = false,
  prefixIcon,
  prefixIconUri,
  suffixIcon,
  onPress,
  style,
}: Props) {
  const {colors} = useDesignSystem();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-selected={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [
        styles.chip,
        {backgroundColor: colors[isSelected ? 'surface/selected' : 'surface/secondary']},
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}>
      {prefixIcon}
      {prefixIconUri ? (
        <Picture source={prefixIconUri} resizeMode="contain" style={styles.picture} />
      ) : null}
      <TokenText type={typography.bodyM.bold} color={isSelected ? 'text/on-brand' : 'text/base'}>
        {label}
      </TokenText>
      {suffixIcon}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(4),
    height: CHIP_HEIGHT,
    paddingHorizontal: wp(12),
    borderRadius: CHIP_HEIGHT / 2,
  },
  pressed: {opacity: 0.7},
  disabled: {opacity: 0.3},
  picture: {width: 20, height: 20},
});
