import {createContext, useContext} from 'react';
import type {FlatList, FlatListProps, ScrollView, ScrollViewProps} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  scrollTo,
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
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

/** What a scrolling view needs to do its part. */
function useSheetScroller<View extends ScrollView | FlatList>() {
  const sheet = useContext(SheetScrollContext);
  const ownY = useSharedValue(0);
  const ref = useAnimatedRef<View>();
  const scrollY = sheet?.scrollY ?? ownY;
  const offset = sheet?.offset ?? ownY;
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => {
    if (sheet && offset.get() > AT_REST && contentOffset.y > 0) {
      // The finger brings the sheet back up first.
      scrollTo(ref, 0, 0, false);
    } else {
      scrollY.set(contentOffset.y);
    }
  });
  return {
    native: sheet?.native ?? Gesture.Native(),
    props: {
      ref,
      onScroll,
      scrollEventThrottle: 16,
      bounces: false,
      overScrollMode: 'never',
      keyboardShouldPersistTaps: 'handled',
      showsVerticalScrollIndicator: false,
    } as const,
  };
}

/** Scrolls inside a sheet; pulled down at its top, it takes the sheet along. */
export function SheetScroll(props: ScrollViewProps) {
  const scroller = useSheetScroller<ScrollView>();
  return (
    <GestureDetector gesture={scroller.native} touchAction="pan-y">
      <Animated.ScrollView {...scroller.props} {...props} />
    </GestureDetector>
  );
}

export type SheetListProps<Item> = Omit<
  FlatListProps<Item>,
  'onScroll' | 'CellRendererComponent' | 'bounces'
>;

/** The same for a list. */
export function SheetList<Item>(props: SheetListProps<Item>) {
  const scroller = useSheetScroller<FlatList>();
  return (
    <GestureDetector gesture={scroller.native} touchAction="pan-y">
      <Animated.FlatList {...scroller.props} {...props} />
    </GestureDetector>
  );
}
