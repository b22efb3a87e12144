import {useEffect, useRef} from 'react';

import {useIsSeen} from '@/hooks/useIsSeen';
import {usePresence} from '@/hooks/usePresence';

/**
 * Keeps commands from opening a page over one that the customer has gone on to meanwhile. What a command
 * has opened itself is no such page.
 */
export function useOwnPages() {
  const isPresent = usePresence();
  const isSeen = useIsSeen();
  const isCoveredByOwn = useRef(false);
  useEffect(() => {
    if (isSeen) {
      isCoveredByOwn.current = false;
    }
  }, [isSeen]);
  return {
    mayOpen: () => isPresent() || isCoveredByOwn.current,
    /** To be called right after a command has opened a page. */
    noteOpened: () => void (isCoveredByOwn.current = !isPresent()),
  };
}
export type OwnPages = ReturnType<typeof useOwnPages>;
