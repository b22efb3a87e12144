import {I18nManager} from 'react-native';

export function isLayoutRightToLeft(): boolean {
  return I18nManager.isRTL;
}

/** A phone that runs right to left swaps the `textAlign` values left and right, but not in text fields. */
export const swapsTextAlign = true;
