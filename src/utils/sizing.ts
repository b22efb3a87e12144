import {Dimensions} from 'react-native';

/** The screen that designs are drawn for, and the largest one that still counts as a phone. */
const DESIGN = {width: 375, height: 812};
const LARGEST = {width: 480, height: 960};

const window = Dimensions.get('window');

/** The app's own area: on a tablet or in a wide browser window a phone-sized column. */
export const SCREEN_WIDTH = Math.min(window.width, LARGEST.width);
export const SCREEN_HEIGHT = Math.min(window.height, LARGEST.height);

/** Design points as a share of the screen's height. */
export const hp = (points: number) => (points * SCREEN_HEIGHT) / DESIGN.height;

/** Design points as a share of the screen's width. */
export const wp = (points: number) => (points * SCREEN_WIDTH) / DESIGN.width;

/** Font sizes and radii: they grow with the width, but less than lengths do. */
export const normalize = (points: number) =>
  Math.round(points * (1 + (SCREEN_WIDTH / DESIGN.width - 1) / 2) * 2) / 2;

/** Height of the floating tab bar in its compact form. */
export const COMPACT_NAVBAR_PILL_HEIGHT = hp(64);
