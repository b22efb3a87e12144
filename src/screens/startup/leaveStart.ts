import {StackActions} from '@react-navigation/native';

import {rootNavigationRef} from '@/navigation/rootReference';

import type {FirstRoute} from './firstRoute';

/**
 * Puts a page in the place of the starting ones, also when something has opened over them already. A
 * second call, as by a double tap, finds them gone.
 */
export function leaveStart(next: FirstRoute) {
  const root = rootNavigationRef.getRootState();
  const start = root?.routes.find(({name}) => name === 'InitialLoading');
  if (start) {
    rootNavigationRef.dispatch({
      ...StackActions.replace(next.name, 'params' in next ? next.params : undefined),
      target: root?.key,
      source: start.key,
    });
  }
}
