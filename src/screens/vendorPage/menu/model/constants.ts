import {Easing} from 'react-native-reanimated';

import {hp} from '@/utils/sizing';

/** Rows of a fractional height would let the page shine through between them. */
const whole = (points: number) => Math.round(hp(points));

export const SECTION_SIZES = Object.freeze({
  HEADER: whole(48),
  FOOTER: whole(24),
  RADIOS: hp(24),
  TAB: whole(52),
  DIVIDER: 1,
  GAP: whole(8),
});

export const EVENT_NAMES = Object.freeze({PRODUCT_LIST_SCROLL_TO_TOP: 'P_LIST_SCROLL_TO_TOP'});

const standard = Easing.bezier(0.25, 0.1, 0.25, 1);
const sharp = Easing.bezier(0.05, 0, 0.1, 1);

/** How the pieces of the page's header slide in. */
export const ANIMATION_CONFIG = Object.freeze({
  promo: {duration: 460, easing: standard},
  pro: {duration: 440, easing: standard},
  infoBar: {duration: 300, easing: standard},
  orderAgain: {duration: 400, easing: sharp},
  orderAgainItem: {duration: 620, easing: sharp},
  delay: {orderAgainItem: 180, infoBar: 600, orderAgain: 460},
});

export const PAGE_SIZES = Object.freeze({BANNER_HEIGHT: hp(110)});
