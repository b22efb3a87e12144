import {useSyncExternalStore} from 'react';

import {rootNavigationRef} from '@/navigation/rootReference';

const subscribe = (onChange: () => void) => rootNavigationRef.addListener('state', onChange);

const openPages = () =>
  (rootNavigationRef.isReady() && rootNavigationRef.getRootState()?.routes) || [];

/** Whether the start is over. Nothing from outside covers the splash or the first-run questions. */
export const useHasHome = () =>
  useSyncExternalStore(subscribe, () => openPages().some(({name}) => name === 'Bottom'));

/** Whether nothing lies over the home tabs, such as the checkout that a guest has signed in for. */
export const useIsAtHome = () =>
  useSyncExternalStore(subscribe, () => openPages().at(-1)?.name === 'Bottom');
