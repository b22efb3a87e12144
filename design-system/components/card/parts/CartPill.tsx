/*
 * Reveals a stepper by widening a rounded window over it. The window and the row inside are fixed
 * to the same end side; the row has the full box width from the start and the window clips it, so
 * the stepper is uncovered rather than stretched. Progress and box width come from the cart
 * control as shared values and drive both animated styles.
 */
import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {useColors} from '../../../theme/useColors';
import {semanticCornerRadius} from '../../../tokens/radius';
import {shadowM} from '../../../tokens/shadow';
import {semanticSize} from '../../../tokens/size';
import {endSide, offsetFrom} from '../../base/sides';
import {
  Stepper,
  type StepperSize,
  type StepperState,
  type StepperType,
} from '../../stepper/Stepper';

type Props = {
  count: string;
  state: StepperState;
  type: StepperType;
  size: StepperSize;
  arabic: boolean;
  isExpanded: boolean;
  /** From the round button (0) to the full width of the box (1). */
  progress: SharedValue<number>;
  boxWidth: SharedValue<number>;
  onIncrement: () => void;
  onDecrement: () => void;
};

/** Uncovers a finished stepper from its end side. */
export function CartPill({isExpanded, progress, boxWidth, ...stepper}: Props) {
  const colors = useColors();
  const height = semanticSize.component[stepper.size];
  const isElevated = stepper.type === 'elevated';
  const anchor = offsetFrom(endSide(stepper.arabic), 0);

  const growth = useAnimatedStyle(() => {
    // The box width is 0 until the first layout, and the pill must not become narrower than the
    // round button. With a height of 40 and a box of 160, for example, progress 0.5 gives a width
    // of 100.
    const fullWidth = Math.max(boxWidth.get(), height);
    return {
      width: interpolate(progress.get(), [0, 1], [height, fullWidth]),
      // Once closed, it must not keep the keyboard's focus.
      display: isExpanded || progress.get() > 0 ? 'flex' : 'none',
    };
  });
  // Invisible for the first half of the way, then fading in: progress 0.75 gives an opacity of
  // 0.5.
  const fade = useAnimatedStyle(() => ({
    width: boxWidth.get(),
    opacity: interpolate(progress.get(), [0.5, 1], [0, 1], Extrapolation.CLAMP),
  }));

  return (
    <Animated.View
      aria-hidden={!isExpanded}
      style={[
        styles.pill,
        anchor,
        {
          height,
          backgroundColor: colors[isElevated ? 'surface/elevated-m' : 'surface/secondary'],
          pointerEvents: isExpanded ? 'auto' : 'none',
        },
        isElevated && shadowM,
        growth,
      ]}>
      <View style={styles.clip}>
        <Animated.View style={[styles.row, anchor, fade]}>
          <Stepper {...stepper} style={styles.stepper} />
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * The clipping sits on an inner view because hiding the overflow of the pill itself would cut off
 * its shadow on iOS.
 */
const styles = StyleSheet.create({
  pill: {position: 'absolute', top: 0, borderRadius: semanticCornerRadius.full},
  clip: {flex: 1, overflow: 'hidden', borderRadius: semanticCornerRadius.full},
  row: {position: 'absolute', top: 0, bottom: 0, flexDirection: 'row'},
  stepper: {flex: 1},
});
