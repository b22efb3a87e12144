import type {NavigationAction} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {render} from '@testing-library/react-native';
import type {ComponentProps, ReactElement} from 'react';
import {Provider} from 'react-redux';

import {rootNavigationRef} from '@/navigation/rootReference';
import {updateAuthToken} from '@/store/auth/authSlice';
import {createAppStore} from '@/store/store';

import {FeedbackRoot} from './FeedbackRoot';

const Stack = createStackNavigator();

type Options = {
  /** The id of a customer of the town who has signed in; otherwise a guest. */
  customer?: number;
};

/** Draws an element as the only screen of an app. `asked` collects the pages that it wants opened. */
export function renderOnScreen(element: ReactElement, {customer}: Options = {}) {
  const {store} = createAppStore();
  store.dispatch(updateAuthToken(customer ? `t-${customer}` : null));
  const asked: NavigationAction[] = [];
  const app = (shown: ReactElement) => (
    <Provider store={store}>
      <FeedbackRoot
        ref={rootNavigationRef as ComponentProps<typeof FeedbackRoot>['ref']}
        onUnhandledAction={action => asked.push(action)}>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="Test">{() => shown}</Stack.Screen>
        </Stack.Navigator>
      </FeedbackRoot>
    </Provider>
  );
  const {rerender} = render(app(element));
  return {store, asked, redraw: (next: ReactElement) => rerender(app(next))};
}
