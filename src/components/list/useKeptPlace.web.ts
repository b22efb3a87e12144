import {useRef} from 'react';

import type {RecyclerRef} from './recyclerProps';

/** Rows that came while the page was covered are measured first, and the list grows. */
const TRIES = 30;

/**
 * When the rows of a list have changed while its page was not displayed, the package begins at the
 * top again. This brings the customer back to where they were, unless they scroll by themselves.
 */
export function useKeptPlace() {
  const list = useRef<RecyclerRef>(null);
  const place = useRef(0);
  const wanted = useRef<number>(undefined);

  function seek(triesLeft = TRIES) {
    const offset = wanted.current;
    if (offset === undefined || triesLeft === 0) {
      wanted.current = undefined;
      return;
    }
    void list.current?.scrollToOffset({offset, animated: false});
    requestAnimationFrame(() => seek(triesLeft - 1));
  }

  return {
    list,
    /** For each movement while the page shows. */
    note(offset: number) {
      if (wanted.current === undefined) {
        place.current = offset;
      }
    },
    stop: () => void (wanted.current = undefined),
    returnToPlace() {
      wanted.current = place.current;
      seek();
    },
  };
}
