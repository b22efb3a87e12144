import {useSnackbar} from '@/components/feedback';
import {deviceInfo} from '@/device/deviceInfo';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {rootNavigationRef} from '@/navigation/rootReference';
import {updateLoadingCart} from '@/store/cart/cartSlice';
import {getCheckoutItems} from '@/store/cart/getCheckoutItems';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {selectSelectedBaskets} from '@/store/multiCart/selectors';
import {createVerifyPayload} from '@/store/orderPlacing/createVerifyPayload';
import {
  OrdersVerifyActionCart,
  type VerifyFailure,
  type VerifyReply,
} from '@/store/orderPlacing/verify';

const failureText = ({message_en, message, status, code}: VerifyFailure) =>
  message_en ||
  message ||
  `A server error occurred, please try again later (error ${status ?? code ?? ''})`;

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

  const verify = async (body: Record<string, unknown>) => {
    dispatch(updateLoadingCart(true));
    const result = await dispatch(OrdersVerifyActionCart(body));
    dispatch(updateLoadingCart(false));
    return result;
  };
  const refuse = ({message_en = '', show_change_address}: VerifyReply) => {
    if (show_change_address) {
      openSnackbar({title: message_en, variant: 'error'});
    } else {
      notify(message_en, {title: ''});
    }
  };

  return async () => {
    const Device_id = await deviceInfo.getUniqueId();
    const state = readState();
    const cart = getCheckoutItems(state);
    if (cart && state.multiCart.total_basket_count <= 1) {
      const {payload: reply = {}} = await verify({...cart, Device_id});
      if (reply.status === 302) {
        refuse(reply);
      } else {
        // A failure too: the checkout says what is wrong with the order.
        go('Private', 'PlaceOrder', {passRespanceData: reply});
      }
      return;
    }
    const baskets = selectSelectedBaskets(state);
    if (baskets.length === 0) {
      return;
    }
    const result = await verify(createVerifyPayload(state, {baskets, Device_id}));
    if (!OrdersVerifyActionCart.fulfilled.match(result)) {
      notify(failureText(result.payload ?? {}), {title: ''});
    } else if (result.payload.status === 302) {
      refuse(result.payload);
    } else {
      go('Private', 'MultiCheckoutScreen', {passResponseData: result.payload, baskets});
    }
  };
}
