import {I18nManager} from 'react-native';

import type {Direction} from './types';

export const {isRTL, textStart, textEnd, setRTL, DirectionRoot}: Direction = {
  isRTL: () => I18nManager.isRTL,
  // A phone that runs right to left swaps the two.
  textStart: 'left',
  textEnd: 'right',
  setRTL: rtl => {
    I18nManager.allowRTL(rtl);
    I18nManager.forceRTL(rtl);
  },
  DirectionRoot: ({children}) => children,
};
