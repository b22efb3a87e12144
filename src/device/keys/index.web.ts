import {Keyboard} from 'react-native';

import type {KeyPress} from './types';

/** react-native-web takes Enter on every control, but Space only on buttons. */
const CHOICES = '[role=switch], [role=checkbox], [role=radio], [role=tab]';

function pressWithSpace(event: KeyboardEvent) {
  const {key, target, repeat} = event;
  if (
    key === ' ' &&
    target instanceof HTMLElement &&
    target.matches(`:is(${CHOICES}):not(input)`)
  ) {
    event.preventDefault();
    if (!repeat) {
      target.click();
    }
  }
}

export function followKeys() {
  addEventListener('keydown', pressWithSpace, true);
  return () => removeEventListener('keydown', pressWithSpace, true);
}

export function isSendKey({nativeEvent}: KeyPress) {
  const {key, shiftKey, isComposing} = nativeEvent as unknown as KeyboardEvent;
  return key === 'Enter' && !shiftKey && !isComposing;
}

export function closeKeyboard() {
  if (matchMedia('(pointer: coarse)').matches) {
    Keyboard.dismiss();
  }
}

export const hasMouse = () => matchMedia('(pointer: fine)').matches;
