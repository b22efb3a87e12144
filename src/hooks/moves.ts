import {CommonActions, StackActions} from '@react-navigation/native';

import {IN_ASSISTANT, overChat} from '@/components/stackRules';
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

/**
 * Closes every page but the home tabs, which stay as they are, and opens these over them. What was bought in
 * the assistant's chat opens over the chat, which stays too.
 */
export function resetTo(...routes: RootRoute[]) {
  if (!rootNavigationRef.isReady()) {
    return;
  }
  const open = rootNavigationRef.getRootState()?.routes ?? [];
  const tabs = open.find(({name}) => name === 'Bottom') ?? {name: 'Bottom'};
  const chat = open.find(({name}) => name === 'MovaroAIModal');
  const [first, ...others] = routes;
  const all = first?.name === 'Bottom' ? [{...tabs, ...first}, ...others] : [tabs, ...routes];
  const last = chat && openOverChat(all.at(-1));
  const kept = (last ? [all[0], chat, last] : all) as {name: string}[];
  rootNavigationRef.resetRoot({index: kept.length - 1, routes: kept});
}

function openOverChat(route?: {name: string; params?: object}) {
  const {screen, params}: {screen?: string; params?: object} = route?.params ?? {};
  return route && screen && IN_ASSISTANT.includes(route.name)
    ? overChat(route.name, screen, params)
    : undefined;
}

/** The chat, or a page that the assistant has opened, is among the open pages. */
export const isAssistantOpen = () =>
  rootNavigationRef.isReady() &&
  (rootNavigationRef.getRootState()?.routes ?? []).some(
    ({name}) => name === 'MovaroAIModal' || name === 'MovaroAIDynamicModal',
  );

/** Closes every page that the assistant has opened: the customer is back where they asked. */
export function leaveAssistantPages() {
  const state = rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined;
  const stays = state?.routes.findLastIndex(({name}) => name !== 'MovaroAIDynamicModal') ?? 0;
  const count = (state?.routes.length ?? 0) - 1 - stays;
  if (state && count > 0) {
    rootNavigationRef.dispatch({...StackActions.pop(count), target: state.key});
  }
}

/** Closes the sign-in, however many of its pages are open: the customer is back where it began. */
export function leaveAuth() {
  const state = rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined;
  const auth = state?.routes.findLast(({name}) => name === 'Auth');
  if (auth) {
    rootNavigationRef.dispatch({...StackActions.pop(), source: auth.key, target: state?.key});
  }
}
