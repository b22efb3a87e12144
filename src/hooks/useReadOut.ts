import {useEffect} from 'react';
import {Platform} from 'react-native';

import {readOut} from '@/device/screenReader';

/** A form tells at once of every field that is empty, in the same words: they are said once. */
let justSaid = '';

/**
 * Lets a screen reader say what comes up unasked. A browser's does so with alerts and live regions, Android's
 * with live regions only, an iPhone's with neither.
 */
export function useReadOut(words: string, isInLiveRegion = false) {
  const isHeard = Platform.OS === 'web' || (Platform.OS === 'android' && isInLiveRegion);
  useEffect(() => {
    if (words && !isHeard && (isInLiveRegion || words !== justSaid)) {
      readOut(words);
      justSaid = words;
      void Promise.resolve().then(() => (justSaid = ''));
    }
  }, [words, isHeard, isInLiveRegion]);
}
