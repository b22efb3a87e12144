import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import type {ListRef} from '@/components/List';
import {onAppEvent} from '@/device/appEvents';
import {useAnimatedList} from '@/screens/vendorPage/menu/model/AnimatedListProvider';
import {EVENT_NAMES} from '@/screens/vendorPage/menu/model/constants';

/** What both lists of the page need to move themselves. The one in view answers `scrollToTop`. */
export function useListHandle() {
  const navigation = useNavigation();
  const {scrollOffset} = useAnimatedList();
  const list = useRef<ListRef>(null);
  /** The height of the main header: at this offset the strip has reached the bar. */
  const stripOffset = useRef(0);

  /** For new rows under the same strip: it stays where it is, and they begin at their first. */
  function showFirstRows() {
    if (scrollOffset.get() > stripOffset.current) {
      list.current?.scrollToOffset({offset: stripOffset.current, animated: false});
    }
  }

  // The event's own offset is that of a lower header than ours.
  const answer = useEffectEvent(() => navigation.isFocused() && showFirstRows());
  useEffect(() => onAppEvent(EVENT_NAMES.PRODUCT_LIST_SCROLL_TO_TOP, () => answer()), []);

  return {
    list,
    stripOffset,
    onHeaderLayout: ({nativeEvent}: LayoutChangeEvent) => {
      stripOffset.current = nativeEvent.layout.height;
    },
    showFirstRows,
  };
}

export type ListHandle = ReturnType<typeof useListHandle>;
