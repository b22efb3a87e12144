import {StackActions} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {View} from 'react-native';

import {rootNavigationRef} from '@/navigation/rootReference';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updateAuthToken} from '@/store/auth/authSlice';

import {allowBaskets} from './carts';
import {renderOnScreen} from './renderOnScreen';

const Stack = createStackNavigator();
const Home = () => <View />;

/** An app of these pages, with the town's flags and empty carts. */
export async function startWithPages(pages: Record<string, ComponentType>, customer?: number) {
  const app = renderOnScreen(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      {Object.entries({Home, ...pages}).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>,
  );
  await act(() => allowBaskets(app.store));
  act(() => void app.store.dispatch(updateAuthToken(customer ? `t-${customer}` : null)));
  const recorded = jest.spyOn(AnalyticService, 'recordEvent').mockClear();
  return {
    ...app,
    /** The properties of each event of that name. */
    events: (name: string) =>
      recorded.mock.calls.filter(call => call[0] === name).map(call => call[2]),
  };
}

export const push = (name: string, params: object) =>
  act(async () => rootNavigationRef.dispatch(StackActions.push(name, params)));

export const goBack = () => act(async () => rootNavigationRef.goBack());
