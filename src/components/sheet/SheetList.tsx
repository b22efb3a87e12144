import {GestureDetector} from 'react-native-gesture-handler';
import {useAnimatedReaction, useSharedValue} from 'react-native-reanimated';

import {List, type ListProps} from '@/components/List';

import {useSheetScroller} from './SheetScroll';

export type SheetListProps<Item> = Omit<
  ListProps<Item>,
  'horizontal' | 'scrollOffset' | 'scrollView' | 'bounces' | 'onRefresh' | 'refreshing'
>;

/** An upright `List` in a sheet with a `height`; pulled down at its top, it takes the sheet along. */
export function SheetList<Item>(props: SheetListProps<Item>) {
  const {native, view, follow} = useSheetScroller();
  const scrollOffset = useSharedValue(0);
  useAnimatedReaction(() => scrollOffset.get(), follow);
  return (
    <GestureDetector gesture={native} touchAction="pan-y">
      <List {...props} scrollView={view} scrollOffset={scrollOffset} bounces={false} />
    </GestureDetector>
  );
}
