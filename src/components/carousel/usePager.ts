import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import type {NativeScrollEvent, ScrollView} from 'react-native';
import type {SharedValue} from 'react-native-reanimated';

import {distanceOf, xOf} from '@/device/scrolling';

/** A view that has not moved for this long has come to rest. */
const REST_MS = 150;

type Options = {
  count: number;
  /** Copies of the last pages before the first, and of the first after the last: they close a loop. */
  copies: number;
  /** From one page to the next. */
  step: number;
  /** The farthest that the view scrolls. */
  range: number;
  isUpright: boolean;
  initialIndex: number;
  progress?: SharedValue<number>;
  onIndexChange?: (index: number) => void;
};

/** Keeps a scroll view and its current page together. Pages below 0 and from `count` on are copies. */
export function usePager(options: Options) {
  const {count, copies, step, range, isUpright, initialIndex, progress, onIndexChange} = options;
  const view = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The pages that pass on the way to one that was asked for are not current. */
  const isTravelling = useRef(false);
  /** In Arabic, Android tells that a new view was moved to its start. Nobody has turned to that page. */
  const hasLeftStart = useRef(false);
  const inReach = (wanted: number) => Math.max(-copies, Math.min(wanted, count - 1 + copies));
  const indexOf = (page: number) => (count > 0 ? ((page % count) + count) % count : 0);
  const [chosen, setChosen] = useState(initialIndex);
  const page = inReach(chosen);

  const show = (next: number) => {
    setChosen(next);
    if (indexOf(next) !== indexOf(page)) {
      onIndexChange?.(indexOf(next));
    }
  };
  const moveView = (to: number, animated: boolean) => {
    const distance = Math.min((to + copies) * step, range);
    view.current?.scrollTo(
      isUpright ? {y: distance, animated} : {x: xOf(distance, range), animated},
    );
  };
  const restSoon = (atRest: () => void) => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      isTravelling.current = false;
      atRest();
    }, REST_MS);
  };
  const goTo = (wanted: number, animated: boolean) => {
    isTravelling.current = true;
    restSoon(() => {});
    show(inReach(wanted));
    moveView(inReach(wanted), animated);
  };

  const onScroll = ({contentOffset}: NativeScrollEvent) => {
    const distance = isUpright ? contentOffset.y : distanceOf(contentOffset.x, range);
    hasLeftStart.current ||= distance > 1;
    if (!hasLeftStart.current) {
      return;
    }
    // Pages narrower than the view: the last one never reaches the start.
    const isAtEnd = range > 0 && distance >= range - 1;
    const position = isAtEnd ? count - 1 + copies : distance / step - copies;
    const nearest = inReach(Math.round(position));
    progress?.set(copies > 0 ? indexOf(position) : position);
    if (!isTravelling.current) {
      show(nearest);
    }
    restSoon(() => {
      if (nearest !== indexOf(nearest) && Math.abs(position - nearest) * step < 2) {
        setChosen(indexOf(nearest));
        moveView(indexOf(nearest), false);
      }
    });
  };

  const keepPage = () => moveView(page, false);
  const onNewMeasures = useEffectEvent(keepPage);
  useLayoutEffect(() => onNewMeasures(), [step, copies]);
  useEffect(() => () => clearTimeout(rest.current), []);

  return {view, page, indexOf, goTo, onScroll, keepPage};
}
