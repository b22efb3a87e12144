/*
 * Gives the avatar's style and its press handler. Sway, float and press size live in separate
 * shared values, so a tap does not interrupt the sway.
 */
import {useEffect} from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import {haptic} from '@/device/haptics';

import {bounce} from './springs';

const TILT_DEGREES = 8;

/** The head beside an answer: it sways while it speaks, and gives way to a tap. */
export function useAvatarMotion(isMoving: boolean) {
  const avatarScale = useSharedValue(1);
  const avatarRotate = useSharedValue(0);
  const avatarFloat = useSharedValue(0);
  useEffect(() => {
    if (!isMoving) {
      // Replaces the endless loops, which would not stop by themselves.
      avatarRotate.set(withTiming(0));
      avatarFloat.set(withTiming(0));
      return;
    }
    const tilt = (to: number, duration: number) => withTiming(to, {duration});
    // Ends at 0, where it began, so that each round of 6.5 seconds joins the next without a jump.
    avatarRotate.set(withRepeat(withSequence(tilt(1, 2500), tilt(-1, 2500), tilt(0, 1500)), -1));
    avatarFloat.set(withRepeat(withTiming(-4, {duration: 2000}), -1, true));
  }, [isMoving, avatarRotate, avatarFloat]);

  const avatarStyle = useAnimatedStyle(() => ({
    transform: [
      {translateY: avatarFloat.get()},
      {rotate: `${avatarRotate.get() * TILT_DEGREES}deg`},
      {scale: avatarScale.get()},
    ],
  }));
  return {
    avatarStyle,
    handleAvatarPress: () => {
      haptic('impactMedium');
      // Shrinks to 0.75, grows to 1.15 and settles at 1.
      bounce(avatarScale, [0.75, 200, 3], [1.15, 100, 2], [1, 300, 10]);
    },
  };
}
