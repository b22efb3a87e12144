import {type RefObject, useEffect, useEffectEvent} from 'react';
import type {View} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';

import {useIsSeen} from '@/hooks/useIsSeen';
import {isInWindow} from '@/utils/sizing';

type Options = {
  frame: RefObject<View | null>;
  /** Nothing advances without it. */
  everyMs?: number;
  /** Each page gets its full time. */
  page: number;
  advance: () => void;
};

/** Turns the page at intervals, but only while somebody can see it. */
export function useAutoAdvance({frame, everyMs, page, advance}: Options) {
  const isSeen = useIsSeen();
  const wantsCalm = useReducedMotion();
  const advanceInSight = useEffectEvent(() =>
    frame.current?.measureInWindow((_x, y, _width, height) => {
      if (isInWindow(y, height)) {
        advance();
      }
    }),
  );
  useEffect(() => {
    if (!everyMs || !isSeen || wantsCalm) {
      return undefined;
    }
    const timer = setInterval(() => advanceInSight(), everyMs);
    return () => clearInterval(timer);
  }, [everyMs, isSeen, wantsCalm, page]);
}
