import {StyleSheet, View} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import LocationPurplePin from '@/components/icons/LocationPurplePin';

const HEIGHT = 52;
const WIDTH = 42;
const LIFT = 14;

/** Stands in the middle of the map, and rises while the map moves under it. */
export function CenterPin({isLifted}: {isLifted: boolean}) {
  const lift = useDerivedValue(() =>
    isLifted ? withTiming(1, {duration: 120}) : withSpring(0, {damping: 12, stiffness: 260}),
  );
  const pinStyle = useAnimatedStyle(() => ({transform: [{translateY: -LIFT * lift.get()}]}));
  const shadowStyle = useAnimatedStyle(() => ({
    opacity: 0.3 - 0.12 * lift.get(),
    transform: [{scale: 1 + 0.6 * lift.get()}],
  }));
  return (
    <View style={styles.middle}>
      <Animated.View style={[styles.shadow, shadowStyle]} />
      <Animated.View style={[styles.pin, pinStyle]}>
        <LocationPurplePin width={WIDTH} height={HEIGHT} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  shadow: {width: 12, height: 6, borderRadius: 6, backgroundColor: '#1C0733'},
  // Its tip, not its middle, marks the point.
  pin: {position: 'absolute', marginTop: -HEIGHT},
});
