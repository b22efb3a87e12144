type Touch = Record<'startPageX' | 'startPageY' | 'currentPageX' | 'currentPageY', number> & {
  touchActive: boolean;
};
type ScrollClaim = {touchHistory: {touchBank: Touch[]}; stopPropagation: () => void};

/** A finger scrolls from 10 points on, and a tap moves less. */
const DRAG_FROM = 8;

const isDrag = (touch: Touch) =>
  touch.touchActive &&
  Math.hypot(touch.currentPageX - touch.startPageX, touch.currentPageY - touch.startPageY) >=
    DRAG_FROM;

/**
 * On an iPhone the list around a pressed button takes the touch from it as soon as anything in that list
 * scrolls, also banners that turn by themselves (react-native#46088, mended in 0.88). Only a finger may do that.
 */
export function keepPress(claim: ScrollClaim) {
  if (!claim.touchHistory.touchBank.some(isDrag)) {
    claim.stopPropagation();
  }
}
