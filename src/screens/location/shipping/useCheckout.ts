import {useSnackbar} from '@/components/feedback';
import {emitAppEvent} from '@/device/appEvents';
import {deviceInfo} from '@/device/deviceInfo';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {VerifyBody} from '@/records/routes/verify';
import {verifyReply} from '@/records/verify';
import {isCancelled} from '@/services/api/errors';
import {useTellVerifyFailure} from '@/shop/cart/useTellVerifyFailure';
import {setProxyCheckoutInProgress} from '@/store/cart/cartSlice';
import {getCheckoutItems} from '@/store/cart/getCheckoutItems';
import {convertMultiCartBasketToUnified} from '@/store/cart/unifiedCart';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {selectSelectedBaskets} from '@/store/multiCart/selectors';
import {createVerifyPayload, verifySetting} from '@/store/orderPlacing/createVerifyPayload';
import {addUnavailable, failureOf, takeFindings} from '@/store/orderPlacing/findings';
import {withAvailableLines} from '@/store/orderPlacing/unavailableItems';
import {OrdersVerifyActionCart, readVerify} from '@/store/orderPlacing/verify';
import {verifyUnderLoader} from '@/store/orderPlacing/verifyUnderLoader';

const pageInView = () => rootNavigationRef.getCurrentRoute()?.key;

/**
 * Gives the function that takes an order to checkout for the present delivery place: the selected
 * baskets if the hub has asked or the legacy cart is empty, otherwise that cart.
 */
export function useCheckout() {
  const dispatch = useAppDispatch();
  // The address list closes before it asks, so what counts is the page in view, not the caller.
  const go = useGo(rootNavigationRef);
  const readState = useReadState();
  const notify = useNotice();
  const {openSnackbar} = useSnackbar();
  const tellFailure = useTellVerifyFailure();
  const tell = (message: string) => notify(message, {title: ''});
  const tellRefusal = (message: string) => {
    tell(message);
    emitAppEvent('cartRefused');
  };

  /** Nothing when the customer has gone elsewhere, or has been told why the order cannot go on. */
  const verify = async (body: VerifyBody) => {
    const page = pageInView();
    const result = await dispatch(verifyUnderLoader(body));
    if (page !== pageInView()) {
      return undefined;
    }
    if (!OrdersVerifyActionCart.fulfilled.match(result)) {
      if (isCancelled(result.error)) {
        return undefined;
      }
      if (body.order_info) {
        // The checkout of the legacy cart asks again, and tells a failure itself.
        return verifyReply.read({success: false});
      }
      tellFailure(result.error);
      return undefined;
    }
    const {refusal} = readVerify(result.payload);
    if (refusal?.isAboutAddress) {
      openSnackbar({title: refusal.message, variant: 'error'});
    } else if (refusal) {
      tellRefusal(refusal.message);
    }
    return refusal ? undefined : result.payload;
  };

  const checkOutCart = async (body: VerifyBody) => {
    const lines = readState().cart.items;
    const reply = await verify(body);
    const failure = reply && failureOf(reply);
    if (failure) {
      tellRefusal(failure);
    } else if (reply) {
      dispatch(setProxyCheckoutInProgress(readState().cart.isMultiCartProxy));
      // Lines that have changed since, or turned out to be paid for, have another bill.
      const passRespanceData = readState().cart.items === lines ? reply : {};
      go('Private', 'PlaceOrder', {passRespanceData});
    }
  };

  const checkOutBaskets = async (Device_id: string) => {
    const state = readState();
    const baskets = withAvailableLines(
      selectSelectedBaskets(state).map(convertMultiCartBasketToUnified),
      state.multiCart.unavailable_items,
    );
    const reply =
      baskets.length > 0 &&
      (await verify(createVerifyPayload({baskets, Device_id, ...verifySetting(state)})));
    if (!reply) {
      return;
    }
    dispatch(addUnavailable(dispatch(takeFindings(reply, baskets))));
    const failure = failureOf(reply);
    if (failure) {
      tell(failure);
    } else {
      go('Private', 'MultiCheckoutScreen', {passResponseData: reply, baskets});
    }
  };

  return async () => {
    const Device_id = await deviceInfo.getUniqueId();
    const state = readState();
    const cart = !state.common.checkoutClicked && getCheckoutItems(state);
    if (!state.cart.isLoading) {
      await (cart ? checkOutCart({...cart, Device_id}) : checkOutBaskets(Device_id));
    }
  };
}
