import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  runOnJS,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import {
  colorOf,
  coreAt,
  DELAYED_COUNT,
  PARTICLE_COUNT,
  particleAt,
  particleSize,
  RAY_COUNT,
  rayAt,
  ringAt,
} from './shapes';

type Props = {
  /** Each new number above 0 plays the burst once. */
  playKey?: number | null;
  /** Not for a burst that a newer one has cut short. */
  onFinish?: () => void;
};
type PieceProps = {index: number; progress: SharedValue<number>};

/** A short burst over its parent, which keeps all touches. */
export function PopupQtyFireworks({playKey, onFinish}: Props) {
  return playKey && playKey > 0 ? <Burst key={playKey} onFinish={onFinish} /> : null;
}

function Burst({onFinish}: Pick<Props, 'onFinish'>) {
  const progress = useSharedValue(0);
  const flash = useSharedValue(0);
  const report = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    const easeOut = Easing.out(Easing.cubic);
    const finish = () => report();
    flash.set(
      withSequence(
        withTiming(1, {duration: 90, easing: easeOut}),
        withTiming(0.92, {duration: 140}),
        withTiming(0, {duration: 420, easing: Easing.in(Easing.quad)}),
      ),
    );
    progress.set(
      withTiming(1, {duration: 880, easing: easeOut}, isDone => isDone && runOnJS(finish)()),
    );
    return () => cancelAnimation(progress);
  }, [flash, progress]);

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.layer]}>
      <CenterFlashRing flash={flash} />
      {Array.from({length: RAY_COUNT}, (_, index) => (
        <SparkRay key={index} index={index} progress={progress} />
      ))}
      {Array.from({length: PARTICLE_COUNT + DELAYED_COUNT}, (_, index) => (
        <Particle key={index} index={index} progress={progress} />
      ))}
    </View>
  );
}

function CenterFlashRing({flash}: {flash: SharedValue<number>}) {
  const ring = useAnimatedStyle(() => ringAt(flash.get()));
  const core = useAnimatedStyle(() => coreAt(flash.get()));
  return (
    <>
      <Animated.View style={[styles.round, styles.ring, ring]} />
      <Animated.View style={[styles.round, styles.core, core]} />
    </>
  );
}

function SparkRay({index, progress}: PieceProps) {
  const flying = useAnimatedStyle(() => rayAt(index, progress.get()));
  return <Animated.View style={[styles.ray, {backgroundColor: colorOf(index + 3)}, flying]} />;
}

function Particle({index, progress}: PieceProps) {
  const flying = useAnimatedStyle(() => particleAt(index, progress.get()));
  const side = particleSize(index);
  const look = {
    width: side,
    height: side,
    backgroundColor: colorOf(index),
    borderWidth: index % 4 === 0 ? 1.5 : 0,
  };
  return <Animated.View style={[styles.round, styles.particle, look, flying]} />;
}

const styles = StyleSheet.create({
  layer: {zIndex: 20, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  round: {position: 'absolute', borderRadius: 999},
  ring: {
    width: 56,
    height: 56,
    borderWidth: 3,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 245, 170, 0.55)',
  },
  core: {width: 28, height: 28, backgroundColor: 'rgba(255, 255, 255, 0.95)'},
  ray: {position: 'absolute', width: 4, height: 22, borderRadius: 2},
  particle: {
    borderColor: 'rgba(255, 255, 255, 0.95)',
    boxShadow: '0 0 3px rgba(255, 255, 255, 0.9)',
  },
});
