import {type BottomTabBarProps, createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import type {ParamListBase} from '@react-navigation/native';
import type {ComponentType, ReactNode} from 'react';

import type {Entry, Screens} from './screenStack';
import {TabPage, tabsLayout} from './TabPage';

type Props = {
  /** A bar that floats over the screens. Without one only the screens themselves lead to the others. */
  tabBar?: (props: BottomTabBarProps) => ReactNode;
  /** Back leads to the first tab before it leaves them; otherwise it leaves them from every tab. */
  returnsToFirst?: boolean;
};

const noBar = () => null;

/** The tabs of a vertical, from their table. */
export function createScreenTabs<List extends ParamListBase>(screens: Screens<List>) {
  const Tabs = createBottomTabNavigator();
  const entries = Object.entries<Entry<object>>(screens as Record<string, Entry<object>>);

  return function ScreenTabs({tabBar, returnsToFirst = tabBar !== undefined}: Props) {
    return (
      <Tabs.Navigator
        backBehavior={returnsToFirst ? 'firstRoute' : 'none'}
        screenOptions={{headerShown: false, ...(!tabBar && {tabBarStyle: {height: 0}})}}
        layout={tabsLayout}
        screenLayout={({route, children}) => <TabPage route={route}>{children}</TabPage>}
        tabBar={tabBar ?? noBar}>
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
