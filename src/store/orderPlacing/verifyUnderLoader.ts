import {updateLoadingCart} from '@/store/cart/cartSlice';
import type {AppDispatch} from '@/store/store';

import {OrdersVerifyActionCart} from './verify';

let asking: {abort: () => void} | undefined;

/** Verifies under the loader that `ConfirmAddressesModal` shows for the whole app. */
export const verifyUnderLoader =
  (body: Parameters<typeof OrdersVerifyActionCart>[0]) => async (dispatch: AppDispatch) => {
    dispatch(updateLoadingCart(true));
    const request = dispatch(OrdersVerifyActionCart(body));
    asking = request;
    const outcome = await request;
    dispatch(updateLoadingCart(false));
    return outcome;
  };

/** Waits under the same loader. False when the customer has given up first. */
export const waitUnderLoader = (wait: Promise<unknown>) => async (dispatch: AppDispatch) => {
  dispatch(updateLoadingCart(true));
  const isOver = await new Promise<boolean>(resolve => {
    asking = {abort: () => resolve(false)};
    void wait.then(() => resolve(true));
  });
  dispatch(updateLoadingCart(false));
  return isOver;
};

/**
 * For a customer who closes the loader, or is led to another page. The carts may change from now on,
 * and the checkout must not open with a bill of what they held before.
 */
export const giveUpVerify = () => asking?.abort();
/** For `useFocusEffect`. */
export const giveUpOnLeaving = () => giveUpVerify;
