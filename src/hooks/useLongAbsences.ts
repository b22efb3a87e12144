import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useState} from 'react';
import {AppState} from 'react-native';

/** Shops open and close: after so long in the background, whatever a page lists is out of date. */
const LONG_MS = 30 * 60_000;

/**
 * Goes up when the customer has come back from so long in the background; on a covered page, when they come
 * to it. A list then asks anew, and keeps its old rows until the new ones are there.
 */
export function useLongAbsences(): number {
  const page = use(NavigationContext);
  const [absences, setAbsences] = useState(0);
  useEffect(() => {
    let leftAt = Infinity;
    let count = 0;
    // A covered list that is drawn again would draw further rows, which ask for more.
    const tell = () => (page?.isFocused() ?? true) && setAbsences(count);
    const changes = AppState.addEventListener('change', state => {
      const wasAwayFor = Date.now() - leftAt;
      // An iPhone is "inactive" on its way out, and also while its notices are pulled down.
      leftAt = state === 'background' ? Date.now() : Infinity;
      if (state !== 'background' && wasAwayFor >= LONG_MS) {
        count++;
        tell();
      }
    });
    const stop = page?.addListener('focus', tell);
    return () => {
      changes.remove();
      stop?.();
    };
  }, [page]);
  return absences;
}
