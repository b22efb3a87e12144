import {AccessibilityInfo} from 'react-native';

/** Lets a screen reader say, after what it is just saying, what it would not come upon by itself. */
export const readOut = (words: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(words, {queue: true});
