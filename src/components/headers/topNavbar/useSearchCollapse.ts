import {useEffect, useEffectEvent, useState} from 'react';
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated';

import {onAppEvent} from '@/device/appEvents';

import type {TopNavbarProps} from './props';

// Apart, because the list jumps by the height that the header gives back.
const COLLAPSE_FROM = 120;
const EXPAND_BELOW = 20;
const TIMING = {duration: 200, easing: Easing.bezier(0.4, 0, 0.2, 1)};

/** Once the list has been scrolled a little, the search bar moves up into the title row. */
export function useSearchCollapse(eventName: TopNavbarProps['scrollEventName']) {
  const [isCollapsed, setCollapsed] = useState(false);
  /** 0 expanded, 1 collapsed. */
  const collapse = useSharedValue(0);

  const hideSearchBar = (isHidden: boolean) => {
    setCollapsed(isHidden);
    collapse.set(withTiming(isHidden ? 1 : 0, TIMING));
  };
  const onScroll = useEffectEvent((y: number) => {
    if (isCollapsed ? y < EXPAND_BELOW : y > COLLAPSE_FROM) {
      hideSearchBar(!isCollapsed);
    }
  });
  useEffect(() => eventName && onAppEvent(eventName, y => onScroll(y)), [eventName]);

  return {isCollapsed, collapse};
}
