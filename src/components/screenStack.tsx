import type {ParamListBase} from '@react-navigation/native';
import {createStackNavigator, type StackNavigationOptions} from '@react-navigation/stack';
import {type ComponentType, type ReactNode, Suspense, useLayoutEffect, useRef} from 'react';

import {guardSecondPress} from '@/utils/secondPress';

import {PageBoundary} from './PageBoundary';
import {PageLoading} from './PageLoading';
import {again, inOrder, type StackRule} from './stackRules';

export type Entry<Params> = {
  /** Usually `lazyPage(() => import(…))`: in the browser each screen is a file of its own. */
  component: ComponentType<never>;
  initialParams?: Partial<NonNullable<Params>>;
  options?: StackNavigationOptions;
  /** A second `navigate` opens another one, returns to the open one, or does so and merges params. */
  again?: 'new' | 'back' | 'merge';
  /** One route for each id. With 'new' it only stops a double tap. */
  id?: (params: NonNullable<Params>) => string | undefined;
  signIn?: true;
  /** May be opened from outside: gives the checked params, or null. */
  accept?: (given: Record<string, unknown>) => Params | null;
};

export type Screens<List> = {[Name in keyof List]-?: Entry<List[Name]>};

type Settings = {
  options?: StackNavigationOptions;
  /** Looks at each opening before the entries' own rules do. */
  rule?: StackRule;
  /** The first screen also gets what the stack itself was opened with. */
  passesParams?: true;
};

/** Only the first page gets these: a later one of the same name would inherit `initialParams`. */
const openWith =
  (params: object | undefined): StackRule =>
  original => ({
    getInitialState(options) {
      const state = original.getInitialState(options);
      const routes = state.routes.map(route => ({...route, params: {...route.params, ...params}}));
      return {...state, routes};
    },
  });

const idOf = ({id, again: rule}: Entry<object>) =>
  id && rule !== 'new' ? ({params}: {params?: object}) => id(params ?? {}) : undefined;

/** In a browser a card would grow with its page, and nothing in it could scroll. */
const framed = (own?: StackNavigationOptions, ofStack?: StackNavigationOptions) => [
  {flex: 1},
  own?.cardStyle ?? ofStack?.cardStyle,
];

/** Whatever page comes up by a press may have something to press at the same place. */
function OpenPages({inFront, children}: {inFront?: string; children: ReactNode}) {
  const before = useRef(inFront);
  useLayoutEffect(() => {
    if (before.current !== inFront) {
      before.current = inFront;
      guardSecondPress();
    }
  }, [inFront]);
  return children;
}

/** A stack without headers from its table of screens. It starts on the first one, or on `initialRouteName`. */
export function createScreenStack<List extends ParamListBase>(
  screens: Screens<List>,
  {options, rule, passesParams}: Settings = {},
) {
  const Stack = createStackNavigator();
  const entries = Object.entries(screens as Record<string, Entry<object>>);
  const [firstName] = entries[0] ?? [];
  const ownRule = again(screens as Record<string, Entry<never>>);
  const router = rule ? inOrder(rule, ownRule) : ownRule;

  type Props = {
    route?: {params?: {screen?: string}};
    initialRouteName?: keyof List & string;
    /** Of the screen that `initialRouteName` names. */
    openingParams?: object;
  };

  return function ScreenStack({route, initialRouteName, openingParams}: Props) {
    const passed = passesParams && !route?.params?.screen ? route?.params : undefined;
    return (
      <Stack.Navigator
        initialRouteName={initialRouteName}
        // Without a presentation of its own, a card above a modal would become a modal.
        screenOptions={{
          headerShown: false,
          presentation: 'card',
          animation: 'slide_from_right',
          ...options,
        }}
        layout={({state, children}) => (
          <OpenPages inFront={state.routes[state.index]?.key}>{children}</OpenPages>
        )}
        screenLayout={({children, options: {presentation}}) => (
          <PageBoundary>
            <Suspense fallback={presentation === 'transparentModal' ? null : <PageLoading />}>
              {children}
            </Suspense>
          </PageBoundary>
        )}
        UNSTABLE_router={original => ({...router(original), ...openWith(openingParams)(original)})}>
        {entries.map(([name, entry]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={entry.component as ComponentType}
            options={{...entry.options, cardStyle: framed(entry.options, options)}}
            initialParams={{...entry.initialParams, ...(name === firstName && passed)}}
            getId={idOf(entry)}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
