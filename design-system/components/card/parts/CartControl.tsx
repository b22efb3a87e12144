/*
 * Shows a basket button with a quantity badge and, once it has been tapped open, a stepper pill
 * that grows over the width of the box. The opening hook decides whether the control is expanded;
 * an effect turns that into a progress from 0 to 1, which fades the button here and sizes the pill
 * in CartPill. The quantity belongs to the caller: taps only call back, and the new count comes in
 * as a prop. The pill is not mounted before the first opening.
 */
import {useEffect} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {Basket} from '../../../icons/Basket';
import {shadowM} from '../../../tokens/shadow';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {endSide, offsetFrom} from '../../base/sides';
import {ButtonIconSecondary} from '../../button/ButtonIconSecondary';
import {Counter} from '../../stepper/Counter';
import type {StepperState, StepperType} from '../../stepper/Stepper';
import {CartPill} from './CartPill';
import {useCartOpening} from './useCartOpening';

export type CartControlProps = {
  /** Quantity in the cart. The caller keeps it up to date. */
  count?: number;
  /** Whether a tap opens the stepper; without it every tap adds. */
  stepper?: boolean;
  state?: StepperState;
  type?: StepperType;
  size?: 'm' | 's';
  onAdd?: () => void;
  onIncrement?: () => void;
  onDecrement?: () => void;
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

const EASING = Easing.bezier(0.4, 0, 0.2, 1);
/**
 * Growing takes 200 ms and shrinking 150. The tests wait longer than these, so a slower animation
 * needs longer waits there.
 */
const EXPAND = {duration: 200, easing: EASING};
const COLLAPSE = {duration: 150, easing: EASING};

/** A basket button that grows into a stepper across its box, and shrinks back by itself. */
export function CartControl({
  count = 0,
  stepper = true,
  state = 'default',
  type = 'elevated',
  size = 'm',
  onAdd,
  onIncrement,
  onDecrement,
  arabic = false,
  style,
}: CartControlProps) {
  const hasItems = count > 0;
  const {isExpanded, wasOpened, open, keepOpen} = useCartOpening(hasItems, stepper);
  // Box width and progress are shared values, so the pill can follow them frame by frame without
  // rendering again.
  const boxWidth = useSharedValue(0);
  const progress = useSharedValue(0);

  useEffect(() => {
    // Before the first opening there is nothing to animate, and progress already rests at 0. Later
    // changes start from the current value, so a reversal halfway does not jump.
    if (wasOpened) {
      progress.set(withTiming(isExpanded ? 1 : 0, isExpanded ? EXPAND : COLLAPSE));
    }
  }, [isExpanded, wasOpened, progress]);

  const buttonFade = useAnimatedStyle(() => {
    // The button is gone after the first 30% of the way: at 0.15 it is half visible, from 0.3 on
    // invisible. The stepper's contents appear only from 0.5, so the two never show through each
    // other.
    const opacity = interpolate(progress.get(), [0, 0.3], [1, 0], Extrapolation.CLAMP);
    // What cannot be seen must not keep the keyboard's focus either.
    return {opacity, display: opacity > 0 ? 'flex' : 'none'};
  });

  const height = semanticSize.component[size];
  const side = endSide(arabic);
  // Negative, so the badge sticks out over the top and end edges of the button.
  const overhang = -semanticSpacing.component[size === 'm' ? '3xs' : '2xs'];

  // Without a stepper a tap adds. With one, a tap on an empty cart adds and opens, while a tap on
  // a filled cart only opens. The button's accessibility label makes the same distinction.
  const tap = () => {
    if (!stepper || !hasItems) {
      onAdd?.();
    }
    if (stepper) {
      open();
    }
  };

  // The root spans the space it is given and lets touches pass where it has no button, so whatever
  // lies beneath stays tappable. Its measured width is what the pill grows to.
  return (
    <View
      onLayout={({nativeEvent}) => boxWidth.set(nativeEvent.layout.width)}
      style={[styles.box, {height}, style]}>
      <Animated.View
        aria-hidden={isExpanded}
        style={[
          styles.button,
          offsetFrom(side, 0),
          {pointerEvents: isExpanded ? 'none' : 'box-none'},
          buttonFade,
        ]}>
        <ButtonIconSecondary
          icon={<Basket />}
          type={type}
          size={size === 'm' ? 'md' : 'sm'}
          accessibilityLabel={hasItems && stepper ? 'change quantity' : 'add to cart'}
          onPress={tap}
        />
        {hasItems && !isExpanded && (
          <Counter
            count={String(count)}
            arabic={arabic}
            style={[styles.badge, {top: overhang}, offsetFrom(side, overhang)]}
          />
        )}
      </Animated.View>
      {stepper && wasOpened && (
        <CartPill
          count={String(count)}
          state={state}
          type={type}
          size={size}
          arabic={arabic}
          isExpanded={isExpanded}
          progress={progress}
          boxWidth={boxWidth}
          onIncrement={() => {
            // The caller hears of the change first; then the idle time starts again, so the
            // stepper stays open while someone keeps tapping.
            onIncrement?.();
            keepOpen();
          }}
          onDecrement={() => {
            // Taking away the last item closes the pill without waiting, although this tap also
            // asks to keep it open.
            onDecrement?.();
            keepOpen();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {justifyContent: 'center', pointerEvents: 'box-none'},
  // Above the pill that grows under it, which follows it in the reading order. Android draws by
  // elevation instead.
  button: {position: 'absolute', top: 0, bottom: 0, zIndex: 1, elevation: shadowM.elevation + 1},
  badge: {position: 'absolute', elevation: shadowM.elevation + 1},
});
