import {deviceInfo} from '@/device/deviceInfo';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {getStore} from '@/services/storeAccess';
import {updateLoadingCart} from '@/store/cart/cartSlice';
import {useAppDispatch} from '@/store/hooks';
import {createVerifyPayload} from '@/store/orderPlacing/createVerifyPayload';
import {OrdersVerifyActionCart, type VerifyFailure} from '@/store/orderPlacing/verify';

import {useCartCheckout} from './useCartCheckout';

const failureText = ({message_en, message, status, code}: VerifyFailure) =>
  message_en ||
  message ||
  `A server error occurred, please try again later (error ${status ?? code ?? ''})`;

/** Takes the legacy cart to checkout while it has lines, otherwise the baskets. */
export function useConfirmedCheckout() {
  const dispatch = useAppDispatch();
  const go = useGo();
  const notify = useNotice();
  const checkOutCart = useCartCheckout();

  return async () => {
    const state = getStore().getState();
    const {baskets} = state.multiCart;
    if (state.cart.ProductList.length > 0 && baskets.length <= 1) {
      await checkOutCart();
      return;
    }
    if (baskets.length === 0) {
      return;
    }
    dispatch(updateLoadingCart(true));
    const Device_id = await deviceInfo.getUniqueId();
    const result = await dispatch(
      OrdersVerifyActionCart(createVerifyPayload(state, {baskets, Device_id})),
    );
    dispatch(updateLoadingCart(false));
    if (!OrdersVerifyActionCart.fulfilled.match(result)) {
      notify(failureText(result.payload ?? {}), {title: ''});
    } else if (result.payload.status === 302) {
      notify(result.payload.message_en ?? '', {title: ''});
    } else {
      go('Private', 'MultiCheckoutScreen', {passResponseData: result.payload, baskets});
    }
  };
}
