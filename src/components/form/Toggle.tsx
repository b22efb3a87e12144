import {semanticCornerRadius, semanticSize, semanticSpacing, shadowS} from '@brevant/design-system';
import {Pressable, StyleSheet} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import {useDesignSystem} from '@/components/theme';

export const TRACK = {width: semanticSize.component['2xl'], height: 28};
const KNOB = 36;
const PADDING = semanticSpacing.component['3xs'];
const WAY = TRACK.width - 2 * PADDING - KNOB;

type ToggleProps = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  arabic?: boolean;
  accessibilityLabel?: string;
};

/** A switch that shows what it is given; its owner decides. */
export function Toggle({
  value,
  onValueChange,
  disabled = false,
  arabic = false,
  accessibilityLabel,
}: ToggleProps) {
  const {colors} = useDesignSystem();
  const off = colors['surface/tertiary'];
  const on = colors['surface/selected'];
  const progress = useDerivedValue(() => withTiming(value ? 1 : 0, {duration: 180}));
  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, on]),
  }));
  const knob = useAnimatedStyle(() => ({
    transform: [{translateX: progress.get() * (arabic ? -WAY : WAY)}],
  }));
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={value}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onValueChange(!value)}>
      <Animated.View style={[styles.track, track]}>
        <Animated.View
          style={[
            styles.knob,
            {backgroundColor: colors[value ? 'surface/base' : 'surface/base-constant']},
            disabled ? styles.disabled : shadowS,
            knob,
          ]}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: {...TRACK, padding: PADDING, borderRadius: semanticCornerRadius.full},
  knob: {width: KNOB, height: '100%', borderRadius: semanticCornerRadius.full},
  disabled: {opacity: 0.5},
});
