/*
 * Shows a number between a minus and a plus button that move it by `step` within `min` and `max`.
 * The number lives with the owner; this only works out the next one and reports it.
 */
import {Pressable, StyleSheet, View} from 'react-native';

import {Minus} from '../../icons/Minus';
import {Plus} from '../../icons/Plus';
import type {ColorTable} from '../../tokens/colors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FrameText} from './FrameText';
import {optionStyles} from './options';

type NumberStepperProps = {
  value: number;
  onChange: (value: number) => void;
  c: ColorTable;
  min?: number;
  max?: number;
  step?: number;
  /**
   * Shapes the shown text only; the steps are worked out on the number itself.
   */
  format?: (value: number) => string;
};

/**
 * Both bounds can be reached, and a step that would pass one stops at it. With a `max` of 10 and a
 * `step` of 4, plus takes 8 to 10 and not 12; minus then gives 6, so the way back can land on
 * other numbers.
 */
export function NumberStepper({
  value,
  onChange,
  c,
  min = 0,
  max = 99,
  step = 1,
  format = String,
}: NumberStepperProps) {
  return (
    <View style={[styles.track, {backgroundColor: c['surface/secondary']}]}>
      <StepArea
        c={c}
        Icon={Minus}
        label="decrease"
        disabled={value <= min}
        onPress={() => onChange(Math.max(min, value - step))}
      />
      <FrameText c={c} type={typography.bodyM.bold} style={styles.value}>
        {format(value)}
      </FrameText>
      <StepArea
        c={c}
        Icon={Plus}
        label="increase"
        disabled={value >= max}
        onPress={() => onChange(Math.min(max, value + step))}
      />
    </View>
  );
}

type StepAreaProps = {
  c: ColorTable;
  /**
   * The component and not an element, because `StepArea` sets the icon's size and its colour,
   * which depends on `disabled`.
   */
  Icon: typeof Plus;
  label: string;
  disabled: boolean;
  onPress: () => void;
};

function StepArea({c, Icon, label, disabled, onPress}: StepAreaProps) {
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({pressed}) => [styles.area, pressed && optionStyles.pressed]}>
      <Icon size={semanticSize.icon.s} color={c[disabled ? 'icon/tertiary' : 'icon/base']} />
    </Pressable>
  );
}

/**
 * The minimum width of `value` keeps the plus button still while the number gains or loses a
 * digit. `area` takes the full height of the track, so more than the small icon can be pressed.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: semanticSize.component.s,
    borderRadius: semanticCornerRadius.full,
  },
  value: {minWidth: 56, textAlign: 'center'},
  area: {
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: semanticSpacing.component.s,
  },
});
