import {
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import {act, render} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {Navigation} from '@/navigation/Navigation';
import {rootNavigationRef} from '@/navigation/rootReference';
import {rootScreens} from '@/navigation/rootScreens';
import {stacks} from '@/navigation/stacks';
import AnalyticService from '@/services/analytics/AnalyticService';
import {splashScreenAction} from '@/store/splash/splashRequests';
import {createAppStore} from '@/store/store';

const Empty = () => null;
const tables = [
  ...Object.values(stacks),
  Object.fromEntries(Object.entries(rootScreens).filter(([root]) => !(root in stacks))),
];
tables.flatMap(table => Object.values(table)).forEach(entry => (entry.component = Empty));

type State = NavigationState | PartialState<NavigationState>;

const written = ({routes, index, type}: State): string =>
  (type === 'tab' ? routes.slice(index, (index ?? 0) + 1) : routes)
    .map(({name, state}) => (state ? `${name}(${written(state)})` : name))
    .join(' ');

afterEach(() => {
  jest.useRealTimers();
});

/**
 * All routes of the app without what they show, started on the home tabs. Time stands still from then
 * on; `go` moves it.
 */
export async function openEmptyApp() {
  const {store} = createAppStore();
  await AnalyticService.initConfig();
  await store.dispatch(splashScreenAction({}));
  jest.useFakeTimers();
  render(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigationRef} initialState={{routes: [{name: 'Bottom'}]}}>
        <Navigation />
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

/** Does one step after another, each when the page of the one before has settled. */
export async function go(...steps: (() => unknown)[]) {
  for (const step of steps) {
    await act(async () => {
      step();
      await jest.advanceTimersByTimeAsync(1000);
    });
  }
}

/** The open routes, such as "Bottom(Home) Common(VendorDetails Cart)"; of tabs only the open one. */
export function openRoutes(): string {
  const state = rootNavigationRef.getRootState();
  return state ? written(state) : '';
}
