import type {RootState} from '@/store/store';

/** There is an offer, and its time runs. */
export const selectIsTreasureRunning = ({treasure}: RootState) =>
  treasure.treasure?.config !== undefined && treasure.remainingTime !== '';

/** Whether the treasure may float where the customer is now. */
export const getTreasurePopupVisible = ({treasure}: RootState) =>
  treasure.canShowTreasure ||
  (!treasure.isForceHideTreasure && treasure.isBottomActive && treasure.isTreasureItemVisible);
