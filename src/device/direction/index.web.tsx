import {View, type ViewProps} from 'react-native';

import type {Direction} from './types';

const KEY = 'layoutDirection';
// As on a phone, the first start follows the language of the system.
const stored = localStorage.getItem(KEY) ?? (navigator.language.startsWith('ar') ? 'rtl' : 'ltr');
const direction = stored === 'rtl' ? 'rtl' : 'ltr';

// Modals are drawn outside the root view, so the page itself needs the direction too.
document.documentElement.dir = direction;
document.documentElement.lang = direction === 'rtl' ? 'ar' : 'en';

/** Half a finger: who aims at the first letter gets there. */
const NEAR = 16;

/**
 * A touch behind the text of a field can put the caret before it: always where a number stands at the right
 * edge, as in Arabic. What is typed next would make another number of it.
 */
function goOnBehindText({target, clientX}: MouseEvent) {
  if (!(target instanceof HTMLInputElement) || target.selectionEnd !== 0) {
    return;
  }
  const pen = document.createElement('canvas').getContext('2d');
  if (pen) {
    const {font, paddingLeft, paddingRight} = getComputedStyle(target);
    const {left, right} = target.getBoundingClientRect();
    pen.font = font;
    const way =
      direction === 'rtl'
        ? right - parseFloat(paddingRight) - clientX
        : clientX - left - parseFloat(paddingLeft);
    if (way > pen.measureText(target.value).width + NEAR) {
      target.setSelectionRange(target.value.length, target.value.length);
    }
  }
}
addEventListener('click', goOnBehindText, true);

// `dir` exists only in react-native-web, which mirrors `start` and `end` below the view that has it.
const mirrored = {dir: direction, style: {flex: 1}} as ViewProps;

/** react-native-web's I18nManager does nothing, so the browser keeps the direction itself. */
export const {isRTL, textStart, textEnd, inputStart, setRTL, DirectionRoot}: Direction = {
  isRTL: () => direction === 'rtl',
  textStart: direction === 'rtl' ? 'right' : 'left',
  textEnd: direction === 'rtl' ? 'left' : 'right',
  inputStart: direction === 'rtl' ? 'right' : 'left',
  setRTL: rtl => localStorage.setItem(KEY, rtl ? 'rtl' : 'ltr'),
  DirectionRoot: ({children}) => <View {...mirrored}>{children}</View>,
};
