import {LegendList} from '@legendapp/list/react-native';
import {StyleSheet, View} from 'react-native';

import type {RecyclerProps} from './recyclerProps';
import {useKeptPlace} from './useKeptPlace.web';
import {DrawnRow, useShownRows} from './useShownRows.web';

/** In a browser the package draws plain elements: it takes CSS, and knows neither start nor end. */
export function Recycler<Item>(props: RecyclerProps<Item>) {
  const {ref, options, padding, gap, style, scrollOffset, onScroll, onScrollBeginDrag} = props;
  const [left, right] = options.rtl ? [padding.end, padding.start] : [padding.start, padding.end];
  const attributes = {
    'aria-label': props.accessibilityLabel,
    'data-testid': props.testID,
    // Finds the rows for `public/index.html`.
    'data-list': '',
  };
  const {hold, note, stop, returnToPlace} = useKeptPlace();
  const {frame, onLayout, onDrawn, shown, isAway} = useShownRows(
    options,
    () => !options.horizontal && returnToPlace(),
  );
  const {data, renderItem} = shown;
  return (
    <View ref={frame} onLayout={onLayout} style={[!options.horizontal && styles.upright, style]}>
      <LegendList
        {...shown}
        {...attributes}
        ref={own => {
          hold(own);
          ref(own);
        }}
        renderItem={row => (
          <DrawnRow index={row.index} onDrawn={onDrawn}>
            {renderItem(row)}
          </DrawnRow>
        )}
        style={{flexGrow: 1, flexShrink: 1, minHeight: 0}}
        contentContainerStyle={{
          boxSizing: 'border-box',
          gap,
          paddingTop: padding.top,
          paddingBottom: padding.bottom,
          /* oxlint-disable house/no-left-and-right */
          paddingLeft: left,
          paddingRight: right,
          /* oxlint-enable house/no-left-and-right */
          // Lets what stands in for the rows fill the window.
          ...(data.length === 0 &&
            !options.horizontal && {display: 'flex', flexDirection: 'column'}),
        }}
        // A list that is not displayed has no length, and takes its top for its end.
        onEndReached={info => !isAway() && options.onEndReached?.(info)}
        onScroll={({nativeEvent: {contentOffset}}) => {
          const offset = options.horizontal ? Math.abs(contentOffset.x) : contentOffset.y;
          note(offset, isAway());
          scrollOffset?.set(offset);
          onScroll?.(offset);
        }}
        onUserScroll={() => {
          stop();
          onScrollBeginDrag?.();
        }}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({upright: {flex: 1}});
