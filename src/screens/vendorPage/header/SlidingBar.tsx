import {type ReactNode, useEffect} from 'react';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type WithTimingConfig,
} from 'react-native-reanimated';

/** Runs from 0 to 1 on the UI thread when something is to show, and back when it is to hide. */
export function useShowProgress(isShown: boolean, timing: WithTimingConfig, delay = 0) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(isShown ? delay : 0, withTiming(isShown ? 1 : 0, timing)));
  }, [isShown, timing, delay, progress]);
  return progress;
}

type Props = {
  isShown: boolean;
  height: number;
  fromScale: number;
  timing: WithTimingConfig;
  children: ReactNode;
};

/** Slides out from behind what stands above it, and takes no room while it is hidden. */
export function SlidingBar({isShown, height, fromScale, timing, children}: Props) {
  const progress = useShowProgress(isShown, timing);
  const sliding = useAnimatedStyle(() => {
    const shown = progress.get();
    return {
      opacity: shown,
      height: height * shown,
      zIndex: Math.round(shown),
      transform: [
        {translateY: -height * (1 - shown)},
        {scale: interpolate(shown, [0, 1], [fromScale, 1], 'clamp')},
      ],
    };
  });
  return <Animated.View style={sliding}>{isShown && children}</Animated.View>;
}
