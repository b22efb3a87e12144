import {useLayoutEffect, useRef, useSyncExternalStore} from 'react';
import {type GestureResponderEvent, StyleSheet, View, type ViewProps} from 'react-native';

import {isRTL} from '@/device/direction';
import {
  boxRound,
  coveredPress,
  guardSecondPress,
  guardUnread,
  noteDrag,
  notePress,
  watchCoveredPress,
} from '@/utils/secondPress';

/** For a button that pays, or a question: each time that `what` comes up or changes; not while it is false. */
export function useUnreadGuard(what: unknown = true) {
  useLayoutEffect(() => {
    if (what) {
      guardUnread();
    }
  }, [what]);
}

/** For rows that can be deleted: the next one moves up under the finger. */
export function useRowGuard(count: number) {
  const before = useRef(count);
  useLayoutEffect(() => {
    if (count < before.current) {
      guardSecondPress();
    }
    before.current = count;
  }, [count]);
}

/** In a browser, a press on the cover would otherwise take the focus out of a field below it. */
const KEEPS_FOCUS = {onMouseDown: (event: Event) => event.preventDefault()};

function note({nativeEvent: {pageX, pageY, timestamp}}: GestureResponderEvent) {
  notePress(pageX, pageY, timestamp);
  return false;
}

function lift({nativeEvent: {pageX, pageY}}: GestureResponderEvent) {
  noteDrag(pageX, pageY);
  return false;
}

/** Fills the window, notes each press in it, and covers the place of the last one while it has to. */
export function PressGround({children, style}: ViewProps) {
  const press = useSyncExternalStore(watchCoveredPress, coveredPress);
  const {left, ...box} = press ? boxRound(press) : {};
  return (
    <View onStartShouldSetResponderCapture={note} style={style}>
      {children}
      {press && (
        <View
          // A phone leaves out views that draw nothing, unless they are told to stay.
          collapsable={false}
          {...KEEPS_FOCUS}
          onMoveShouldSetResponder={lift}
          style={[styles.cover, box, isRTL() ? {end: left} : {start: left}]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {position: 'absolute'},
});
