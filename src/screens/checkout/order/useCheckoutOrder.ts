import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {useNotice} from '@/hooks/useNotice';
import {followEditedAddress} from '@/shop/cart/followEditedAddress';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {type CheckoutOrder, currentOrder} from '@/store/orderPlacing/checkoutOrder';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

import {useOrderPromo} from './sections/useOrderPromo';
import {useVerifiedOrder} from './useVerifiedOrder';

export type VerifiedCheckout = ReturnType<typeof useCheckoutOrder>;

/** The order with its code, verified again on every return to the screen and for every new address. */
export function useCheckoutOrder(opened: CheckoutOrder) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const notice = useNotice();
  const isFocused = useIsFocused();
  const addressId = useAppSelector(state => state.app.deliveryDetails?.address_id);
  const {InitialOrder, outdate, ...verified} = useVerifiedOrder(opened);
  const promo = useOrderPromo(code => InitialOrder(code));
  const isFirstTime = useRef(true);

  /** Verifies with the code, or without one that counts no more. What is in `told` is not told again. */
  async function verifyAgain(...told: string[]) {
    const verify = async (code: string) => {
      const refusal = (await InitialOrder(code))?.refusal;
      if (refusal && !told.includes(refusal.message)) {
        told.push(refusal.message);
        notice(refusal.message);
      }
      return refusal;
    };
    const code = promo.appliedPromoCode;
    const refusal = await verify(code);
    // The order may have become too small for its code. Another address may mend the rest, but a page
    // without a bill offers none.
    const isMendable = refusal?.isAboutAddress && selectVerified(readState());
    return refusal && code && !isMendable ? verify('') : refusal;
  }

  /** True when the kept reply is about what the carts hold now. */
  async function refresh() {
    outdate();
    if (currentOrder(readState(), verified.order).baskets.length === 0) {
      if (navigation.canGoBack()) {
        navigation.goBack();
      }
      return false;
    }
    const code = promo.appliedPromoCode;
    const refusal = await verifyAgain();
    const isMendedHere = opened.source === 'cart' || (code && refusal?.isAboutAddress);
    if (refusal && !(isMendedHere && selectVerified(readState()))) {
      // The hub shows which basket is at fault, and goes on with the others. Without a bill there is no page.
      navigation.goBack();
    }
    return !verified.isOutdated();
  }

  const ValidatePlaceOrderDatas = useEffectEvent(() => {
    dispatch(followEditedAddress());
    const isHandedOver = isFirstTime.current && selectVerified(readState()) !== null;
    isFirstTime.current = false;
    // The hub verifies without a treasure, so its total lacks the discount.
    const lacksTreasure = opened.source === 'baskets' && verified.treasure_id !== null;
    if (!isHandedOver || opened.isTakeaway || lacksTreasure) {
      void refresh();
    }
  });
  useEffect(() => {
    if (isFocused) {
      ValidatePlaceOrderDatas();
    }
  }, [isFocused, addressId]);

  /** The customer gives up the treasure, or else the code, to pay in the chosen way. */
  const dropDiscount = () =>
    selectVerified(readState())?.isTreasureApplied
      ? InitialOrder(promo.appliedPromoCode, null)
      : InitialOrder('');

  /** Takes a new total if there is one, after a refusal that has been told. */
  const reprice = (told = '') => verifyAgain(told);

  return {...verified, promo, refresh, reprice, dropDiscount};
}
