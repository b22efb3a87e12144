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
  const wanted = useRef<number>(undefined);

  function seek(framesLeft: number, settledFor: number) {
    const place = wanted.current;
    if (place === undefined || framesLeft === 0 || settledFor === SETTLED_FRAMES) {
      wanted.current = undefined;
      return;
    }
    const isThere = Math.abs(offset.current - place) <= 1;
    if (!isThere) {
      void list.current?.scrollToOffset({offset: place, animated: false});
    }
    requestAnimationFrame(() => seek(framesLeft - 1, isThere ? settledFor + 1 : 0));
  }

  return {
    hold: (own: RecyclerRef | null) => void (list.current = own),
    /** For each movement while the page shows. */
    note: (to: number) => void (offset.current = to),
    stop: () => void (wanted.current = undefined),
    returnToPlace: () => {
      const isSeeking = wanted.current !== undefined;
      wanted.current ??= offset.current;
      if (!isSeeking) {
        seek(PATIENCE_FRAMES, 0);
      }
    },
  };
}
