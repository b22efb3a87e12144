import {useFocusEffect, useNavigation, useRoute} from '@react-navigation/native';
import {unwrapResult} from '@reduxjs/toolkit';
import {type RefObject, useEffect, useEffectEvent, useState} from 'react';

import {DeliveryType} from '@/constants/enumerations';
import {emitAppEvent} from '@/device/appEvents';
import {deviceInfo} from '@/device/deviceInfo';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import type {CommonParams} from '@/navigation/params';
import type {CartProduct} from '@/records/cart';
import type {Product} from '@/records/product';
import type {OrderVerifyResponse, PriceUpdate} from '@/records/verify';
import type {PriceChangedSheetHandle} from '@/screens/cart/priceChange/PriceChangedSheet';
import type {UpsaleHandle} from '@/screens/cart/upsell/CheckoutUpsaleScreen';
import {useUpSaleOPsettings} from '@/screens/cart/upsell/experiments';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useCheckoutAddress} from '@/shop/cart/useCheckoutAddress';
import {setProxyCheckoutInProgress, setVehicleNumber, takeListPrices} from '@/store/cart/cartSlice';
import {getCheckoutItems} from '@/store/cart/getCheckoutItems';
import {setOnCheckoutClicked} from '@/store/common/commonSlice';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {failureOf} from '@/store/orderPlacing/findings';
import {listPriceChanges, type ShownPriceChange} from '@/store/orderPlacing/priceChanges';
import {priceUpdatesOf, readVerify} from '@/store/orderPlacing/verify';
import {giveUpOnLeaving, verifyUnderLoader} from '@/store/orderPlacing/verifyUnderLoader';

/** A reply with the lines and the address that it is about. */
type Verified = {reply: OrderVerifyResponse; lines: CartProduct[]; addressId?: number | null};
/** An accepted reply whose new prices the customer has yet to accept. */
type Pending = Verified & {updates: PriceUpdate[]; changes: ShownPriceChange[]};

/** The way from the cart's checkout button: sign-in, upsell, address, one verify, new prices, checkout. */
export function useVerifyCheckout(
  upsell: RefObject<UpsaleHandle | null>,
  prices: RefObject<PriceChangedSheetHandle | null>,
  upSaleProducts?: Product[],
) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const go = useGo();
  const notify = useNotice();
  const {send} = useSend();
  const {isEnabled} = useUpSaleOPsettings();
  const {ensureAddress, afterPlace, confirmIfFar, tellRefusedAddress} = useCheckoutAddress();
  const [pending, setPending] = useState<Pending>();
  const {isMovaroAI, takeAddress}: NonNullable<CommonParams['Cart']> = useRoute().params ?? {};

  useFocusEffect(giveUpOnLeaving);

  // The checkout comes back for an address when an order to collect is to be delivered after all.
  const askForAddress = useEffectEvent(() => {
    navigation.setParams({takeAddress: false} as never);
    ensureAddress();
  });
  useEffect(() => {
    if (takeAddress) {
      askForAddress();
    }
  }, [takeAddress]);

  /** The checkout reads the basket's copy, which would otherwise end as the cart leaves the view. */
  const keepCopy = () => dispatch(setProxyCheckoutInProgress(readState().cart.isMultiCartProxy));

  /**
   * Lines that have changed since, or turned out to be paid for, have another bill, and so has an address that the
   * phone has found meanwhile: the checkout asks for it.
   */
  const billOf = ({reply, lines, addressId}: Verified) => {
    const {cart, app} = readState();
    return cart.items === lines && app.deliveryDetails?.address_id === addressId ? reply : {};
  };

  function moveToPlaceOrder(passRespanceData: object) {
    keepCopy();
    go('Private', 'PlaceOrder', {passRespanceData, ...(isMovaroAI && {isMovaroAI})});
  }

  function tellPrices(verified: Verified) {
    const updates = readVerify(verified.reply).results.flatMap(priceUpdatesOf);
    const changes = listPriceChanges(readState().cart.items, updates);
    setPending({...verified, updates, changes});
    if (changes.length > 0) {
      prices.current?.open();
    } else {
      moveToPlaceOrder(billOf(verified));
    }
  }

  function acceptPriceChange() {
    if (pending) {
      // Before the new prices, which the reply knows already, change the lines as well.
      const bill = billOf(pending);
      dispatch(takeListPrices(pending.updates));
      moveToPlaceOrder(bill);
    }
  }

  function tellRefusal(message: string) {
    notify(message, {title: ''});
    emitAppEvent('cartRefused');
  }

  function answer(verified: Verified) {
    const {reply} = verified;
    const {refusal} = readVerify(reply);
    const message = refusal?.message ?? failureOf(reply);
    if (refusal?.isAboutAddress) {
      tellRefusedAddress(refusal.message);
    } else if (message) {
      tellRefusal(message);
    } else {
      tellPrices(verified);
    }
  }

  function verify(delivery_type: DeliveryType) {
    const body = getCheckoutItems(readState());
    const lines = readState().cart.items;
    const addressId = readState().app.deliveryDetails?.address_id;
    if (!body) {
      return;
    }
    const request = async () => {
      dispatch(setVehicleNumber(''));
      const Device_id = await deviceInfo.getUniqueId();
      const order_info = {...body.order_info, delivery_type};
      const {utmParams} = readState().services;
      const asked = {...body, order_info, Device_id, utmParams};
      return unwrapResult(await dispatch(verifyUnderLoader(asked)));
    };
    void send({request, onDone: reply => answer({reply, lines, addressId}), onFailed: tellRefusal});
  }

  function orderVerify() {
    const state = readState();
    const [first] = state.cart.items;
    if (!first) {
      return;
    }
    if (isGcc(state)) {
      // The address screens verify, and have to know that it is for this cart.
      dispatch(setOnCheckoutClicked(false));
      keepCopy();
      ensureAddress();
    } else if (state.cart.takeaway_id === first.vendor_id) {
      verify(DeliveryType.TAKE_AWAY);
    } else {
      afterPlace(() => ensureAddress() && confirmIfFar(() => verify(DeliveryType.DELIVERY)));
    }
  }

  function handleOnBeforeVerify() {
    haptic('impactMedium');
    const {auth, cart} = readState();
    if (!auth.isLogin) {
      go('Auth', 'AuthPhoneLogin', {fromBasket: true});
      return;
    }
    if (isEnabled && upSaleProducts?.length) {
      upsell.current?.open();
      return;
    }
    if (isEnabled) {
      AnalyticService.recordEvent('upsell_sheet_skipped', null, {
        reason: upSaleProducts ? 'not_enough_items' : 'recs_unavailable',
        vendor_id: cart.items[0]?.vendor_id,
        vendor_name: cart.items[0]?.vendor_name,
      });
    }
    orderVerify();
  }

  return {
    handleOnBeforeVerify,
    orderVerify,
    priceChanges: pending?.changes,
    acceptPriceChange,
  };
}
