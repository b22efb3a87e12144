import {
  createNavigationContainerRef,
  getFocusedRouteNameFromRoute,
  NavigationContainer,
  useNavigationState,
} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {createScreenTabs} from './screenTabs';

type Names = {One: undefined; Two: undefined};
const One = () => <Text>One</Text>;
const Two = () => <Text>Two</Text>;
const Tabs = createScreenTabs<Names>({One: {component: One}, Two: {component: Two}});
const Stack = createStackNavigator();

/** Hotels too draw something beside their tabs that depends on the open one. */
function Page() {
  const tab = useNavigationState(
    ({routes}) => routes[0] && getFocusedRouteNameFromRoute(routes[0]),
  );
  return (
    <>
      <Tabs />
      <Text>{`Beside ${tab}`}</Text>
    </>
  );
}

it('has only the page of the open tab in reach, also when another was open for a moment', () => {
  const root = createNavigationContainerRef<{Tabs: {screen: keyof Names}}>();
  render(
    <NavigationContainer ref={root}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = (...names: (keyof Names)[]) =>
    act(() => names.forEach(name => root.navigate('Tabs', {screen: name})));
  const inReach = () =>
    screen.queryAllByText(/^One|^Two/).map(({props}) => props.children as string);

  open('Two');
  open('One');
  open('Two', 'One');
  expect(inReach()).toEqual(['One']);
  open('Two');
  expect(inReach()).toEqual(['Two']);
  expect(screen.getByText('Beside Two')).toBeTruthy();
});
