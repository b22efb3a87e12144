import {AnimatedLegendList} from '@legendapp/list/reanimated';
import type {ViewStyle} from 'react-native';

import {isRTL} from '@/device/direction';

import type {RecyclerProps} from './recyclerProps';

/**
 * In Arabic the package mirrors the places of a sideways list, and the phone mirrors them once more:
 * nothing would be in sight. So the list is laid out as in English and turned upside down, and
 * `ownDirection` turns each piece back. Android can freeze on a mirror image (`scaleX: -1`).
 */
const turned: ViewStyle = {direction: 'ltr', transform: [{scale: -1}]};

export function Recycler<Item>(props: RecyclerProps<Item>) {
  const {options, padding, gap, style, scrollOffset, scrollView, onScroll, ...others} = props;
  const isTurned = options.horizontal && isRTL();
  return (
    <AnimatedLegendList
      {...options}
      {...others}
      rtl={false}
      style={[options.horizontal ? {flexGrow: 0} : {flex: 1}, isTurned && turned, style]}
      contentContainerStyle={{
        flexGrow: 1,
        // Rows of different heights stand at the top, which is the bottom of a turned list.
        alignItems: isTurned ? 'flex-end' : undefined,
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
        (({nativeEvent: {contentOffset}}) =>
          onScroll(options.horizontal ? contentOffset.x : contentOffset.y))
      }
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
    />
  );
}
