import {useStart} from '@brevant/design-system';
import {useLayoutEffect, useMemo, useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {distanceOf, xOf} from '@/device/scrolling';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {ListItem} from './ListRow';
import type {ListProps} from './types';

/** By `memoryKey`: where rails were left. */
const places = new Map<string | undefined, {distance: number; range: number}>();

const NEAR_END = wp(24);

/**
 * A short sideways list: a plain scroll view, with nothing to measure. Most are never touched, so
 * with an `estimatedItemSize` only what is in sight is drawn until the first move.
 */
export function Rail<Item>(props: ListProps<Item>) {
  const {data, renderItem, keyExtractor, estimatedItemSize, gap = 0, recycle = true} = props;
  const {memoryKey} = props;
  const view = useRef<ScrollView>(null);
  const range = useRef(0);
  const newStart = useStart();
  // In a recycled row the rail goes on to show other items, and starts again.
  const subject = data[0] === undefined ? '' : keyExtractor(data[0], 0);
  const [movedSubject, setMovedSubject] = useState<string>();
  const place = useMemo(() => places.get(memoryKey), [memoryKey]);
  useLayoutEffect(() => {
    const start = place ?? {distance: 0, range: range.current};
    if (start.range > 0) {
      view.current?.scrollTo({x: xOf(start.distance, start.range), animated: false});
    }
  }, [subject, memoryKey, place]);

  const drawn =
    estimatedItemSize && !place && movedSubject !== subject
      ? data.slice(0, Math.ceil(SCREEN_WIDTH / (estimatedItemSize + gap)) + 1)
      : data;
  return (
    <ScrollView
      ref={view}
      horizontal
      contentOffset={place ? {x: xOf(place.distance, place.range), y: 0} : newStart}
      onScroll={({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}) => {
        range.current = contentSize.width - layoutMeasurement.width;
        const distance = distanceOf(contentOffset.x, range.current);
        props.onAtEnd?.(drawn === data && range.current - distance <= NEAR_END);
        // In Arabic, Android tells that a new rail was moved to its start. Nobody has touched it.
        if (distance > 0.1 || movedSubject === subject) {
          setMovedSubject(subject);
          if (memoryKey !== undefined) {
            places.set(memoryKey, {distance, range: range.current});
          }
        }
      }}
      onContentSizeChange={width => {
        // A covered page of a browser measures nothing.
        if (width === 0) {
          return;
        }
        // In Arabic, Android has lost a place that it was given before it measured.
        if (place && movedSubject !== subject) {
          view.current?.scrollTo({x: xOf(place.distance, width - SCREEN_WIDTH), animated: false});
        }
        if (width <= SCREEN_WIDTH + 4 && drawn.length === data.length) {
          props.onAtEnd?.(true);
        }
        // Items narrower than estimated would leave nothing to move.
        if (width <= SCREEN_WIDTH && drawn !== data) {
          setMovedSubject(subject);
        }
      }}
      onScrollBeginDrag={props.onScrollBeginDrag}
      scrollEventThrottle={100}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      testID={props.testID}
      style={[styles.rail, props.style]}
      contentContainerStyle={[{gap}, props.contentContainerStyle]}>
      {props.ListHeaderComponent}
      {data.length === 0 && props.ListEmptyComponent}
      {drawn.map((item, index) => (
        <ListItem
          key={recycle ? index : keyExtractor(item, index)}
          item={item}
          index={index}
          renderItem={renderItem}
        />
      ))}
      {drawn.length === data.length && props.ListFooterComponent}
    </ScrollView>
  );
}

const styles = StyleSheet.create({rail: {flexGrow: 0, flexShrink: 0}});
