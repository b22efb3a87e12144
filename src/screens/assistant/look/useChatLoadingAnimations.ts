/*
 * Chooses what the loading line says and drives its motion, and gives the small pictures their
 * beat. While sending or searching the look is fixed and the line pulses; while loading the pulse
 * rests at 1 and the phrases take turns.
 */
import {useEffect, useState} from 'react';
import {
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import {loadingMessages, type LoadingState, SEARCHING, SENDING} from './loadingLooks';

const PHRASE_MS = 4000;
const FADE_MS = 600;
const PULSE_MS = 2000;

/** What the assistant says while the customer waits, and how its line comes and goes. */
export function useChatLoadingAnimations(state: LoadingState) {
  // Survives a change of state, so the next loading goes on with the phrase reached.
  const [currentMessageIndex, setCurrent] = useState(0);
  const pulse = useSharedValue(1);
  const fadeText = useSharedValue(1);
  const isWorking = state === 'loading';

  useEffect(() => {
    pulse.set(
      isWorking ? withTiming(1) : withRepeat(withTiming(1.05, {duration: PULSE_MS}), -1, true),
    );
  }, [isWorking, pulse]);

  useEffect(() => {
    if (!isWorking) {
      return undefined;
    }
    let change: ReturnType<typeof setTimeout> | undefined;
    // Every 4000 ms the text fades out for 600 ms, the index moves on, and the text fades in for
    // 600 ms.
    const clock = setInterval(() => {
      const fade = {duration: FADE_MS};
      fadeText.set(withSequence(withTiming(0, fade), withTiming(1, fade)));
      // The next phrase takes over while none is seen.
      change = setTimeout(() => setCurrent(last => (last + 1) % loadingMessages.length), FADE_MS);
    }, PHRASE_MS);
    return () => {
      clearInterval(clock);
      clearTimeout(change);
      // Ends a fade under way, so the fixed text that follows is seen at once.
      fadeText.set(1);
    };
  }, [isWorking, fadeText]);

  const current = loadingMessages[currentMessageIndex] ?? SENDING;
  return {
    pulse,
    fadeText,
    config: {sending: SENDING, searching: SEARCHING, loading: current}[state],
  };
}

type Beat = {from: number; to: number; wait: number; rise: number; fall: number};

/** A value that waits, rises and falls again without end. */
export function useBeat({from, to, wait, rise, fall}: Beat) {
  const value = useSharedValue(from);
  useEffect(() => {
    // Starts over from `from` when the inputs change in mid-beat.
    value.set(from);
    value.set(
      withRepeat(
        withSequence(
          withDelay(wait, withTiming(to, {duration: rise})),
          withTiming(from, {duration: fall}),
        ),
        -1,
      ),
    );
  }, [value, from, to, wait, rise, fall]);
  return value;
}
