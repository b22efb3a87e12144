import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import type {ParamListBase} from '@react-navigation/native';
import {type ComponentType, Suspense} from 'react';

import {PageBoundary} from './PageBoundary';
import {PageLoading} from './PageLoading';
import type {Entry, Screens} from './screenStack';

const noBar = () => null;

/** The tabs of a vertical, from their table. Back leaves them, whichever tab was opened. */
export function createScreenTabs<List extends ParamListBase>(screens: Screens<List>) {
  const Tabs = createBottomTabNavigator();
  const entries = Object.entries<Entry<object>>(screens as Record<string, Entry<object>>);

  return function ScreenTabs() {
    return (
      <Tabs.Navigator
        backBehavior="none"
        screenOptions={{headerShown: false, tabBarStyle: {height: 0}}}
        screenLayout={({children}) => (
          <PageBoundary>
            <Suspense fallback={<PageLoading />}>{children}</Suspense>
          </PageBoundary>
        )}
        tabBar={noBar}>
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
