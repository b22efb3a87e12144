import type {LegendListProps, LegendListRef} from '@legendapp/list/react-native';
import type {ReactNode} from 'react';

import type {paddingOf, Row} from './rows';
import type {ListProps} from './types';

export type RecyclerRef = Pick<
  LegendListRef,
  'scrollToIndex' | 'scrollToOffset' | 'scrollToEnd' | 'getState'
>;

/** What `RecyclingList` hands to the package, and what phone and browser each say in their own way. */
export type RecyclerProps<Item> = Pick<
  ListProps<Item>,
  | 'style'
  | 'scrollOffset'
  | 'scrollView'
  | 'bounces'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'onRefresh'
  | 'refreshing'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'testID'
> & {
  ref: (list: RecyclerRef | null) => void;
  padding: ReturnType<typeof paddingOf>;
  gap: number;
  options: Pick<
    LegendListProps<Row<Item>>,
    | 'horizontal'
    | 'rtl'
    | 'keyExtractor'
    | 'getItemType'
    | 'extraData'
    | 'recycleItems'
    | 'estimatedItemSize'
    | 'getFixedItemSize'
    | 'drawDistance'
    | 'ListHeaderComponent'
    | 'ListFooterComponent'
    | 'ListEmptyComponent'
    | 'stickyHeaderIndices'
    | 'stickyHeaderConfig'
    | 'initialScrollIndex'
    | 'initialScrollAtEnd'
    | 'maintainScrollAtEnd'
    | 'anchoredEndSpace'
    | 'onEndReached'
    | 'onEndReachedThreshold'
    | 'onViewableItemsChanged'
    | 'viewabilityConfig'
  > & {data: Row<Item>[]; renderItem: (row: {item: Row<Item>}) => ReactNode};
};
