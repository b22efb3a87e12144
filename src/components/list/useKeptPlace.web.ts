import {useRef} from 'react';

import type {RecyclerRef} from './recyclerProps';

/** Rows that came while the page was covered are measured first, and push each other about. */
const PATIENCE_FRAMES = 180;
const SETTLED_FRAMES = 20;

/**
 * When the rows of a list have changed while its page was not displayed, the package begins at the
 * top again. This brings the customer back to where they were, unless they scroll by themselves.
 */
export function useKeptPlace() {
  const list = useRef<RecyclerRef>(null);
  const offset = useRef(0);
  const place = useRef(0);
  const wanted = useRef<number>(undefined);

  function seek(framesLeft: number, settledFor: number) {
    const to = wanted.current;
    if (to === undefined || framesLeft === 0 || settledFor === SETTLED_FRAMES) {
      wanted.current = undefined;
      return;
    }
    const isThere = Math.abs(offset.current - to) <= 1;
    if (!isThere) {
      void list.current?.scrollToOffset({offset: to, animated: false});
    }
    requestAnimationFrame(() => seek(framesLeft - 1, isThere ? settledFor + 1 : 0));
  }

  return {
    hold: (own: RecyclerRef | null) => void (list.current = own),
    /**
     * For each movement. The browser sends a list that shows again to its top, and may tell so before
     * it tells the layout: until then the page counts as away.
     */
    note: (to: number, isAway: boolean) => {
      offset.current = to;
      if (!isAway && wanted.current === undefined) {
        place.current = to;
      }
    },
    stop: () => void (wanted.current = undefined),
    returnToPlace: () => {
      if (wanted.current === undefined) {
        wanted.current = place.current;
        seek(PATIENCE_FRAMES, 0);
      }
    },
  };
}
