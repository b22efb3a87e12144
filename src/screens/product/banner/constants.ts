import {SCREEN_WIDTH} from '@/utils/sizing';

/** The banner is a square. */
export const PRODUCT_DETAILS_CONSTANTS = Object.freeze({BANNER_HEIGHT: SCREEN_WIDTH});
