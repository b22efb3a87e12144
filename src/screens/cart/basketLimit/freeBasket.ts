import {reorderToMultiCart} from '@/store/cart/reorder';
import {clearPendingBasketAdd, clearPendingReorder} from '@/store/modal/modalSlice';
import {
  getMultiPlatformBasketCount,
  getMultiPlatformMaxBasketCount,
} from '@/store/multiCart/cartModes';
import {addToBasket, clearBasket} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch, RootState} from '@/store/store';

/** Deletes a basket. If that makes room, what the limit has refused is done at once. */
export const freeBasket =
  (basket_id: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(clearBasket({basket_id}));
    const state = getState();
    const {pendingBasketAdd, pendingReorder} = state.modal;
    if (getMultiPlatformBasketCount(state) >= getMultiPlatformMaxBasketCount(state)) {
      return;
    }
    if (pendingBasketAdd) {
      dispatch(addToBasket(pendingBasketAdd));
      dispatch(clearPendingBasketAdd());
    } else if (pendingReorder) {
      reorderToMultiCart(dispatch, pendingReorder);
      dispatch(clearPendingReorder());
    }
  };
