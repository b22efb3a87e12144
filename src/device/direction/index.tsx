import {I18nManager, Platform} from 'react-native';

import type {Direction} from './types';

export const {isRTL, textStart, textEnd, inputStart, setRTL, DirectionRoot}: Direction = {
  isRTL: () => I18nManager.isRTL,
  // A phone that runs right to left swaps the two.
  textStart: 'left',
  textEnd: 'right',
  // Android swaps them in texts, but not in text fields.
  inputStart: Platform.OS === 'android' && I18nManager.isRTL ? 'right' : 'left',
  setRTL: rtl => {
    I18nManager.allowRTL(rtl);
    I18nManager.forceRTL(rtl);
  },
  DirectionRoot: ({children}) => children,
};
