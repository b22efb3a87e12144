import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {WHITE} from '@/constants/palette';

type Props = {stories: readonly unknown[]; currentIndex: number; progress: SharedValue<number>};

function Filling({progress}: Pick<Props, 'progress'>) {
  const width = useAnimatedStyle(() => ({width: `${progress.get() * 100}%`}));
  return <Animated.View style={[styles.fill, width]} />;
}

/** One bar a story: those before the current one are full. */
export function ProgressBar({stories, currentIndex, progress}: Props) {
  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemin={1}
      aria-valuemax={stories.length}
      aria-valuenow={currentIndex + 1}
      style={styles.row}>
      {stories.map((_, index) => (
        <View key={index} style={styles.track}>
          {index < currentIndex && <View style={styles.fill} />}
          {index === currentIndex && <Filling progress={progress} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {position: 'absolute', top: 0, start: 10, end: 10, flexDirection: 'row'},
  track: {flex: 1, height: 2, marginHorizontal: 1, backgroundColor: '#777'},
  fill: {height: '100%', backgroundColor: WHITE},
});
