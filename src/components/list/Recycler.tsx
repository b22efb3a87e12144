import {AnimatedLegendList} from '@legendapp/list/reanimated';

import {distanceOf} from '@/device/scrolling';

import type {RecyclerProps} from './recyclerProps';

export function Recycler<Item>(props: RecyclerProps<Item>) {
  const {options, padding, gap, style, scrollOffset, scrollView, onScroll, ...others} = props;
  return (
    <AnimatedLegendList
      {...options}
      {...others}
      style={[options.horizontal ? {flexGrow: 0} : {flex: 1}, style]}
      contentContainerStyle={{
        flexGrow: 1,
        gap,
        paddingTop: padding.top,
        paddingBottom: padding.bottom,
        paddingStart: padding.start,
        paddingEnd: padding.end,
      }}
      // The package's type of this ref resolves to `never`.
      refScrollView={scrollView as undefined}
      overScrollMode={props.bounces === false ? 'never' : undefined}
      sharedValues={scrollOffset && {scrollOffset}}
      onScroll={
        onScroll &&
        (({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}) =>
          onScroll(
            options.horizontal
              ? distanceOf(contentOffset.x, contentSize.width - layoutMeasurement.width)
              : contentOffset.y,
          ))
      }
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
    />
  );
}
