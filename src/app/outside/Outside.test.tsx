import {StackActions} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {Provider} from 'react-redux';

import {reportsIn} from '@dev-backend/town/outside';
import {getWorld} from '@dev-backend/world';
import {FeedbackRoot} from '@test/FeedbackRoot';

import {CustomText} from '@/components/CustomText';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {OutsideEvent} from '@/records/outside';
import InAppStoryService from '@/services/stories/InAppStoryService';
import {clearToast, setToast} from '@/store/app/appSlice';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {signedOut} from '@/store/auth/signedOut';
import {setUpdateSheetDue, setWelcomeDue} from '@/store/modal/modalSlice';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import store from '@/store/store';

import {handleUrl} from './links';
import {Outside} from './Outside';

const world = getWorld('default');
const Stack = createStackNavigator();

const send = (event: OutsideEvent) => act(async () => void world.signals.emit('outside', event));
const open = (url: string) => act(() => handleUrl({url, isFromBackground: true}));
const asked = () => store.getState().services.notificationFlow;

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  store.dispatch(updateNotificationFlow(null));
  render(
    <Provider store={store}>
      <FeedbackRoot ref={rootNavigationRef as ComponentProps<typeof FeedbackRoot>['ref']}>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="Bottom">{() => <CustomText>Home</CustomText>}</Stack.Screen>
          <Stack.Screen name="Common">{() => <CustomText>Checkout</CustomText>}</Stack.Screen>
        </Stack.Navigator>
        <Outside />
      </FeedbackRoot>
    </Provider>,
  );
});

it('hands a notice and a link to the home tabs', async () => {
  await send({kind: 'notice', title: 'Lunch?', body: 'Half price', data: {vendor_id: '1001'}});
  expect(asked()).toEqual({GoToProductList: true, Details: {vendor_id: 1001}});

  await open('https://movaro.app/menu?platform_id=5&utm_source=sms');
  expect(asked()).toEqual({Details: {platform_id: 5}});
  await waitFor(() =>
    expect(store.getState().services.utmParams).toMatchObject({utm_source: 'sms'}),
  );

  // How a payment page reports its end.
  await open('kelvadi://?order_id=7');
  expect(asked()).toEqual({Details: {platform_id: 5}});
  expect(store.getState().services.utmParams).toMatchObject({utm_source: 'sms'});
});

it('shows a message until the customer follows it', async () => {
  await send({
    kind: 'message',
    title: 'Free delivery',
    text: 'Until midnight',
    button_text: 'Order now',
    url: 'kelvadi://open?open_cart=1',
  });
  fireEvent.press(await screen.findByRole('button', {name: 'Order now'}));
  await waitFor(() => expect(asked()).toEqual({open_cart: true, Details: {}}));
  expect(screen.queryByText('Free delivery')).toBeNull();
});

it('reads a story, counts the answer and leaves by its link', async () => {
  await act(() => InAppStoryService.showStory('welcome'));
  await screen.findByText('Good to have you here');
  fireEvent.press(screen.getByRole('button', {name: 'Next'}));
  fireEvent.press(screen.getByRole('button', {name: 'Next'}));
  fireEvent.press(screen.getByRole('radio', {name: 'Groceries'}));
  expect(reportsIn(world)).toContainEqual(
    expect.objectContaining({
      service: 'events',
      name: 'in_app_story_vote',
      properties: expect.objectContaining({story_id: 'welcome', selectedIndex: '1'}),
    }),
  );

  await act(() => InAppStoryService.showStory('coffee'));
  fireEvent.press(await screen.findByRole('button', {name: 'Find a café'}));
  await waitFor(() => expect(asked()).toEqual({Details: {platform_id: 112}}));
  expect(screen.queryByText(/the ninth is free/)).toBeNull();
});

it('holds a story back until the update sheet and the welcome pages have gone', async () => {
  act(() => void store.dispatch(setUpdateSheetDue(true)));
  await act(() => InAppStoryService.showStory('welcome'));
  expect(screen.queryByText('Good to have you here')).toBeNull();
  act(() => {
    store.dispatch(setWelcomeDue(true));
    store.dispatch(setUpdateSheetDue(false));
  });
  expect(screen.queryByText('Good to have you here')).toBeNull();

  act(() => void store.dispatch(setWelcomeDue(false)));
  await screen.findByText('Good to have you here');
  await act(() => InAppStoryService.closeStoryReader());
});

it('greets a customer who has signed in for a checkout once they are back at home', async () => {
  act(() => rootNavigationRef.dispatch(StackActions.push('Common')));
  act(() => {
    store.dispatch(updateAuthToken('t-101'));
    store.dispatch(updateUserData({id: 101}));
  });
  await waitFor(() => expect(InAppStoryService.currentUserId).toBe('101'));
  expect(InAppStoryService.onboardingAttempted).toBe(false);

  act(() => rootNavigationRef.goBack());
  await screen.findByText('Good to have you here', {}, {timeout: 5000});
  await act(() => InAppStoryService.closeStoryReader());
  act(() => void store.dispatch(signedOut()));
});

it('gives each toast its own second', async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  act(() => void store.dispatch(setToast({text1: 'First'})));
  pass(1000);
  act(() => void store.dispatch(setToast({text1: 'Second', type: 'error'})));
  pass(1000);
  expect(screen.getByRole('alert', {name: 'Second'})).toBeTruthy();
  pass(500);
  expect(screen.queryByRole('alert')).toBeNull();
  jest.useRealTimers();
  act(() => void store.dispatch(clearToast()));
});
