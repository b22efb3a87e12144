import {useEffect} from 'react';
import {Gesture} from 'react-native-gesture-handler';
import {
  Easing,
  interpolate,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {SCREEN_HEIGHT} from '@/utils/sizing';

const CLOSING_DISTANCE = 120;
const CLOSING_SPEED = 900;

/** The reader rises into view, follows a finger that pulls it down, and sinks when it closes. */
export function useReaderMotion(onClosed: () => void) {
  const shift = useSharedValue(SCREEN_HEIGHT / 4);
  const presence = useSharedValue(0);

  useEffect(() => {
    presence.set(withTiming(1, {duration: 220}));
    shift.set(withTiming(0, {duration: 320, easing: Easing.out(Easing.cubic)}));
  }, [presence, shift]);

  function close() {
    shift.set(withTiming(SCREEN_HEIGHT / 2, {duration: 200, easing: Easing.in(Easing.quad)}));
    presence.set(withTiming(0, {duration: 200}, isOver => isOver && runOnJS(onClosed)()));
  }

  const pull = Gesture.Pan()
    .activeOffsetY(16)
    .failOffsetX([-24, 24])
    .onUpdate(({translationY}) => shift.set(Math.max(0, translationY)))
    .onEnd(({translationY, velocityY}) => {
      if (translationY > CLOSING_DISTANCE || velocityY > CLOSING_SPEED) {
        runOnJS(close)();
      } else {
        shift.set(withSpring(0, {damping: 20}));
      }
    });

  const motion = useAnimatedStyle(() => ({
    opacity: presence.get(),
    borderRadius: interpolate(shift.get(), [0, 80], [0, 32], 'clamp'),
    transform: [
      {translateY: shift.get()},
      {scale: interpolate(shift.get(), [0, SCREEN_HEIGHT], [1, 0.8], 'clamp')},
    ],
  }));
  return {pull, motion, close};
}
