import {hp, wp} from '@/utils/sizing';

/** A grid of product cards by its number of columns. */
export const layouts = Object.freeze({
  // Texts and the picture beside them do not shrink with the screen's height.
  1: {columns: 1, height: Math.max(hp(130), wp(120))},
  2: {columns: 2, height: hp(250)},
  3: {columns: 3, height: hp(188)},
});
