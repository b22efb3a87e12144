import {Easing} from 'react-native-reanimated';

import {hp} from '@/utils/sizing';

export const SECTION_SIZES = Object.freeze({
  HEADER: hp(48),
  FOOTER: hp(24),
  RADIOS: hp(24),
  TAB: hp(52),
  DIVIDER: 1,
  GAP: hp(8),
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
