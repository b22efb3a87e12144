import {
  type GestureResponderEvent,
  Keyboard,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native';

import {isRTL} from '../direction';
import type {ArrowSteps, KeyPress} from './types';

/** What react-native-web leaves out: Space on all but buttons, and Enter on a link that is no `a`. */
const PRESSED_BY: Partial<Record<string, string>> = {
  ' ': ':is([role=switch], [role=checkbox], [role=radio], [role=tab]):not(input)',
  Enter: '[role=link]:not(a)',
};

function pressByKey(event: KeyboardEvent) {
  const {key, target, repeat} = event;
  const controls = PRESSED_BY[key];
  if (controls && target instanceof HTMLElement && target.matches(controls)) {
    event.preventDefault();
    if (!repeat) {
      target.click();
    }
  }
}

/**
 * A phone's keyboard still composes the last word when its Enter comes, and react-native-web would
 * ignore that. A keyboard that needs the key for itself, as a Chinese one does, gives it the code 229.
 */
function endWord(event: KeyboardEvent) {
  if (event.key === 'Enter' && event.keyCode === 13 && event.isComposing) {
    Object.defineProperty(event, 'isComposing', {value: false});
  }
}

export function followKeys() {
  const listeners = [pressByKey, endWord];
  listeners.forEach(listener => addEventListener('keydown', listener, true));
  return () => listeners.forEach(listener => removeEventListener('keydown', listener, true));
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

/** Where the view stood that the finger has come down on. */
let start = 0;
const offsetOf = ({currentTarget}: GestureResponderEvent) =>
  (currentTarget as unknown as HTMLElement).scrollTop;
const closeIfMoved = (event: GestureResponderEvent) =>
  offsetOf(event) !== start && Keyboard.dismiss();

/**
 * react-native-web's "on-drag" closes the keyboard with every scroll, also with the one by which the
 * browser brings the field above it: nothing could be typed there.
 */
export const dragClosesKeyboard: ScrollViewProps = {
  onTouchStart: event => void (start = offsetOf(event)),
  onTouchMove: closeIfMoved,
  onTouchEnd: closeIfMoved,
};

/**
 * Enter gives the only answer that a dialog leaves. The Enter that has opened it does not, nor does any
 * other key: whoever is typing meanwhile would answer unread.
 */
export function answerWithEnter(dialog: HTMLElement, answers: string) {
  const answer = (event: KeyboardEvent) => {
    const {key, repeat, target} = event;
    const [first, other] = dialog.querySelectorAll<HTMLElement>(answers);
    if (key === 'Enter' && !repeat && target === dialog && !other) {
      // The rest of the key press would reach the button behind the dialog.
      event.preventDefault();
      first?.click();
    }
  };
  dialog.addEventListener('keydown', answer);
  return () => dialog.removeEventListener('keydown', answer);
}

export const hasMouse = () => matchMedia('(pointer: fine)').matches;

/** Of the keys that turn pages. */
const PAGE_STEPS = 4;

export const useArrowSteps: ArrowSteps = (step, {isMirrored = isRTL(), isList = false} = {}) => {
  const up = isList ? -1 : 1;
  const right = isMirrored ? -1 : 1;
  const steps: Partial<Record<string, number>> = {
    ArrowUp: up,
    ArrowDown: -up,
    ArrowRight: right,
    ArrowLeft: -right,
    PageUp: up * PAGE_STEPS,
    PageDown: -up * PAGE_STEPS,
    Home: -Infinity,
    End: Infinity,
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const by = steps[event.key];
    // With Alt or Command an arrow leads to another page.
    if (by !== undefined && !event.altKey && !event.metaKey) {
      event.preventDefault();
      step(by);
    }
  };
  return {tabIndex: 0, onKeyDown} as object;
};

export const skippedByKeys: ViewProps = {tabIndex: -1};
