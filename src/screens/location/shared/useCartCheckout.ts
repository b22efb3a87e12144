import {deviceInfo} from '@/device/deviceInfo';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import type {Id} from '@/navigation/paramTypes';
import {rootNavigationRef} from '@/navigation/rootReference';
import {getStore} from '@/services/storeAccess';
import {updateLoadingCart} from '@/store/cart/cartSlice';
import {getCheckoutItems} from '@/store/cart/getCheckoutItems';
import {useAppDispatch} from '@/store/hooks';
import {OrdersVerifyActionCart, type VerifyReply} from '@/store/orderPlacing/verify';

type Options = {
  /** The order cannot go to this address; the customer has to choose another one. */
  onChangeAddress?: (message: string) => void;
};

/** Takes the legacy cart to checkout, for the delivery place or for another address. */
export function useCartCheckout({onChangeAddress}: Options = {}) {
  const dispatch = useAppDispatch();
  // The screen that asked may have closed before the back end answers.
  const go = useGo(rootNavigationRef);
  const notify = useNotice();

  return async (address_id?: Id) => {
    const body = getCheckoutItems(getStore().getState());
    if (!body) {
      return;
    }
    dispatch(updateLoadingCart(true));
    const result = await dispatch(
      OrdersVerifyActionCart({
        ...body,
        Device_id: await deviceInfo.getUniqueId(),
        ...(address_id !== undefined && {order_info: {...body.order_info, address_id}}),
      }),
    );
    dispatch(updateLoadingCart(false));
    const reply: VerifyReply = result.payload ?? {};
    if (reply.status !== 302) {
      go('Private', 'PlaceOrder', {passRespanceData: reply});
    } else if (reply.show_change_address) {
      onChangeAddress?.(reply.message_en ?? '');
    } else {
      notify(reply.message_en ?? '', {title: ''});
    }
  };
}
