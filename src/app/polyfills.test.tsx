import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, KeyboardAvoidingView, Platform} from 'react-native';

it("makes room for an iPhone's keyboard at once", async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.requireActual('./polyfills');
  const configureNextLayoutAnimation = jest.fn();
  Object.assign(globalThis, {nativeFabricUIManager: {configureNextLayoutAnimation}});

  render(<KeyboardAvoidingView behavior="padding" testID="page" />);
  const layout = {x: 0, y: 0, width: 390, height: 800};
  fireEvent(screen.getByTestId('page'), 'layout', {persist() {}, nativeEvent: {layout}});
  const shown = {duration: 250, easing: 'keyboard', endCoordinates: {screenY: 500}};
  await act(async () => DeviceEventEmitter.emit('keyboardWillShow', shown));
  expect(screen.getByTestId('page')).toHaveStyle({paddingBottom: 300});
  expect(configureNextLayoutAnimation).not.toHaveBeenCalled();
});
