import {CommonActions, StackActions} from '@react-navigation/native';

import type {RootRoute, StackLists} from '@/navigation/params';
import {rootNavigationRef} from '@/navigation/rootReference';

/**
 * Closes what lies over an open page, in its stack and over that stack, and gives the page new
 * params beside its old ones: `returnTo('Common', 'Cart', {takeAddress: true})`.
 */
export function returnTo<Root extends keyof StackLists, Screen extends keyof StackLists[Root]>(
  root: Root,
  screen: Screen,
  params?: Partial<StackLists[Root][Screen]>,
) {
  if (rootNavigationRef.isReady()) {
    rootNavigationRef.dispatch(
      CommonActions.navigate(root, {screen, params, pop: true, merge: true}, {pop: true}),
    );
  }
}

/** Closes every page but the home tabs, which stay as they are, and opens these over them. */
export function resetTo(...routes: RootRoute[]) {
  if (!rootNavigationRef.isReady()) {
    return;
  }
  const tabs = rootNavigationRef.getRootState()?.routes.find(({name}) => name === 'Bottom');
  const [first, ...others] = routes;
  const all = (
    first?.name === 'Bottom'
      ? [{...tabs, ...first}, ...others]
      : [tabs ?? {name: 'Bottom'}, ...routes]
  ) as {name: string}[];
  rootNavigationRef.resetRoot({index: all.length - 1, routes: all});
}

/** Closes the sign-in, however many of its pages are open: the customer is back where it began. */
export function leaveAuth() {
  const state = rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined;
  const auth = state?.routes.findLast(({name}) => name === 'Auth');
  if (auth) {
    rootNavigationRef.dispatch({...StackActions.pop(), source: auth.key, target: state?.key});
  }
}
