import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

/** What `withTiming` takes by default. */
const CLOSING_MS = 300;

/** Runs from 0 to 1 as something opens, and back. */
export function useOpening(isOpen: boolean, delay = 0) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(delay, withTiming(isOpen ? 1 : 0)));
  }, [isOpen, delay, progress]);
  return progress;
}

type Props = {
  isOpen: boolean;
  delay?: number;
  /** Else its content's. */ height?: number;
  children: ReactNode;
};

/** Grows and fades in. Closed, its content is out of reach for keyboard and screen reader too. */
export function Reveal({isOpen, delay, height, children}: Props) {
  const progress = useOpening(isOpen, delay);
  const [measured, setMeasured] = useState(0);
  const [wasOpen, setWasOpen] = useState(isOpen);
  useEffect(() => {
    const timer = setTimeout(() => setWasOpen(isOpen), isOpen ? 0 : (delay ?? 0) + CLOSING_MS);
    return () => clearTimeout(timer);
  }, [isOpen, delay]);
  const full = height ?? measured;
  const growing = useAnimatedStyle(() => ({
    height: progress.get() * full,
    opacity: progress.get(),
  }));
  return (
    <Animated.View aria-hidden={!isOpen} style={[styles.window, growing]}>
      {(isOpen || wasOpen) && (
        <View
          onLayout={({nativeEvent}) => setMeasured(nativeEvent.layout.height)}
          style={styles.content}>
          {children}
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: {overflow: 'hidden'},
  content: {position: 'absolute', top: 0, start: 0, end: 0},
});
