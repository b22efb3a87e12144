import {useSnackbar} from '@/components/feedback';
import {deviceInfo} from '@/device/deviceInfo';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {VerifyBody} from '@/records/routes/verify';
import {verifyReply} from '@/records/verify';
import {defaultErrorText, isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {updateLoadingCart} from '@/store/cart/cartSlice';
import {getCheckoutItems} from '@/store/cart/getCheckoutItems';
import {convertMultiCartBasketToUnified} from '@/store/cart/unifiedCart';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {selectSelectedBaskets} from '@/store/multiCart/selectors';
import {createVerifyPayload, verifySetting} from '@/store/orderPlacing/createVerifyPayload';
import {withAvailableLines} from '@/store/orderPlacing/unavailableItems';
import {OrdersVerifyActionCart, readVerify} from '@/store/orderPlacing/verify';

/**
 * Gives the function that takes an order to checkout for the present delivery place: the legacy cart
 * while it has lines, otherwise the selected baskets.
 */
export function useCheckout() {
  const dispatch = useAppDispatch();
  // The screen that asked may have closed before the back end answers.
  const go = useGo(rootNavigationRef);
  const readState = useReadState();
  const notify = useNotice();
  const {openSnackbar} = useSnackbar();

  /** Nothing when the order cannot go on; the customer has then been told why. */
  const verify = async (body: VerifyBody) => {
    dispatch(updateLoadingCart(true));
    const result = await dispatch(OrdersVerifyActionCart(body));
    dispatch(updateLoadingCart(false));
    if (!OrdersVerifyActionCart.fulfilled.match(result)) {
      if (isCancelled(result.error)) {
        return undefined;
      }
      const message = replyText(result.error, defaultErrorText());
      if (body.order_info) {
        // The checkout of the legacy cart tells a failure itself: it reads as a refusal there.
        return verifyReply.read({success: false, message});
      }
      notify(message, {title: ''});
      return undefined;
    }
    const {refusal} = readVerify(result.payload);
    if (refusal?.isAboutAddress) {
      openSnackbar({title: refusal.message, variant: 'error'});
    } else if (refusal) {
      notify(refusal.message, {title: ''});
    }
    return refusal ? undefined : result.payload;
  };

  return async () => {
    const Device_id = await deviceInfo.getUniqueId();
    const state = readState();
    const cart = getCheckoutItems(state);
    if (cart && state.multiCart.total_basket_count <= 1) {
      const reply = await verify({...cart, Device_id});
      if (reply) {
        go('Private', 'PlaceOrder', {passRespanceData: reply});
      }
      return;
    }
    const baskets = withAvailableLines(
      selectSelectedBaskets(state).map(convertMultiCartBasketToUnified),
      state.multiCart.unavailable_items,
    );
    const reply =
      baskets.length > 0 &&
      (await verify(createVerifyPayload({baskets, Device_id, ...verifySetting(state)})));
    if (reply) {
      go('Private', 'MultiCheckoutScreen', {passResponseData: reply, baskets});
    }
  };
}
