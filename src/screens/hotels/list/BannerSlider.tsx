import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {Carousel} from '@/components/Carousel';
import {Gradient} from '@/components/Gradient';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {hp, normalize} from '@/utils/sizing';

const EVERY_MS = 2000;
const SHADE = ['transparent', 'transparent', 'black'] as const;
const NUDGE = isRTL() ? 16 : -16;
const SPRING = {mass: 1, damping: 14, stiffness: 100};

type Props = {
  images: string[];
  setIndex: (index: number) => void;
  /** Over the dots. */
  children?: ReactNode;
};

/** Pictures that turn by themselves and wait while they are held. */
export function BannerSlider({images, setIndex, children}: Props) {
  const progress = useSharedValue(0);
  const nudge = useSharedValue(0);
  // A picture that has come in settles with a small swing.
  useAnimatedReaction(
    () =>
      Math.abs(progress.get() - Math.round(progress.get())) < 0.01
        ? Math.round(progress.get())
        : null,
    (page, before) => {
      if (page && before === null) {
        nudge.set(withSequence(withTiming(NUDGE, {duration: 60}), withSpring(0, SPRING)));
      }
    },
  );
  const swing = useAnimatedStyle(() => ({transform: [{translateX: nudge.get()}]}));
  return (
    <View style={styles.slider}>
      <Carousel
        data={images}
        autoAdvanceMs={EVERY_MS}
        progress={progress}
        onIndexChange={setIndex}
        style={StyleSheet.absoluteFill}
        renderItem={({item}) => (
          <View style={styles.page}>
            <Animated.View style={[StyleSheet.absoluteFill, swing]}>
              <Picture source={item} priority="high" style={styles.picture} />
            </Animated.View>
            <Gradient colors={SHADE} style={StyleSheet.absoluteFill} />
          </View>
        )}
      />
      <View style={styles.foot}>
        {children}
        <View style={styles.dots}>
          {images.map((image, i) => (
            <Dot key={`${i} ${image}`} i={i} progress={progress} />
          ))}
        </View>
      </View>
    </View>
  );
}

/** Stretches as its picture comes in. */
function Dot({i, progress}: {i: number; progress: SharedValue<number>}) {
  const shape = useAnimatedStyle(() => {
    const near = [i - 1, i, i + 1];
    return {
      width: interpolate(progress.get(), near, [8, 22, 8], Extrapolation.CLAMP),
      opacity: interpolate(progress.get(), near, [0.5, 1, 0.5], Extrapolation.CLAMP),
    };
  });
  return <Animated.View style={[styles.dot, shape]} />;
}

const styles = StyleSheet.create({
  slider: {
    flex: 1,
    backgroundColor: 'black',
    borderBottomStartRadius: normalize(72),
    borderBottomEndRadius: normalize(72),
    overflow: 'hidden',
  },
  page: {height: '100%', overflow: 'hidden'},
  picture: {width: '100%', height: '100%', transform: [{scale: 1.1}]},
  foot: {
    position: 'absolute',
    bottom: hp(40),
    start: 0,
    end: 0,
    alignItems: 'center',
    gap: hp(16),
    pointerEvents: 'none',
  },
  dots: {flexDirection: 'row', gap: normalize(8)},
  dot: {height: 8, borderRadius: 34, backgroundColor: colors.grey.placeholder},
});
