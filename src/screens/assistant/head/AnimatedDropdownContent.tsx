/*
 * Animates its children in and out without unmounting them, so that the way out can be seen too.
 * As they stay in the tree while hidden, touches, screen readers and focus are shut off
 * separately, at once when `visible` changes and not when the fade ends.
 */
import {type ReactNode, useEffect} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {setInert} from '@/device/inert';

type Props = {visible: boolean; children: ReactNode; style?: StyleProp<ViewStyle>};

const RISE = 8;
const SHOW_MS = 200;
const HIDE_MS = 140;

/** Fades in as it rises into place, and back. */
export function AnimatedDropdownContent({visible, children, style}: Props) {
  const shown = useSharedValue(0);
  useEffect(() => {
    // Timing starts from the present value, so a menu closed halfway turns back without a jump.
    shown.set(
      withTiming(visible ? 1 : 0, {
        duration: visible ? SHOW_MS : HIDE_MS,
        easing: Easing.out(Easing.cubic),
      }),
    );
  }, [shown, visible]);
  const motion = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{translateY: (1 - shown.get()) * RISE}],
  }));
  return (
    <Animated.View
      aria-hidden={!visible}
      style={[style, {pointerEvents: visible ? 'auto' : 'none'}, motion]}>
      <View ref={view => setInert(view, !visible)}>{children}</View>
    </Animated.View>
  );
}
