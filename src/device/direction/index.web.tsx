import {View, type ViewProps} from 'react-native';

import type {Direction} from './types';

const KEY = 'layoutDirection';
// As on a phone, the first start follows the language of the system.
const stored = localStorage.getItem(KEY) ?? (navigator.language.startsWith('ar') ? 'rtl' : 'ltr');
const direction = stored === 'rtl' ? 'rtl' : 'ltr';

// Modals are drawn outside the root view, so the page itself needs the direction too.
document.documentElement.dir = direction;
document.documentElement.lang = direction === 'rtl' ? 'ar' : 'en';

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
