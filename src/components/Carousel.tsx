import {useStart} from '@brevant/design-system';
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';

import {paging} from '@/device/scrolling';
import {SCREEN_HEIGHT, SCREEN_WIDTH} from '@/utils/sizing';

import {useAutoAdvance} from './carousel/useAutoAdvance';
import {usePager} from './carousel/usePager';
import {ListItem} from './list/ListRow';

export type CarouselRef = {scrollToIndex: (to: {index: number; animated?: boolean}) => void};

export type CarouselProps<Item> = {
  ref?: Ref<CarouselRef>;
  data: readonly Item[];
  /** Only the current page and its neighbours are drawn. */
  renderItem: (page: {item: Item; index: number; isActive: boolean}) => ReactNode;
  /** Pages lie below each other, and the carousel fills its parent. */
  vertical?: boolean;
  /** A page's width (upright: its height). Without it, the carousel's own less both insets. */
  itemSize?: number;
  gap?: number;
  /** Room before and after the current page, in which its neighbours show. */
  inset?: number;
  loop?: boolean;
  /** Turns the page at this interval while it is in sight and not held. */
  autoAdvanceMs?: number;
  initialIndex?: number;
  onIndexChange?: (index: number) => void;
  /** Follows the position in pages: 1.5 is halfway from the second to the third. */
  progress?: SharedValue<number>;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

/** Everything that is turned page by page: banners, galleries, reels. */
export function Carousel<Item>({ref, ...props}: CarouselProps<Item>) {
  const {data, renderItem, vertical = false, gap = 0, inset = 0, initialIndex = 0} = props;
  const frame = useRef<View>(null);
  const isHeld = useRef(false);
  const isPlaced = useRef(false);
  const newStart = useStart();
  const [length, setLength] = useState(vertical ? SCREEN_HEIGHT : SCREEN_WIDTH);
  const size = props.itemSize ?? length - 2 * inset;
  const step = size + gap;
  const neighbours = Math.max(1, Math.round((length - inset) / step));
  const count = data.length;
  const copies = props.loop && count > 1 ? neighbours + 1 : 0;
  const slots = count + 2 * copies;
  const {view, page, indexOf, goTo, onScroll, keepPage} = usePager({
    count,
    copies,
    step,
    range: Math.max(0, slots * step - gap + 2 * inset - length),
    isUpright: vertical,
    initialIndex,
    progress: props.progress,
    onIndexChange: props.onIndexChange,
  });

  useImperativeHandle(ref, () => ({
    scrollToIndex: ({index, animated = true}) => goTo(index, animated),
  }));
  useAutoAdvance({
    frame,
    everyMs: count > 1 ? props.autoAdvanceMs : undefined,
    page: indexOf(page),
    advance: () => isHeld.current || goTo(copies > 0 ? page + 1 : indexOf(page + 1), true),
  });

  const snapping = paging({step, inset, isUpright: vertical});
  const renderSlot = (_: unknown, slot: number) => {
    const own = slot - copies;
    const index = indexOf(own);
    const item = data[index];
    // On a copy, the page that it stands for is drawn too: the view is about to jump there.
    const isNear = [page, indexOf(page)].some(near => Math.abs(own - near) <= neighbours);
    return (
      <View
        key={own}
        aria-hidden={own !== index}
        style={[vertical ? {height: size} : {width: size}, snapping.pageStyle]}>
        {isNear && item !== undefined && (
          <ListItem
            item={item}
            index={index}
            renderItem={entry => renderItem({...entry, isActive: own === page})}
          />
        )}
      </View>
    );
  };

  return (
    <View
      ref={frame}
      onLayout={({nativeEvent: {layout}}) => {
        // A covered page of a browser measures nothing.
        setLength((vertical ? layout.height : layout.width) || length);
      }}
      style={[vertical && styles.fill, props.style]}>
      <ScrollView
        {...snapping.props}
        ref={view}
        horizontal={!vertical}
        contentOffset={vertical ? undefined : newStart}
        scrollEnabled={props.scrollEnabled}
        bounces={!vertical}
        overScrollMode={vertical ? 'never' : 'auto'}
        onScroll={({nativeEvent}) => onScroll(nativeEvent)}
        scrollEventThrottle={16}
        onContentSizeChange={() => {
          // A phone cannot scroll before it has measured. Pages added later must not stop a swipe.
          if (!isPlaced.current || (!vertical && !isHeld.current)) {
            keepPage();
          }
          isPlaced.current = count > 0;
        }}
        onTouchStart={() => (isHeld.current = true)}
        onTouchEnd={() => (isHeld.current = false)}
        onTouchCancel={() => (isHeld.current = false)}
        onScrollBeginDrag={() => (isHeld.current = true)}
        onScrollEndDrag={() => (isHeld.current = false)}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        accessibilityLabel={props.accessibilityLabel}
        testID={props.testID}
        style={snapping.style}
        contentContainerStyle={[
          {gap},
          vertical ? {paddingVertical: inset} : {paddingHorizontal: inset},
        ]}>
        {Array.from({length: slots}, renderSlot)}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
