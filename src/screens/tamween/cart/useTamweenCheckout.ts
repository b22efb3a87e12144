import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {useModalizeAlert} from '@/components/feedback';
import {deviceInfo} from '@/device/deviceInfo';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import type {OrderVerifyResponse} from '@/records/verify';
import {recordTamween} from '@/screens/tamween/shared/events';
import {useTamweenNotice} from '@/screens/tamween/shared/useTamweenNotice';
import {useCheckoutAddress} from '@/shop/cart/useCheckoutAddress';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {OrdersVerifyActionCart, readVerify} from '@/store/orderPlacing/verify';
import {selectTamweenOrderPayload} from '@/store/tamween/orderPayload';
import {selectAllTamweenCart} from '@/store/tamween/tamweenSlice';

/** The way from the card's cart to the checkout: sign-in, address, one verify. */
export function useTamweenCheckout() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const go = useGo();
  const {ensureAddress, afterPlace} = useCheckoutAddress();
  const {openAlert, closeAlert} = useModalizeAlert();
  const {tellFailure} = useTamweenNotice();
  const {send, isBusy} = useSend();

  // The refusal stays open below the addresses, and is over with another one or another page.
  const isAddressRefused = useRef(false);
  const address = useAppSelector(state => state.app.deliveryDetails?.address_id);
  const isFocused = useIsFocused();
  const endRefusal = useEffectEvent(() => {
    if (isAddressRefused.current) {
      isAddressRefused.current = false;
      closeAlert();
    }
  });
  useEffect(() => {
    endRefusal();
  }, [address, isFocused]);

  function moveToPlaceOrder(passRespanceData: object) {
    recordTamween('dazura_move_to_place_order', 'TAMWEEN_CART_SCREEN');
    go('Private', 'PlaceOrder', {passRespanceData, from: 'tamween'});
  }

  function answer(reply: OrderVerifyResponse, lines: CartProduct[], addressId?: number | null) {
    const {refusal} = readVerify(reply);
    if (!refusal) {
      const state = readState();
      const isSameAddress = state.app.deliveryDetails?.address_id === addressId;
      // Lines or an address that have changed during the wait have another bill, which the checkout then asks for.
      moveToPlaceOrder(isSameAddress && selectAllTamweenCart(state) === lines ? reply : {});
      return;
    }
    const chooseAddress = () => dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
    isAddressRefused.current = refusal.isAboutAddress;
    openAlert({
      variant: 'warning',
      subtitle: text('tamween', 'Tamween'),
      message: refusal.message,
      primaryButton: refusal.isAboutAddress
        ? {label: text('Change_Location', 'Change Location'), onPress: chooseAddress}
        : {label: text('ok', 'OK'), onPress: closeAlert},
    });
  }

  async function handleCheckout() {
    haptic('impactMedium');
    if (!readState().auth.isLogin) {
      go('Auth', 'AuthPhoneLogin');
      return;
    }
    const body = selectTamweenOrderPayload(readState());
    if (!body || !ensureAddress()) {
      return;
    }
    const lines = selectAllTamweenCart(readState());
    // Not `address`, which is as old as the press: one that was just chosen may have got its id since.
    const addressId = readState().app.deliveryDetails?.address_id;
    await send({
      async request() {
        const Device_id = await deviceInfo.getUniqueId();
        const {utmParams} = readState().services;
        const order = {...body, Device_id, utmParams, from: 'tamween'} as const;
        return dispatch(OrdersVerifyActionCart(order)).unwrap();
      },
      onDone: reply => answer(reply, lines, addressId),
      onFailed: message => tellFailure(message),
    });
  }

  return {handleCheckout: () => afterPlace(() => void handleCheckout()), isLoading: isBusy};
}
