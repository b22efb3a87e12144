import {type ReactNode, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {Icon} from '@/components/Icon';
import {BG_ERROR, colors} from '@/constants/palette';

const PANEL = 50;

type Props = {
  onRemove: () => void;
  /** A pulled row must take no press: a browser makes a click of the end of a drag. */
  children: (isPulled: boolean) => ReactNode;
};

/**
 * A row that shows a bin when it is pulled to either side; screen readers use the row's own controls.
 * The gesture package's swipeable row finds no panels in an Arabic browser.
 */
export function SwipeToRemove({onRemove, children}: Props) {
  const [isPulled, setPulled] = useState(false);
  const shift = useSharedValue(0);
  const shifted = useAnimatedStyle(() => ({transform: [{translateX: shift.get()}]}));
  const pull = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => scheduleOnRN(setPulled, true))
    .onChange(({changeX}) => shift.set(Math.max(-PANEL, Math.min(PANEL, shift.get() + changeX))))
    .onEnd(() => {
      const rest = Math.round(shift.get() / PANEL) * PANEL;
      shift.set(withTiming(rest, undefined, () => scheduleOnRN(setPulled, rest !== 0)));
    });
  const bin = (
    <Pressable tabIndex={-1} onPress={onRemove} style={styles.bin}>
      <Icon name="delete-bin" size={20} color={colors.danger} />
    </Pressable>
  );
  return (
    <View style={styles.frame}>
      {isPulled && (
        <View aria-hidden style={styles.panels}>
          {bin}
          {bin}
        </View>
      )}
      <GestureDetector gesture={pull} touchAction="pan-y">
        <Animated.View style={shifted}>{children(isPulled)}</Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  panels: {position: 'absolute', inset: 0, flexDirection: 'row', justifyContent: 'space-between'},
  bin: {alignItems: 'center', justifyContent: 'center', width: PANEL, backgroundColor: BG_ERROR},
});
