import {type ReactElement, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';

import {RowBoundary} from '@/components/RowBoundary';
import {isRTL} from '@/device/direction';
import {ownDirection} from '@/device/scrolling';

import {ListRow} from './ListRow';
import {Recycler} from './Recycler';
import type {RecyclerRef} from './recyclerProps';
import {paddingOf, type Row, rowIndexOf, useRows} from './rows';
import type {ListProps} from './types';

/** How far beyond the window rows are drawn. */
const DRAW_DISTANCE = 400;
const HALF_IN_SIGHT = {itemVisiblePercentThreshold: 50};

const keyOf = (row: Row<unknown>) => row.key;
const typeOf = (row: Row<unknown>) => row.type;
const guarded = (piece?: ReactElement | null) =>
  piece && <RowBoundary of={piece}>{piece}</RowBoundary>;

export function RecyclingList<Item>({ref, ...props}: ListProps<Item>) {
  const {renderItem, horizontal} = props;
  const {gap = 0, columnGap = gap, onViewableItemsChanged, onEndReached, followsEnd} = props;
  const {getItemSize, anchorIndex} = props;
  const recycler = useRef<RecyclerRef>(null);
  const rows = useRows(props);
  const padding = paddingOf(props.contentContainerStyle);
  const firstRow = props.initialScrollIndex ? rowIndexOf(rows, props.initialScrollIndex) : -1;

  useImperativeHandle(ref, () => ({
    scrollToIndex: ({index, animated = true, ...where}) => {
      const row = rowIndexOf(rows, index);
      if (row >= 0) {
        void recycler.current?.scrollToIndex({index: row, animated, ...where});
      }
    },
    scrollToOffset: to => void recycler.current?.scrollToOffset({animated: true, ...to}),
    scrollToEnd: how => void recycler.current?.scrollToEnd({animated: true, ...how}),
    measure() {
      const {scroll, scrollLength, contentLength} = recycler.current?.getState() ?? {};
      return scrollLength && contentLength
        ? {offset: scroll ?? 0, windowLength: scrollLength, contentLength}
        : undefined;
    },
  }));

  // The package makes a sideways list as high as its highest row, and the list's own padding would cut
  // that row. So the room above and below is inside each piece.
  const room = horizontal && {paddingTop: padding.top, paddingBottom: padding.bottom};
  const withRoom = (piece?: ReactElement | null) =>
    room && piece ? (
      <View style={[ownDirection.style, room]}>{guarded(piece)}</View>
    ) : (
      guarded(piece)
    );
  const renderRow = ({item}: {item: Row<Item>}) => {
    const row = <ListRow row={item} columnGap={columnGap} renderItem={renderItem} />;
    // The package lays a sideways list out from the left, with its gaps, and rows would inherit that.
    return horizontal ? (
      <View {...ownDirection} style={[ownDirection.style, room, {paddingEnd: gap}]}>
        {row}
      </View>
    ) : (
      row
    );
  };

  return (
    <Recycler<Item>
      ref={list => {
        recycler.current = list;
      }}
      style={props.style}
      padding={
        horizontal
          ? {top: 0, bottom: 0, start: padding.start, end: Math.max(0, padding.end - gap)}
          : padding
      }
      gap={horizontal ? 0 : gap}
      scrollOffset={props.scrollOffset}
      scrollView={props.scrollView}
      bounces={props.bounces}
      onScroll={props.onScroll}
      onScrollBeginDrag={props.onScrollBeginDrag}
      onRefresh={props.onRefresh}
      refreshing={props.refreshing ?? false}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      testID={props.testID}
      options={{
        data: rows,
        renderItem: renderRow,
        // Rows are drawn again when anything changes that `renderItem` reads.
        extraData: renderRow,
        keyExtractor: keyOf,
        getItemType: typeOf,
        horizontal,
        rtl: isRTL(),
        recycleItems: props.recycle ?? true,
        estimatedItemSize: props.estimatedItemSize,
        getFixedItemSize:
          getItemSize && (({entries: [first]}) => first && getItemSize(first.item, first.index)),
        drawDistance: DRAW_DISTANCE,
        ListHeaderComponent: withRoom(props.ListHeaderComponent),
        ListFooterComponent: withRoom(props.ListFooterComponent),
        ListEmptyComponent: withRoom(props.ListEmptyComponent),
        stickyHeaderIndices: props.stickyHeaderIndices?.map(index => rowIndexOf(rows, index)),
        stickyHeaderConfig: props.stickyOffset ? {offset: props.stickyOffset} : undefined,
        initialScrollIndex: firstRow > 0 ? firstRow : undefined,
        initialScrollAtEnd: followsEnd,
        maintainScrollAtEnd: followsEnd,
        anchoredEndSpace:
          anchorIndex === undefined
            ? undefined
            : {anchorIndex: rowIndexOf(rows, anchorIndex), anchorOffset: props.anchorOffset},
        onEndReached: onEndReached && (() => rows.length > 0 && onEndReached()),
        onEndReachedThreshold: props.onEndReachedThreshold,
        viewabilityConfig: onViewableItemsChanged && (props.viewabilityConfig ?? HALF_IN_SIGHT),
        onViewableItemsChanged:
          onViewableItemsChanged &&
          (({viewableItems}) =>
            onViewableItemsChanged({
              viewableItems: viewableItems
                .flatMap(({item}) => item.entries)
                .sort((one, other) => one.index - other.index),
            })),
      }}
    />
  );
}
