import type {ReactNode, RefObject} from 'react';
import {Pressable, type PressableProps, type TextInput} from 'react-native';

import {keepsFocus} from './fieldPlatform';

type FieldPressProps = {
  input: RefObject<TextInput | null>;
  disabled?: boolean;
  style?: PressableProps['style'];
  children: ReactNode;
};

/** The whole of a field: a press anywhere on it goes to its text field. */
export function FieldPress({input, disabled, style, children}: FieldPressProps) {
  return (
    <Pressable
      // The text field inside speaks for the whole.
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={() => input.current?.focus()}
      style={style}
      {...keepsFocus}>
      {children}
    </Pressable>
  );
}
