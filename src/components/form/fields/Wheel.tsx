import {useEffect, useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {skippedByKeys, useArrowSteps} from '@/device/keys';
import {hp} from '@/utils/sizing';

/** Whole points, or far rows come to stand beside the middle. */
const ROW = Math.round(hp(44));
const ROWS_ABOVE = 2;
export const WHEEL_HEIGHT = ROW * (2 * ROWS_ABOVE + 1);
/** A wheel that has not moved for so long has come to rest. */
const REST_MS = 120;
/** For each part of a wheel: TalkBack reaches what lies inside a control, where VoiceOver does not. */
const UNSPOKEN = {importantForAccessibility: 'no'} as const;

type WheelProps = {
  label: string;
  rows: readonly string[];
  index: number;
  /** Called for each row that passes the middle, and once more for the one that stays there. */
  onTurn: (index: number, isAtRest: boolean) => void;
};

/** A column that turns under the finger; the row in the middle is chosen. */
export function Wheel({label, rows, index, onTurn}: WheelProps) {
  const list = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [middle, setMiddle] = useState(index);
  /** A row was tapped: it counts at once, and those that pass on the way to it do not. */
  const isOnItsWay = useRef(false);
  const within = (row: number) => Math.min(rows.length - 1, Math.max(0, row));
  const turnTo = (row: number, animated = true) => list.current?.scrollTo({y: row * ROW, animated});

  // A shorter month takes the last days away.
  useEffect(() => turnTo(index, false), [index, rows.length]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const {y} = nativeEvent.contentOffset;
    const row = within(Math.round(y / ROW));
    if (row !== middle) {
      haptic('impactLight');
      setMiddle(row);
      if (!isOnItsWay.current) {
        onTurn(row, false);
      }
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (Math.abs(y - row * ROW) > 1) {
        turnTo(row);
      } else {
        isOnItsWay.current = false;
        onTurn(row, true);
      }
    }, REST_MS);
  };

  const press = (wanted: number, animated?: boolean) => {
    const row = within(wanted);
    isOnItsWay.current = row !== middle;
    onTurn(row, false);
    turnTo(row, animated);
  };
  return (
    <View
      // As one control: screen readers scroll to the rows that they pass, and would turn the wheel by that.
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      // Browsers count from 0. A smallest value of our own would make Android tell a percentage as well.
      aria-valuemax={rows.length - 1}
      aria-valuenow={middle}
      aria-valuetext={rows[middle]}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      // At once: VoiceOver does not wait for the turn before it says what has been chosen.
      onAccessibilityAction={({nativeEvent}) =>
        press(middle + (nativeEvent.actionName === 'increment' ? 1 : -1), false)
      }
      // At once: a key that is held down must not wait for each turn.
      {...useArrowSteps(by => turnTo(within(middle + by), false), {isList: true})}
      style={styles.wheel}>
      <ScrollView
        ref={list}
        {...skippedByKeys}
        {...UNSPOKEN}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          isOnItsWay.current = false;
        }}
        onScroll={follow}
        contentContainerStyle={styles.rows}>
        {rows.map((row, position) => (
          <Pressable
            key={row}
            {...skippedByKeys}
            {...UNSPOKEN}
            onPress={() => press(position)}
            style={styles.row}>
            <CustomText
              {...UNSPOKEN}
              type={position === middle ? 'P1_BOLD' : 'P1'}
              line={1}
              textAlign="center"
              color={position === middle ? colors.TextSelected : colors.TextUnselected}
              style={{opacity: 1 - Math.min(3, Math.abs(position - middle)) * 0.25}}>
              {row}
            </CustomText>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: {flex: 1, height: WHEEL_HEIGHT},
  rows: {paddingVertical: ROW * ROWS_ABOVE},
  row: {height: ROW, justifyContent: 'center'},
});
