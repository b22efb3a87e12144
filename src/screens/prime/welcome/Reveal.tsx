import {type ReactNode, useEffect, useEffectEvent, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {
  Easing,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import {usePrimeContext} from './PrimeAnimationProvider';
import {durations, entranceDelay} from './timing';

type Props = {
  /** Its turn among the entrances. */
  index: number;
  /** Enters at once, and quickly. */
  skipDelay?: boolean;
  /** Not with `skipDelay`. */
  onAnimationComplete?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lets an element float up. Once it is there it stays, also when a list recycles it. */
export function Reveal({index, skipDelay = false, onAnimationComplete, style, children}: Props) {
  const {userHasSeen = false} = usePrimeContext();
  const progress = useSharedValue(0);
  const [hasEntered, setEntered] = useState(false);
  const [distance] = useState(skipDelay || userHasSeen ? 16 : 32);

  function finish() {
    setEntered(true);
    if (!skipDelay) {
      onAnimationComplete?.();
    }
  }

  const enter = useEffectEvent((turn: number) => {
    if (hasEntered) {
      return;
    }
    const duration = skipDelay || userHasSeen ? durations.FAST_REVEAL : durations.REVEAL;
    const easing = skipDelay ? Easing.out(Easing.cubic) : Easing.bezier(0.25, 1, 0.8, 1);
    const entrance = withTiming(1, {duration, easing}, finished => {
      if (finished) {
        runOnJS(finish)();
      }
    });
    progress.set(skipDelay ? entrance : withDelay(entranceDelay(turn, userHasSeen), entrance));
  });
  useEffect(() => enter(index), [index]);

  const entering = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{translateY: distance * (1 - progress.get())}],
  }));
  return (
    <Animated.View pointerEvents={hasEntered ? 'box-none' : 'none'} style={[style, entering]}>
      {children}
    </Animated.View>
  );
}
