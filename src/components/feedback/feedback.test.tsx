import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useEffect} from 'react';
import {AccessibilityInfo, DeviceEventEmitter, Platform, StyleSheet} from 'react-native';
import {Provider} from 'react-redux';

import {FeedbackRoot} from '@test/FeedbackRoot';

import {CustomText} from '@/components/CustomText';
import {PageFooter} from '@/components/PageFooter';
import {closeSheets} from '@/components/sheet/openSheets';
import store from '@/store/store';

import {useCustomModal, useModalizeAlert, usePopUpAlert, useSnackbar} from '.';

type Feedback = ReturnType<typeof useAll>;

const useAll = () => ({
  popUp: usePopUpAlert(),
  notices: useSnackbar(),
  alertSheet: useModalizeAlert(),
  sheet: useCustomModal(),
});

const Stack = createStackNavigator();

/** Opens an app on its second page, and gives the accessors that the page has. */
function openApp() {
  let feedback: Feedback | undefined;
  const Page = () => {
    const all = useAll();
    useEffect(() => {
      feedback = all;
    });
    return (
      <PageFooter>
        <CustomText>Checkout</CustomText>
      </PageFooter>
    );
  };
  render(
    <Provider store={store}>
      <FeedbackRoot initialState={{routes: [{name: 'Home'}, {name: 'Checkout'}]}}>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="Home">
            {() => (
              <PageFooter>
                <CustomText>Welcome</CustomText>
              </PageFooter>
            )}
          </Stack.Screen>
          <Stack.Screen name="Checkout" component={Page} />
        </Stack.Navigator>
      </FeedbackRoot>
    </Provider>,
  );
  return feedback!;
}

const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an alert replaces the one that shows, without dismissing it', () => {
  const {popUp} = openApp();
  const onDismiss = jest.fn();
  act(() => popUp.openAlert({title: 'Clear cart?', onDismiss}));
  act(() => popUp.openAlert({message: 'Only a message'}));

  expect(screen.getByText('Only a message')).toBeOnTheScreen();
  expect(screen.queryByText('Clear cart?')).toBeNull();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('a button is busy until its action has settled, also when it fails', async () => {
  const {popUp} = openApp();
  let fail = () => {};
  const onPress = () => new Promise((_, reject) => (fail = () => reject(new Error('Refused'))));
  const button = () => screen.getByRole('button', {name: 'Yes'});

  act(() =>
    popUp.openAlert({title: 'Sure?', buttons: [{label: 'Yes', withLoading: true, onPress}]}),
  );
  const pressed: unknown = fireEvent.press(button());
  expect(button()).toBeBusy();
  fail();
  await act(() => expect(pressed).rejects.toThrow('Refused'));
  expect(button()).not.toBeBusy();
});

test('back closes the sheet first, then the page', () => {
  const {sheet} = openApp();
  act(() => sheet.openModal({title: 'Sort by', children: <CustomText>Price</CustomText>}));
  expect(screen.getByText('Price')).toBeOnTheScreen();

  pressBack();
  pass(500);
  expect(screen.queryByText('Price')).toBeNull();
  expect(screen.getByText('Checkout')).toBeOnTheScreen();

  pressBack();
  pass(500);
  expect(screen.queryByText('Checkout')).toBeNull();
});

