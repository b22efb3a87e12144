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
/** A spring that bounces once. */
const DROP = {mass: 1, damping: 18, stiffness: 320};
const GROUND = '#1C0733';

/** Stands in the middle of the map, and rises while the map moves under it. */
export function CenterPin({isLifted}: {isLifted: boolean}) {
  const lift = useDerivedValue(() =>
    isLifted ? withTiming(1, {duration: 120}) : withSpring(0, DROP),
  );
  const pinStyle = useAnimatedStyle(() => ({transform: [{translateY: -LIFT * lift.get()}]}));
  const shadowStyle = useAnimatedStyle(() => ({
    opacity: 0.3 - 0.14 * lift.get(),
    transform: [{scaleX: 1 + 0.7 * lift.get()}, {scaleY: 0.45 + 0.3 * lift.get()}],
  }));
  const pointStyle = useAnimatedStyle(() => ({opacity: lift.get()}));
  return (
    <View style={styles.middle}>
      <Animated.View style={[styles.shadow, shadowStyle]} />
      <Animated.View style={[styles.point, pointStyle]} />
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
  shadow: {width: 14, height: 14, borderRadius: 7, backgroundColor: GROUND},
  // Under the lifted pin it shows where the tip will stand.
  point: {position: 'absolute', width: 4, height: 4, borderRadius: 2, backgroundColor: GROUND},
  // Its tip, not its middle, marks the point.
  pin: {position: 'absolute', marginTop: -HEIGHT},
});
