import {NavigationContext} from '@react-navigation/native';
import {renderHook} from '@testing-library/react-native';
import type {ContextType} from 'react';

import type {TextField} from '@/components/CustomTextInput';

import {useFocusWhenShown} from './fieldFocus';

it.each([
  ['takes the keyboard when its page stands still', true, 1],
  ['leaves the keyboard alone when its page closed while it slid in', false, 0],
])('a field %s', (_, isFocused, count) => {
  jest.useFakeTimers();
  const focus = jest.fn();
  const page = {isFocused: () => isFocused} as ContextType<typeof NavigationContext>;
  renderHook(() => useFocusWhenShown({current: {focus} as unknown as TextField}), {
    wrapper: ({children}) => <NavigationContext value={page}>{children}</NavigationContext>,
  });
  jest.runAllTimers();
  expect(focus).toHaveBeenCalledTimes(count);
});
