import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {deferred} from '@test/deferred';

import {askPermission} from '@/device/position';
import {rootNavigationRef} from '@/navigation/rootReference';
import store from '@/store/store';

import LocationOnboardingScreen from './LocationOnboardingScreen';

jest.mock('@/device/position', () => ({askPermission: jest.fn()}));

const Stack = createStackNavigator();
const Empty = () => null;

it('leaves a customer alone who enters the address while the question is open', async () => {
  const answer = deferred<boolean>();
  jest.mocked(askPermission).mockReturnValue(answer.promise);
  render(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigationRef}>
        <Stack.Navigator screenOptions={{animation: 'none'}}>
          <Stack.Screen name="LocationOnboardingScreen" component={LocationOnboardingScreen} />
          <Stack.Screen name="Common" component={Empty} />
          <Stack.Screen name="InitialLoading" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const route = () => rootNavigationRef.getRootState()?.routes[0]?.name;

  fireEvent.press(screen.getByRole('button', {name: 'Share Location'}));
  fireEvent.press(screen.getByRole('button', {name: 'Enter Address Manually'}));
  await waitFor(() => expect(route()).toBe('Common'));
  await act(async () => answer.resolve(true));
  // The storage is written before a page opens.
  await act(() => new Promise(resolve => setImmediate(resolve)));

  expect(route()).toBe('Common');
});
