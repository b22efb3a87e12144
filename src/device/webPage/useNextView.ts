import {useState} from 'react';

import {whenActive} from '../permissions/whenActive';

/** A page that is too much for the phone would end again and again. */
const MOST = 10;

/**
 * A phone ends pages to save memory, mostly while the customer is in another app, and what it leaves of them
 * is blank for good: only a new view can show one. `key` makes it, unless `onLost` knows better.
 */
export function useNextView(onLost?: () => void) {
  const [key, setKey] = useState(1);
  const next = () => setKey(last => Math.min(last + 1, MOST));
  const end = () => void whenActive().then(onLost ?? next);
  return {key, ends: {onRenderProcessGone: end, onContentProcessDidTerminate: end}};
}
