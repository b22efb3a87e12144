import type {TextStyle} from 'react-native';

import {isRTL, textEnd, textStart} from '@/device/direction';

const ARABIC = /[\u0590-\u08FF]/;

const MARKUP = /<[^>]*>|&#?\w+;/g;

/** A text runs as its first letter does, whatever the app's language is. */
export function shouldUseRTL(text: string): boolean {
  const [letter] = /\p{L}/u.exec(text.replace(MARKUP, '')) ?? [];
  return letter ? ARABIC.test(letter) : isRTL();
}

export function directionOf(text: string): TextStyle {
  const rtl = shouldUseRTL(text);
  return {
    writingDirection: rtl ? 'rtl' : 'ltr',
    textAlign: rtl === isRTL() ? textStart : textEnd,
  };
}
