import {clearPendingBasketAdd} from '@/store/modal/modalSlice';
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
    const {pendingBasketAdd} = state.modal;
    if (getMultiPlatformBasketCount(state) >= getMultiPlatformMaxBasketCount(state)) {
      return;
    }
    if (pendingBasketAdd) {
      dispatch(addToBasket(pendingBasketAdd));
      dispatch(clearPendingBasketAdd());
    }
    // TODO(homeSections): otherwise hand `pendingReorder` to `reorderToMultiCart`, then `clearPendingReorder`.
  };
