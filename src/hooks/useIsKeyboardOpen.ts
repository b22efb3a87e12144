import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

/** An iPhone tells what will happen, Android only what has. */
const CHANGES = [
  ['keyboardWillShow', true],
  ['keyboardDidShow', true],
  ['keyboardWillHide', false],
  ['keyboardDidHide', false],
] as const;

/** Whether the phone's keyboard covers the foot of the screen. */
export function useIsKeyboardOpen(): boolean {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const events = CHANGES.map(([event, willBeOpen]) =>
      Keyboard.addListener(event, () => setOpen(willBeOpen)),
    );
    return () => events.forEach(event => event.remove());
  }, []);
  return isOpen;
}
