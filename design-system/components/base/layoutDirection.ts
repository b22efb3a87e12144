import {I18nManager} from 'react-native';

export function isLayoutRightToLeft(): boolean {
  return I18nManager.isRTL;
}

/** A phone that runs right to left swaps the `textAlign` values left and right by itself. */
export const swapsTextAlign = true;
/** It does so in text fields too, but for Android: see the file beside this one. */
export const swapsInputAlign = true;
