import {createContext, useContext} from 'react';
import type {ScrollViewProps} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  scrollTo,
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
} from 'react-native-reanimated';

type SheetScrolling = {
  scrollY: SharedValue<number>;
  /** How far the finger has pulled the sheet down. */
  offset: SharedValue<number>;
  native: ReturnType<typeof Gesture.Native>;
};

/** A spring comes to rest by ever smaller steps. */
export const AT_REST = 1;

/** Lets a sheet and what scrolls in it share one finger. */
export const SheetScrollContext = createContext<SheetScrolling | null>(null);

/** What a scrolling view needs to do its part: its gesture, its ref, and where to tell its offset. */
export function useSheetScroller() {
  const sheet = useContext(SheetScrollContext);
  const view = useAnimatedRef<Animated.ScrollView>();
  const scrollY = sheet?.scrollY;
  const offset = sheet?.offset;
  const follow = (y: number) => {
    'worklet';
    if (offset && offset.get() > AT_REST && y > 0) {
      // The finger brings the sheet back up first.
      scrollTo(view, 0, 0, false);
    } else {
      scrollY?.set(y);
    }
  };
  return {native: sheet?.native ?? Gesture.Native(), view, follow};
}

/** Scrolls inside a sheet; pulled down at its top, it takes the sheet along. */
export function SheetScroll(props: ScrollViewProps) {
  const {native, view, follow} = useSheetScroller();
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => follow(contentOffset.y));
  return (
    <GestureDetector gesture={native} touchAction="pan-y">
      <Animated.ScrollView
        ref={view}
        onScroll={onScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...props}
      />
    </GestureDetector>
  );
}
