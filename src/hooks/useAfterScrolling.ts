import {useEffect, useState} from 'react';

import {afterScrolling} from '@/device/scrolling';

/**
 * Follows `isWanted`, but turns true only once the page rests. For what is costly to start, such as
 * a map or a video in a list: under a fast finger it is gone again before it has begun.
 */
export function useAfterScrolling(isWanted = true) {
  const [hasRested, setHasRested] = useState(false);
  useEffect(() => {
    if (!isWanted) {
      return undefined;
    }
    let isCurrent = true;
    void afterScrolling().then(() => isCurrent && setHasRested(true));
    return () => {
      isCurrent = false;
      setHasRested(false);
    };
  }, [isWanted]);
  return isWanted && hasRested;
}
