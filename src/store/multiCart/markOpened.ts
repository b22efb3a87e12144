import type {AppThunk} from '@/store/store';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

/** Marks a vendor as he is opened, for collecting or not. A basket that was begun with him keeps its way. */
export const markOpened =
  (mark: {vendor_id: number; value: boolean}): AppThunk =>
  (dispatch, getState) => {
    const baskets = Object.values(getState().multiCart.baskets);
    if (!baskets.some(({vendor_id}) => vendor_id === mark.vendor_id)) {
      dispatch(setIsTakeAway(mark));
    }
  };
