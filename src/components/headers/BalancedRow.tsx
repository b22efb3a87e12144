import {type ReactNode, useRef, useState} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';

import {wp} from '@/utils/sizing';

type Props = {
  start?: ReactNode;
  end?: ReactNode;
  /** False gives the middle all the room between the sides. */
  isBalanced?: boolean;
  /** Tells how wide the two sides are. */
  onSides?: (widths: Sides) => void;
  children?: ReactNode;
};

type Sides = {start: number; end: number};
const NONE: Sides = {start: 0, end: 0};

/** More than this would leave no room between the sides. */
const WIDEST_BALANCE = wp(96);

/** Keeps its content in the middle of the screen, unless one side is very wide. */
export function BalancedRow({start, end, isBalanced = true, onSides, children}: Props) {
  const sides = useRef(NONE);
  const [widths, setWidths] = useState(NONE);
  const minWidth = isBalanced ? Math.min(Math.max(widths.start, widths.end), WIDEST_BALANCE) : 0;
  const measure =
    (side: 'start' | 'end') =>
    ({nativeEvent}: LayoutChangeEvent) => {
      sides.current = {...sides.current, [side]: nativeEvent.layout.width};
      setWidths(sides.current);
      onSides?.(sides.current);
    };

  return (
    <View style={styles.row}>
      <View style={[styles.start, {minWidth}]}>
        <View onLayout={measure('start')} style={styles.side}>
          {start}
        </View>
      </View>
      <View style={styles.middle}>{children}</View>
      <View style={[styles.end, {minWidth}]}>
        <View onLayout={measure('end')} style={styles.side}>
          {end}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  side: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  start: {alignItems: 'flex-start'},
  end: {alignItems: 'flex-end'},
  middle: {flex: 1},
});
