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
  params?: object;
  screenName?: string;
  pop?: boolean;
  merge?: boolean;
};
type Opening = {
  type: string;
  payload: {name: string; params?: Target; pop?: boolean; merge?: boolean};
};

const isOpening = (action: NavigationAction): action is Opening =>
  action.type === 'NAVIGATE' || action.type === 'PUSH';

/** Null as the change means: do nothing, and let no other stack try either. */
const onOpening =
  (change: (action: Opening, state: State) => Opening | null): StackRule =>
  original => ({
    getStateForAction(state, action, options) {
      const changed = isOpening(action) ? change(action, state) : action;
      return changed ? original.getStateForAction(state, changed as typeof action, options) : state;
    },
  });

/** What a second `navigate` to an open route means. */
export type Again = {
  again?: 'new' | 'back' | 'merge';
  id?: (params: never) => string | undefined;
};

/** The library would add a copy of the route unless it is the top one; each entry says otherwise. */
export const again = (screens: Partial<Record<string, Again>>): StackRule =>
  onOpening((action, state) => {
    const {name, params, pop} = action.payload;
    const {again: rule, id} = screens[name] ?? {};
    if (action.type === 'PUSH' || !rule || pop) {
      return action;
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
  stackOf: Partial<Record<string, string>>,
  screensOf: Partial<Record<string, string[]>>,
): StackRule =>
  onOpening((action, state) => {
    const {name, params} = action.payload;
    if (state.routeNames.includes(name)) {
      const screen = params?.screen;
      return screen === undefined || (screensOf[name]?.includes(screen) ?? true) ? action : null;
    }
    const stack = stackOf[name];
    return stack ? {...action, payload: {name: stack, params: {screen: name, params}}} : null;
  });

const INSIDE = ['Common', 'Private', 'HospitalityNavigator'];

/**
 * For the stack over the assistant's chat: what a screen there opens in one of the big stacks stays
 * over the chat too.
 */
export const stayInside: StackRule = onOpening((action, state) => {
  const {name, params: target = {}} = action.payload;
  const screen =
    name === 'MovaroAIDynamicModal'
      ? target.screenName
      : INSIDE.includes(name)
        ? target.screen
        : undefined;
  return screen !== undefined && state.routeNames.includes(screen)
    ? {
        ...action,
        payload: {
          name: screen,
          params: {...target.params, isMovaroAI: true} as Target,
          pop: target.pop,
          merge: target.merge,
        },
      }
    : action;
});

export const inOrder =
  (first: StackRule, second: StackRule): StackRule =>
  original =>
    first({...original, ...second(original)});