test('back neither closes a sheet that waits for an answer nor leaves its page', () => {
  const {alertSheet} = openApp();
  const onDismiss = jest.fn();
  act(() => alertSheet.openAlert({subtitle: 'Rated', nonDismissible: true, onDismiss}));
  pressBack();
  pass(500);
  expect(screen.getByText('Rated')).toBeOnTheScreen();

  act(() => {
    alertSheet.closeAlert();
    alertSheet.closeAlert();
  });
  pass(500);
  expect(screen.queryByText('Rated')).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test.each([
  ['closes a sheet that has a cross', 'Card number', null],
  ['leaves a sheet that waits for an answer', undefined, 'Content'],
])('a page that a notice opens %s', (_, title, left) => {
  const {sheet} = openApp();
  const children = <CustomText>Content</CustomText>;
  act(() => sheet.openModal({title, nonDismissible: true, children}));
  act(closeSheets);
  pass(500);
  expect(screen.queryByText('Content')?.props.children ?? null).toBe(left);
});

test('a snackbar opened while another leaves stays its own full time', () => {
  const {notices} = openApp();
  act(() => notices.openSnackbar({title: 'First', duration: 3000}));
  pass(3100);
  act(() => notices.openSnackbar({title: 'Second', duration: 3000}));
  pass(2900);
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeOnTheScreen();
  pass(600);
  expect(screen.queryByText('Second')).toBeNull();
});

test('a second toast has what is left of the time, and a late one its own', () => {
  const {notices} = openApp();
  act(() => notices.openToast({title: 'First'}));
  pass(4000);
  act(() => notices.openToast({title: 'Second'}));
  pass(2400);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  act(() => notices.openToast({title: 'Third'}));
  pass(6000);
  expect(screen.getByText('Third')).toBeOnTheScreen();
  pass(1000);
  expect(screen.queryByText('Third')).toBeNull();
});

test.each(['popUp', 'alertSheet'] as const)(
  'a replacing %s does not inherit a busy button',
  kind => {
    const alerts = openApp()[kind];
    const open = (label: string, onPress: () => unknown) => {
      const options = {
        title: 'Pay',
        buttons: [{label, onPress, withLoading: true}],
        primaryButton: {label, onPress},
      };
      act(() => alerts.openAlert(options));
    };
    open('Pay now', () => new Promise(() => {}));
    fireEvent.press(screen.getByText('Pay now'));
    open('Try again', () => {});

    expect(screen.getByRole('button', {name: 'Try again', busy: false})).toBeEnabled();
  },
);

test.each([
  ['ios', ['Added. Two dishes', 'Added. Two dishes', 'Saved', 'Wrong number']],
  // It reads live regions by itself.
  ['android', ['Wrong number']],
] as const)('on %s a screen reader says what comes up', (system, said) => {
  jest.replaceProperty(Platform, 'OS', system);
  const tell = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const {notices} = openApp();
  act(() => notices.openSnackbar({title: 'Added', message: 'Two dishes'}));
  act(() => notices.openSnackbar({title: 'Added', message: 'Two dishes'}));
  act(() => notices.openToast({title: 'Saved'}));
  // A form with two wrong fields.
  const wrong = <CustomText accessibilityRole="alert">Wrong number</CustomText>;
  render(
    <>
      {wrong}
      {wrong}
    </>,
  );
  expect(tell.mock.calls.map(([words]) => words)).toEqual(said);
  jest.restoreAllMocks();
});

test('feedback that cannot be drawn leaves the page within reach, and the next one shows', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const {popUp, notices, sheet} = openApp();
  const message = {en: 'A record'} as unknown as string;
  act(() => notices.openSnackbar({message}));
  act(() => popUp.openAlert({message}));
  act(() => sheet.openModal({children: message}));
  expect(screen.getByText('Checkout')).toBeOnTheScreen();

  act(() => notices.openSnackbar({message: 'Saved'}));
  act(() => sheet.openModal({title: 'Sort by'}));
  expect(screen.getAllByText(/Saved|Sort by/)).toHaveLength(2);
  log.mockRestore();
});

test('a notice stands above the buttons of the page in sight', () => {
  const {notices} = openApp();
  const measure = (words: string, height: number) =>
    fireEvent(screen.getByText(words, {includeHiddenElements: true}), 'layout', {
      nativeEvent: {layout: {height}},
    });
  const bottom = () => {
    const [notice] = screen.root!.findAllByProps({role: 'alert'});
    return Number(StyleSheet.flatten(notice?.props.style).bottom);
  };
  act(() => notices.openSnackbar({message: 'Not now'}));
  const usual = bottom();
  measure('Welcome', 300);
  expect(bottom()).toBe(usual);
  measure('Checkout', 120);
  expect(bottom()).toBeGreaterThan(120);
  expect(bottom()).toBeLessThan(300);
});
