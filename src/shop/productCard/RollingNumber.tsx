import {useEffect, useState} from 'react';
import Animated, {
  Easing,
  interpolate,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';

const HALF_ROLL = {duration: 120, easing: Easing.bezier(0.42, 0, 0.58, 1)};

const isShownAtOnce = (next: number, shown: number) =>
  next < 1 || next >= 99 || (next === 1 && next >= shown);

/** A number that rolls to its next value like an odometer. */
export function RollingNumber({value, color}: {value: number; color: string}) {
  const [shown, setShown] = useState(value);
  const roll = useSharedValue(0);
  if (value !== shown && isShownAtOnce(value, shown)) {
    setShown(value);
  }

  useEffect(() => {
    if (value === shown) {
      roll.set(withTiming(0, HALF_ROLL));
      return;
    }
    const side = value > shown ? 1 : -1;
    roll.set(
      withTiming(side, HALF_ROLL, isFinished => {
        if (isFinished) {
          roll.set(-side);
          runOnJS(setShown)(value);
        }
      }),
    );
  }, [roll, shown, value]);

  const rolling = useAnimatedStyle(() => ({
    opacity: interpolate(roll.get(), [-1, 0, 1], [0, 1, 0], 'clamp'),
    transform: [{translateY: interpolate(roll.get(), [-1, 0, 1], [12, 0, -12], 'clamp')}],
  }));
  return (
    <Animated.View style={rolling}>
      <CustomText type="P2_BOLD" textAlign="center" color={color} aria-live="polite">
        {shown}
      </CustomText>
    </Animated.View>
  );
}
