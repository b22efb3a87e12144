import {isLayoutRightToLeft} from './layoutDirection';

/** Index of the page that a horizontal scroller shows. Phones count from the left in any layout. */
export function scrolledPage(offset: number, pageWidth: number, pageCount: number): number {
  const fromLeft = Math.round(offset / pageWidth);
  return isLayoutRightToLeft() ? pageCount - 1 - fromLeft : fromLeft;
}
