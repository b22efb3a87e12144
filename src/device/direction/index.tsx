import {I18nManager} from 'react-native';

import type {Direction} from './types';

export const {isRTL, textStart, textEnd, inputStart, setRTL, DirectionRoot}: Direction = {
  isRTL: () => I18nManager.isRTL,
  // A phone that runs right to left swaps the two in texts.
  textStart: 'left',
  textEnd: 'right',
  // In text fields it leaves them as they are.
  inputStart: I18nManager.isRTL ? 'right' : 'left',
  setRTL: rtl => {
    I18nManager.allowRTL(rtl);
    I18nManager.forceRTL(rtl);
  },
  DirectionRoot: ({children}) => children,
};
