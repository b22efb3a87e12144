import {type BottomTabBarProps, createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import type {ParamListBase} from '@react-navigation/native';
import {type ComponentType, type ReactNode, Suspense} from 'react';

import {PageLoading} from './PageLoading';
import type {Entry, Screens} from './screenStack';

const noBar = () => null;

/** The tabs of a vertical, from their table. Back leaves them, whichever tab was opened. */
export function createScreenTabs<List extends ParamListBase>(
  screens: Screens<List>,
  tabBar: (props: BottomTabBarProps) => ReactNode = noBar,
) {
  const Tabs = createBottomTabNavigator();
  const entries = Object.entries<Entry<object>>(screens as Record<string, Entry<object>>);

  return function ScreenTabs() {
    return (
      <Tabs.Navigator
        backBehavior="none"
        screenOptions={{headerShown: false}}
        screenLayout={({children}) => <Suspense fallback={<PageLoading />}>{children}</Suspense>}
        tabBar={tabBar}>
        {entries.map(([name, {component, initialParams}]) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={component as ComponentType}
            initialParams={initialParams}
          />
        ))}
      </Tabs.Navigator>
    );
  };
}
