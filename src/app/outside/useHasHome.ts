import {useSyncExternalStore} from 'react';

import {rootNavigationRef} from '@/navigation/rootReference';

const subscribe = (onChange: () => void) => rootNavigationRef.addListener('state', onChange);

const hasHome = () =>
  rootNavigationRef.isReady() &&
  rootNavigationRef.getRootState()?.routes.some(({name}) => name === 'Bottom') === true;

/** Whether the start is over. Nothing from outside covers the splash or the first-run questions. */
export const useHasHome = () => useSyncExternalStore(subscribe, hasHome);
