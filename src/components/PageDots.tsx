import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

type Look = {
  /** A `Carousel`'s position in pages. */
  progress: SharedValue<number>;
  count: number;
  size: number;
  color: string;
  activeColor: string;
  /** The lit dot may be longer than the others. */
  activeWidth?: number;
  /** How near to its page, in pages, the carousel must be for a dot to light up. */
  reach?: number;
};

/** How many pages lie between a page and the position, the short way round a loop. */
export function pagesAway(index: number, position: number, count: number) {
  'worklet';
  const direct = Math.abs(position - index);
  return Math.min(direct, count - direct);
}

function Dot({
  index,
  progress,
  count,
  size,
  color,
  activeColor,
  activeWidth = size,
  reach = 0.5,
}: Look & {index: number}) {
  const lit = useAnimatedStyle(() => {
    const isLit = pagesAway(index, progress.get(), count) <= reach;
    return {backgroundColor: isLit ? activeColor : color, width: isLit ? activeWidth : size};
  });
  return <Animated.View style={[{height: size, borderRadius: size / 2}, lit]} />;
}

/** Follows a carousel on the UI thread. One page has no dots. */
export function PageDots(look: Look) {
  return (
    look.count > 1 && (
      <View aria-hidden testID="page_dots" style={styles.row}>
        {Array.from({length: look.count}, (_, index) => (
          <Dot key={index} index={index} {...look} />
        ))}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 8},
});
