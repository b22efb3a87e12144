/*
 * Draws twenty coloured pieces that burst from one point, fall and fade, and reports when the
 * burst is over. Each burst is a fresh mount: turning `visible` off unmounts it, and turning it on
 * again draws new random looks and paths. One timer in the parent ends the burst, as the pieces
 * report nothing back, so its length must outlast the slowest fade.
 */
import {createContext, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import {colors} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

type Props = {
  visible: boolean;
  /** Every piece has faded: hide the layer, so that it can burst again. */
  onComplete?: () => void;
};

const PIECES = Array.from({length: 20}, (_, index) => index);
const STAGGER_MS = 30;
/**
 * Must exceed the latest fade: the last piece waits 19 * 30 = 570 ms, up to 200 ms more at random,
 * then 800 + 700 ms, which makes 2270 ms at most.
 */
const DONE_MS = 2500;
const COLORS = [colors.button, '#FF6B6B', '#4ECDC4', '#FFD23F', '#FF8B94', '#3A86FF'];
const random = (from: number, to: number) => from + Math.random() * (to - from);

/** Lets confetti rain over the assistant's page. A row of its list would cut it off. */
export const CelebrateContext = createContext(() => {});

/** A burst of confetti over its parent. */
export const ConfettiParticles = ({visible, ...burst}: Props) =>
  visible ? <Burst {...burst} /> : null;

function Burst({onComplete}: Omit<Props, 'visible'>) {
  // Calls the newest `onComplete` without being a dependency, so a parent that renders anew does
  // not restart the timer.
  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    const timer = setTimeout(() => complete(), DONE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View aria-hidden style={styles.layer}>
      <View style={styles.source}>
        {PIECES.map(index => (
          <Piece key={index} delay={index * STAGGER_MS} />
        ))}
      </View>
    </View>
  );
}

function Piece({delay}: {delay: number}) {
  // Kept in state so that a new render does not change a piece's size, shape or colour.
  const [look] = useState(() => {
    const side = wp(random(8, 12));
    return {
      width: side,
      height: side,
      borderRadius: Math.random() < 0.5 ? side / 2 : 2,
      backgroundColor: COLORS[Math.floor(random(0, COLORS.length))],
    };
  });
  const fall = useSharedValue(0);
  const drift = useSharedValue(0);
  const turn = useSharedValue(0);
  const opacity = useSharedValue(1);
  const scale = useSharedValue(0);
  useEffect(() => {
    const start = delay + random(0, 200);
    // Draws a duration at each call, so fall, drift and turn end at different times. Some may run
    // on after the piece has faded.
    const over = (to: number) => withDelay(start, withTiming(to, {duration: random(1500, 2000)}));
    fall.set(over(hp(300)));
    drift.set(over(random(-wp(100), wp(100))));
    turn.set(over(random(0, 720)));
    opacity.set(withDelay(start + 800, withTiming(0, {duration: 700})));
    scale.set(
      withDelay(
        start,
        withSequence(withTiming(1.2, {duration: 200}), withTiming(0.8, {duration: 1300})),
      ),
    );
  }, [delay, fall, drift, turn, opacity, scale]);
  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      {translateY: fall.get()},
      {translateX: drift.get()},
      {rotate: `${turn.get()}deg`},
      {scale: scale.get()},
    ],
  }));
  return <Animated.View style={[styles.piece, look, motion]} />;
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'none'},
  source: {position: 'absolute', top: '30%', start: '50%'},
  piece: {position: 'absolute'},
});
