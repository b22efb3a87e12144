import {hp} from '@/utils/sizing';

/** A grid of product cards by its number of columns. */
export const layouts = Object.freeze({
  1: {columns: 1, height: hp(130)},
  2: {columns: 2, height: hp(250)},
  3: {columns: 3, height: hp(188)},
});
