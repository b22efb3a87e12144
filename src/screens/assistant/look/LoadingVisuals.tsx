/*
 * Draws one of four small looping pictures, each a row of three or five like pieces. A table maps
 * the visual's name to its piece and count, and each piece runs its own beat, which it turns into
 * opacity, size or height. The index of a piece sets its colour and how long it waits, so
 * neighbours do not pulse together.
 */
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {colorPalette, type LoadingVisual} from './loadingLooks';
import {useBeat} from './useChatLoadingAnimations';

const colorOf = (index: number) => ({backgroundColor: colorPalette[index]});

function Dot({index}: {index: number}) {
  // The wait is part of the repeated cycle, so the dots take 2400, 2800 and 3200 ms a round and
  // keep shifting against each other.
  const beat = useBeat({from: 0.3, to: 1, wait: index * 400, rise: 1200, fall: 1200});
  const motion = useAnimatedStyle(() => ({opacity: beat.get()}));
  return <Animated.View style={[styles.dot, colorOf(index), motion]} />;
}

function Bar({index}: {index: number}) {
  const beat = useBeat({from: 0.4, to: 1, wait: index * 250, rise: 1000, fall: 1000});
  const motion = useAnimatedStyle(() => ({transform: [{scaleY: beat.get()}]}));
  return <Animated.View style={[styles.bar, colorOf(index), motion]} />;
}

function Wave({index}: {index: number}) {
  const beat = useBeat({from: 0, to: 1, wait: index * 600, rise: 2000, fall: 2000});
  // One beat drives both: as the ring grows from 0.6 to 1, its opacity falls from 1 to 0.3.
  const motion = useAnimatedStyle(() => ({
    opacity: 1 - 0.7 * beat.get(),
    transform: [{scale: 0.6 + 0.4 * beat.get()}],
  }));
  return <Animated.View style={[styles.wave, {borderColor: colorPalette[index]}, motion]} />;
}

function Particle({index}: {index: number}) {
  const size = useBeat({from: 0, to: 1, wait: index * 400, rise: 800, fall: 800});
  // No wait here, so the particles rise together, by 7.5 at most after halving, while their sizes
  // change out of step.
  const height = useBeat({from: 0, to: -15, wait: 0, rise: 2000, fall: 2000});
  const motion = useAnimatedStyle(() => ({
    transform: [{translateY: height.get() / 2}, {scale: size.get()}],
  }));
  return <Animated.View style={[styles.dot, colorOf(index), motion]} />;
}

const VISUALS = {
  dots: {Piece: Dot, count: 3},
  bars: {Piece: Bar, count: 5},
  waves: {Piece: Wave, count: 3},
  particles: {Piece: Particle, count: 3},
};

/** A small moving picture beside what the assistant says while it works. */
export function LoadingVisuals({visual}: {visual: LoadingVisual}) {
  const {Piece, count} = VISUALS[visual];
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({length: count}, (_, index) => (
        <Piece key={index} index={index} />
      ))}
    </View>
  );
}

const HEIGHT = 18;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4, height: HEIGHT},
  dot: {width: 7, height: 7, borderRadius: 4},
  bar: {width: 3, height: HEIGHT, borderRadius: 2},
  wave: {width: 10, height: 10, borderWidth: 2, borderRadius: 5},
});
