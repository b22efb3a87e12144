import type {ReactElement, ReactNode, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type Animated from 'react-native-reanimated';
import type {AnimatedRef, SharedValue} from 'react-native-reanimated';

export type ListRef = {
  /** `viewPosition`: 0 brings the item to the start, 0.5 to the middle. `viewOffset` keeps room before it. */
  scrollToIndex: (to: {
    index: number;
    animated?: boolean;
    viewOffset?: number;
    viewPosition?: number;
  }) => void;
  scrollToOffset: (to: {offset: number; animated?: boolean}) => void;
  scrollToEnd: (how?: {animated?: boolean}) => void;
  /** For a list that is moved by hand, frame by frame. Nothing before it is laid out. */
  measure: () => ListPlace | undefined;
};

export type ListPlace = {
  offset: number;
  windowLength: number;
  /** With the free space of `anchorIndex`. */
  contentLength: number;
};

export type ListEntry<Item> = {item: Item; index: number};

export type ListPadding = Partial<
  Record<`padding${'' | 'Horizontal' | 'Vertical' | 'Top' | 'Bottom' | 'Start' | 'End'}`, number>
>;

export type ListProps<Item> = {
  ref?: Ref<ListRef>;
  data: readonly Item[];
  renderItem: (entry: ListEntry<Item>) => ReactNode;
  keyExtractor: (item: Item, index: number) => string;
  /** Items of one type are recycled into each other. Name it where rows differ in build. */
  getItemType?: (item: Item, index: number) => string;
  /** The usual height of a row; sideways, its width. */
  estimatedItemSize?: number;
  /** The exact height of an item's row, where it is known: such a row is not measured. */
  getItemSize?: (item: Item, index: number) => number | undefined;
  /** A row's views go on to show other items, with the state they hold. False builds each item anew. */
  recycle?: boolean;

  horizontal?: boolean;
  /** A short sideways list opens where one with this key was left, for as long as the app runs. */
  memoryKey?: string;
  /** Makes an upright list a grid. */
  numColumns?: number;
  /** In a grid: the item has a row of its own, as a heading has. */
  isFullWidth?: (item: Item) => boolean;
  /** Between rows, and between columns unless `columnGap` says otherwise. */
  gap?: number;
  columnGap?: number;
  /**
   * A long sideways list is upside down on an Arabic phone: there top and bottom change places in this style,
   * but not in `contentContainerStyle`.
   */
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ListPadding>;

  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement | null;
  /** Items that stay at the top, `stickyOffset` below it, until the next one pushes them away. */
  stickyHeaderIndices?: number[];
  stickyOffset?: number;
  initialScrollIndex?: number;
  /**
   * An item that can reach the start of the list even while little follows it: the list ends with as much free
   * space as that takes. `anchorOffset` is what stays free before it.
   */
  anchorIndex?: number;
  anchorOffset?: number;
  /** Opens at the end and stays there while items are added, as a conversation does. */
  followsEnd?: boolean;

  onEndReached?: () => void;
  /** In lengths of the list's window. */
  onEndReachedThreshold?: number;
  /** Pulling down at the top; phones only. */
  onRefresh?: () => void;
  refreshing?: boolean;
  /** The items in sight, in their order. */
  onViewableItemsChanged?: (change: {viewableItems: ListEntry<Item>[]}) => void;
  viewabilityConfig?: {itemVisiblePercentThreshold?: number; minimumViewTime?: number};
  /** Follows the distance from the start on the UI thread, for a header that collapses. */
  scrollOffset?: SharedValue<number>;
  /** Phones only: the scroll view itself, for a worklet that holds it still. */
  scrollView?: AnimatedRef<Animated.ScrollView>;
  /** False keeps a phone from stretching the list beyond its ends. */
  bounces?: boolean;
  /** The distance from the start, for what is no animation. */
  onScroll?: (offset: number) => void;
  /** The customer, not a call through `ref`, begins to move the list. */
  onScrollBeginDrag?: () => void;
  /** Of a short sideways list: whether its end is in sight. The same answer may come again. */
  onAtEnd?: (isAtEnd: boolean) => void;

  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
};
