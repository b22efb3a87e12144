import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Pressable} from 'react-native';

import {useGoBack} from './useGoBack';

const Stack = createStackNavigator();

function Back() {
  return <Pressable accessibilityRole="button" accessibilityLabel="Back" onPress={useGoBack()} />;
}

it('leaves one page, however fast the second tap', () => {
  const app = createNavigationContainerRef();
  render(
    <NavigationContainer
      ref={app}
      initialState={{routes: [{name: 'Menu'}, {name: 'Basket'}, {name: 'Checkout'}]}}>
      <Stack.Navigator screenOptions={{animation: 'none'}}>
        {['Menu', 'Basket', 'Checkout'].map(name => (
          <Stack.Screen key={name} name={name} component={Back} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const back = screen.getAllByRole('button', {name: 'Back'}).at(-1)!;
  act(() => {
    fireEvent.press(back);
    fireEvent.press(back);
  });
  expect(app.getCurrentRoute()?.name).toBe('Basket');
});
