import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';

import {colors} from '@/constants/palette';
import {useIsSeen} from '@/hooks/useIsSeen';

import {EyeShapes, GRID, HeadShapes, SPARK} from './headShapes';
import {useFaceMotion} from './useFaceMotion';

/** The assistant's face. Each time it comes into view it moves for some twelve seconds a play, and then rests. */
export function AssistantFace({size, plays = Infinity}: {size: number; plays?: number}) {
  const {lids, across, down, spark} = useFaceMotion(useIsSeen() ? plays : 0);
  const eyes = useAnimatedStyle(() => ({
    transform: [
      {translateX: size * across.get()},
      {translateY: size * down.get()},
      {scaleY: lids.get()},
    ],
  }));
  const twinkling = useAnimatedStyle(() => ({transform: [{scale: spark.get()}]}));
  const layer = {width: size, height: size, viewBox: `0 0 ${GRID} ${GRID}`};
  return (
    <View aria-hidden style={{width: size, height: size}}>
      <HeadShapes size={size} look="awake" />
      <Animated.View style={[StyleSheet.absoluteFill, styles.eyes, eyes]}>
        <Svg {...layer}>
          <EyeShapes />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.spark, twinkling]}>
        <Svg {...layer}>
          <Path d={SPARK} fill={colors.yellow.tag} />
        </Svg>
      </Animated.View>
    </View>
  );
}

/** Each layer turns and shrinks about what is drawn on it. */
const styles = StyleSheet.create({
  eyes: {transformOrigin: '50% 52.5%'},
  spark: {transformOrigin: '50% 9%'},
});
