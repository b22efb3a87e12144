import {I18nManager} from 'react-native';

export function isLayoutRightToLeft(): boolean {
  return I18nManager.isRTL;
}

export const swapsTextAlign = true;
/** Android takes the alignment of a text field as it is written. */
export const swapsInputAlign = false;
