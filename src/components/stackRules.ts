import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

/** What a stack takes as `UNSTABLE_router`: it may answer an action otherwise than the library. */
export type StackRule = <Action extends NavigationAction>(
  original: Router<State, Action>,
) => Partial<Router<State, Action>>;

type Target = {
  screen?: string;
  screenName?: string;
  params?: object;
  pop?: boolean;
  merge?: boolean;
};
type Opening = {
  type: string;
  payload: {name: string; params?: Target; pop?: boolean; merge?: boolean};
};

const isOpening = (action: NavigationAction): action is Opening =>
  action.type === 'NAVIGATE' || action.type === 'PUSH';

/** Several openings are done one after the other; none means that nothing happens, here or above. */
const onOpening =
  (change: (action: Opening, state: State) => Opening | Opening[]): StackRule =>
  original => ({
    getStateForAction(state, action, options) {
      if (!isOpening(action)) {
        return original.getStateForAction(state, action, options);
      }
      return [change(action, state)]
        .flat()
        .reduce<ReturnType<typeof original.getStateForAction>>(
          (changed, opening) =>
            changed && original.getStateForAction(changed as State, opening as never, options),
          state,
        );
    },
  });

/** What a second `navigate` to an open route means. */
export type Again = {
  again?: 'new' | 'back' | 'merge';
  id?: (params: never) => string | undefined;
};

/** A later page of a stack shows, or one that was opened alone. */
const isBeyondFirstPage = ({state: inner, params}: State['routes'][number]) =>
  (inner?.index ?? 0) > 0 ||
  ((params as Target | undefined)?.screen ?? inner?.routeNames?.[0]) !== inner?.routeNames?.[0];

/** The library would add a copy of the route unless it is the top one; each entry says otherwise. */
export const again = (screens: Partial<Record<string, Again>>): StackRule =>
  onOpening((action, state) => {
    const {name, params, pop} = action.payload;
    const {again: rule, id} = screens[name] ?? {};
    if (action.type === 'PUSH' || pop) {
      return action;
    }
    if (!rule) {
      // A stack that is named alone means its first page, and not the one that is open in it.
      const top = state.routes[state.index];
      return top?.name === name && !params?.screen && isBeyondFirstPage(top)
        ? {...action, type: 'PUSH'}
        : action;
    }
    if (rule === 'new') {
      const top = state.routes[state.index];
      const isTappedTwice =
        id && top?.name === name && id(top.params as never) === id(params as never);
      return isTappedTwice ? action : {...action, type: 'PUSH'};
    }
    return {...action, payload: {...action.payload, pop: true, merge: rule === 'merge'}};
  });

/**
 * For the root: opens a screen that is named without its stack, and ignores what does not exist, for
 * the back end names screens too.
 */
export const findStack = (
  stackOf: ReadonlyMap<string, string>,
  screensOf: ReadonlyMap<string, string[]>,
): StackRule =>
  onOpening((action, state) => {
    const {name, params} = action.payload;
    if (state.routeNames.includes(name)) {
      const screen = params?.screen;
      return screen === undefined || (screensOf.get(name)?.includes(screen) ?? true) ? action : [];
    }
    const stack = stackOf.get(name);
    return stack ? {...action, payload: {name: stack, params: {screen: name, params}}} : [];
  });

/** For the root: a tab that is not among those shown opens as a page over the tabs. */
export const openWithoutTab = (
  tabs: string,
  shownTabs: () => string[] | undefined,
  pages: Partial<Record<string, {name: string; params: Target}>>,
): StackRule =>
  onOpening(action => {
    const {name, params} = action.payload;
    const page = name === tabs && params?.screen ? pages[params.screen] : undefined;
    return page && !shownTabs()?.includes(params?.screen ?? '')
      ? [
          {...action, payload: {name: tabs}},
          {type: 'NAVIGATE', payload: page},
        ]
      : action;
  });

/** Stacks whose screens also open over the assistant's chat. */
export const IN_ASSISTANT: string[] = ['Common', 'Private', 'HospitalityNavigator'];

/** The same screen, over the chat. */
export const overChat = (navigatorName: string, screenName: string, params?: object) => ({
  name: 'MovaroAIDynamicModal',
  params: {navigatorName, screenName, params: {...params, isMovaroAI: true}},
});

/** A second tap on the same card, while its page is still coming. */
const isTappedTwice = ({payload: {name, params}}: Opening, {routes, index}: State) => {
  const top = routes[index];
  return (
    name === 'MovaroAIDynamicModal' &&
    top?.name === name &&
    !top.state?.index &&
    JSON.stringify(top.params) === JSON.stringify(params)
  );
};

/** For the root: what a page over the open chat leads to stays over it, though it was not told so. */
export const stayOverChat: StackRule = onOpening((action, state) => {
  const {name, params: {screen, params} = {}, pop} = action.payload;
  const isOverChat = state.routes.some(route => route.name === 'MovaroAIModal');
  const opening =
    isOverChat && !pop && screen && IN_ASSISTANT.includes(name)
      ? {...action, payload: overChat(name, screen, params)}
      : action;
  return isTappedTwice(opening, state) ? [] : opening;
});

/**
 * For the stack over the assistant's chat: what a screen there opens in one of the big stacks stays
 * over the chat too.
 */
export const stayInside: StackRule = onOpening((action, state) => {
  const {name, params: target = {}} = action.payload;
  const screen =
    name === 'MovaroAIDynamicModal'
      ? target.screenName
      : IN_ASSISTANT.includes(name)
        ? target.screen
        : undefined;
  if (screen === undefined || !state.routeNames.includes(screen)) {
    return action;
  }
  const {pop, merge} = target;
  return {
    ...action,
    payload: {name: screen, params: {...target.params, isMovaroAI: true} as Target, pop, merge},
  };
});

export const inOrder =
  (first: StackRule, second: StackRule): StackRule =>
  original =>
    first({...original, ...second(original)});
