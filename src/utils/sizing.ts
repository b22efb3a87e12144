import {Dimensions, useWindowDimensions} from 'react-native';

/** The screen that designs are drawn for, and the largest one that still counts as a phone. */
const DESIGN = {width: 375, height: 812};
const LARGEST_PHONE = {width: 480, height: 960};
/** The app's width in any wider window. */
const COLUMN_WIDTH = 400;
/** In a lower window, rows and buttons keep the heights of a small phone. */
const LOWEST = 640;

const window = Dimensions.get('window');
const isWide = window.width > LARGEST_PHONE.width;

/** A phone's screen is filled however tall it is; the column in a wide window is not. */
export const MAX_HEIGHT = isWide ? LARGEST_PHONE.height : undefined;

/** The app's own area: on a tablet or in a wide browser window a phone-sized column. Fixed at the start. */
export const SCREEN_WIDTH = isWide ? COLUMN_WIDTH : window.width;
export const SCREEN_HEIGHT = Math.min(window.height, LARGEST_PHONE.height);

/** The same area as it is now, for what has to follow a window that is resized. */
export function useScreenSize() {
  const {width, height} = useWindowDimensions();
  return {width: Math.min(width, SCREEN_WIDTH), height: Math.min(height, MAX_HEIGHT ?? height)};
}

/** Whether a view, as `measureInWindow` gives it, lies at least partly inside the window. */
export const isInWindow = (y: number, height: number) =>
  y + height > 0 && y < Dimensions.get('window').height;

/** Design points as a share of the screen's height. */
export const hp = (points: number) => (points * Math.max(SCREEN_HEIGHT, LOWEST)) / DESIGN.height;

/** Design points as a share of the screen's width. */
export const wp = (points: number) => (points * SCREEN_WIDTH) / DESIGN.width;

/** Font sizes and radii: they grow with the width, but less than lengths do. */
export const normalize = (points: number) =>
  Math.round(points * (1 + (SCREEN_WIDTH / DESIGN.width - 1) / 2) * 2) / 2;

/** Height of the floating tab bar in its compact form. */
export const COMPACT_NAVBAR_PILL_HEIGHT = hp(64);
