import {useLayoutEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {Picture, type PictureProps} from '@/components/Picture';
import {colors} from '@/constants/palette';

type Props = Pick<PictureProps, 'resizeMode' | 'contentPosition'> & {
  source?: string;
  inset?: number;
};

/** Fills a tile: grey until the picture is there, which then grows and fades in. */
export function GrowingPicture({source, inset = 0, ...fit}: Props) {
  const shown = useSharedValue(0);
  // A list gives a used tile the next entry's picture.
  useLayoutEffect(() => shown.set(0), [source, shown]);
  const waiting = useAnimatedStyle(() => ({opacity: shown.get() > 0 ? 0 : 1}));
  const growing = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{scale: 0.95 + 0.05 * shown.get()}],
  }));
  return (
    <>
      <Animated.View style={[styles.placeholder, waiting]} />
      <Animated.View style={[StyleSheet.absoluteFill, {margin: inset}, growing]}>
        <Picture
          source={source}
          {...fit}
          priority="high"
          transition={0}
          onLoad={() => shown.set(withTiming(1, {duration: 300}))}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: {...StyleSheet.absoluteFill, backgroundColor: colors.grey.light},
});
