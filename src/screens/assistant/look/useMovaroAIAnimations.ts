import {useEffect, useState} from 'react';
import {
  useSharedValue,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {useIsSeen} from '@/hooks/useIsSeen';

import {spring} from './springs';

const BREATH_MS = 3000;
const TILT_MS = 5000;

/** The idle motion of the character, and the small jump of a conversation's first message. */
export function useMovaroAIAnimations(messages: readonly unknown[]) {
  const characterFloatY = useSharedValue(0);
  const characterRotate = useSharedValue(0);
  const characterScale = useSharedValue(1);
  const firstMessageScale = useSharedValue(1);

  // A character that is drawn at every frame would cost the page that covers it.
  const isEmpty = messages.length === 0;
  const [wasEmpty] = useState(isEmpty);
  const isFloating = useIsSeen() && isEmpty && wasEmpty;
  useEffect(() => {
    if (!isFloating) {
      return undefined;
    }
    const breathing = (from: number, to: number) =>
      withRepeat(
        withSequence(
          withTiming(to, {duration: BREATH_MS}),
          withTiming(from, {duration: BREATH_MS}),
        ),
        -1,
      );
    characterFloatY.set(breathing(0, -2.5));
    characterScale.set(breathing(1, 1.01));
    const tilt = (to: number) => [
      withTiming(to, {duration: TILT_MS}),
      withTiming(0, {duration: TILT_MS / 2}),
    ];
    characterRotate.set(withRepeat(withSequence(...tilt(0.15), ...tilt(-0.15)), -1));
    return () => {
      characterFloatY.set(0);
      characterRotate.set(0);
      characterScale.set(1);
    };
  }, [isFloating, characterFloatY, characterRotate, characterScale]);

  const isFirst = messages.length === 1;
  useEffect(() => {
    if (isFirst) {
      firstMessageScale.set(0.95);
      firstMessageScale.set(withSpring(1, spring(200, 8)));
    }
  }, [isFirst, firstMessageScale]);

  return {characterFloatY, characterRotate, characterScale, firstMessageScale};
}
