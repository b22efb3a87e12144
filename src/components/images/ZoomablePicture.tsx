import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  clamp,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {Picture} from '@/components/Picture';
import {SCREEN_HEIGHT, SCREEN_WIDTH} from '@/utils/sizing';

const DOUBLE_TAP_SCALE = 2.5;
const LARGEST_SCALE = 5;

type Props = {
  source: string;
  label: string;
  /** While it is, a drag moves the picture; the owner must then hold its pages still. */
  isZoomed: boolean;
  onZoomChange: (isZoomed: boolean) => void;
};

/** A screen-filling picture that a pinch or a double tap enlarges. */
export function ZoomablePicture({source, label, isZoomed, onZoomChange}: Props) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  function within(offset: number, side: number, size: number) {
    'worklet';
    const room = (side * (size - 1)) / 2;
    return clamp(offset, -room, room);
  }
  function settle(size: number) {
    'worklet';
    scale.set(withTiming(size));
    x.set(withTiming(within(x.get(), SCREEN_WIDTH, size)));
    y.set(withTiming(within(y.get(), SCREEN_HEIGHT, size)));
    runOnJS(onZoomChange)(size > 1);
  }

  const gesture = Gesture.Simultaneous(
    Gesture.Pinch()
      .onChange(({scaleChange}) => scale.set(clamp(scale.get() * scaleChange, 0.8, LARGEST_SCALE)))
      .onEnd(() => settle(Math.max(1, scale.get()))),
    Gesture.Pan()
      .enabled(isZoomed)
      .onChange(({changeX, changeY}) => {
        x.set(within(x.get() + changeX, SCREEN_WIDTH, Math.max(1, scale.get())));
        y.set(within(y.get() + changeY, SCREEN_HEIGHT, Math.max(1, scale.get())));
      }),
    Gesture.Tap()
      .numberOfTaps(2)
      .maxDistance(10)
      .onEnd(() => settle(scale.get() > 1 ? 1 : DOUBLE_TAP_SCALE)),
  );
  const zoom = useAnimatedStyle(() => ({
    transform: [{translateX: x.get()}, {translateY: y.get()}, {scale: scale.get()}],
  }));

  return (
    <GestureDetector gesture={gesture} touchAction={isZoomed ? 'none' : 'pan-x'}>
      <View accessibilityRole="image" aria-label={label} style={styles.frame}>
        <Animated.View style={[styles.picture, zoom]}>
          <Picture source={source} resizeMode="contain" style={StyleSheet.absoluteFill} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: {height: SCREEN_HEIGHT, overflow: 'hidden'},
  picture: {flex: 1, pointerEvents: 'none'},
});
