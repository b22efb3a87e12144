import {Dimensions} from 'react-native';

import {rootNavigationRef} from '@/navigation/rootReference';
import {restartSaved} from '@/store/restart';
import {SCREEN_WIDTH} from '@/utils/sizing';

/** Long enough for a hand that still drags the window's edge. */
const SETTLED_MS = 600;
/** So much is lost in the margins of a page. */
const UNNOTICED = 8;

/** Measured as at the start: `innerWidth` also shrinks when Safari enlarges the page, by fingers or by its menu. */
const isNarrowed = () => Dimensions.get('window').width < SCREEN_WIDTH - UNNOTICED;

const hasNothingToLose = () =>
  rootNavigationRef.isReady() &&
  rootNavigationRef.getRootState()?.routes.every(({name}) => name === 'Bottom') &&
  !document.querySelector('[role=dialog], dialog[open]');

/**
 * Styles keep the measures of the start, so a window that has become narrower needs a new start. It
 * waits until only the home tabs are open. Scaling the column instead would mislead the lists, which
 * measure their rows on the screen.
 */
export function followNarrowedWindow() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    clearTimeout(timer);
    timer = setTimeout(() => isNarrowed() && hasNothingToLose() && void restartSaved(), SETTLED_MS);
  };
  window.addEventListener('resize', look);
  const stopFollowing = rootNavigationRef.addListener('state', look);
  return () => {
    clearTimeout(timer);
    window.removeEventListener('resize', look);
    stopFollowing();
  };
}
