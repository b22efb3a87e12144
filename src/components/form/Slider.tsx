import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';

import {CustomText} from '@/components/CustomText';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useArrowSteps} from '@/device/keys';
import {wp} from '@/utils/sizing';

type Props = {
  /** What it sets, for screen readers. */
  label: string;
  minimum: number;
  maximum: number;
  step?: number;
  value: number;
  onChange: (value: number) => void;
};

const THUMB = wp(28);

/** Sets a number by a pull along a line, with both ends of the scale below it. */
export function Slider({label, minimum, maximum, step = 1, value, onChange}: Props) {
  const [width, setWidth] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const room = Math.max(width - THUMB, 1);
  const share = (value - minimum) / Math.max(maximum - minimum, 1);

  const set = (wanted: number) => {
    const stepped = minimum + Math.round((wanted - minimum) / step) * step;
    const next = Math.min(Math.max(stepped, minimum), maximum);
    if (next !== value) {
      onChange(next);
    }
  };
  const follow = ({x}: {x: number}) => {
    const way = (isRTL() ? width - x : x) - THUMB / 2;
    set(minimum + (way / room) * (maximum - minimum));
  };
  const pull = Gesture.Pan()
    .runOnJS(true)
    .minDistance(0)
    .onBegin(event => {
      setHeld(true);
      follow(event);
    })
    .onUpdate(follow)
    .onFinalize(() => setHeld(false));

  return (
    <View>
      <GestureDetector gesture={pull} touchAction="none">
        <View
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={label}
          aria-valuemin={minimum}
          aria-valuemax={maximum}
          aria-valuenow={value}
          accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
          onAccessibilityAction={({nativeEvent}) =>
            set(value + (nativeEvent.actionName === 'increment' ? step : -step))
          }
          {...useArrowSteps(by => set(value + by * step))}
          onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
          style={styles.room}>
          <View style={styles.track} />
          <View style={[styles.track, styles.filled, {width: room * share + THUMB / 2}]} />
          <View
            style={[styles.thumb, shadows.floating, isHeld && styles.held, {start: room * share}]}
          />
        </View>
      </GestureDetector>
      <View style={styles.ends}>
        <CustomText type="P3" color={colors.TextUnselected}>
          {minimum}
        </CustomText>
        <CustomText type="P3" color={colors.TextUnselected}>
          {maximum}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {justifyContent: 'center', height: wp(48)},
  track: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: wp(6),
    borderRadius: wp(3),
    backgroundColor: colors.border,
  },
  filled: {end: undefined, backgroundColor: colors.primary},
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderWidth: 3,
    borderColor: colors.primary,
    borderRadius: THUMB / 2,
    backgroundColor: colors.white,
  },
  held: {borderWidth: 8},
  ends: {flexDirection: 'row', justifyContent: 'space-between'},
});
