import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef} from 'react';

import {offerSignIn} from '@/hooks/signInAgain';
import {useNotice} from '@/hooks/useNotice';
import {usePresence} from '@/hooks/usePresence';
import type {Payment} from '@/payment/types';
import {defaultErrorText, hasSessionEnded} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {
  selectOrderPlacing,
  selectVerified,
  setConfirmed,
} from '@/store/orderPlacing/orderPlacingSlice';
import {VerifyPaymentAction} from '@/store/orderPlacing/placeRequests';

import type {VerifiedCheckout} from './useCheckoutOrder';

/** Gives the engine's `confirm`: the back end says whether the chosen means keeps the order's discount. */
export function usePaymentCheck({order, promo, treasure_id}: VerifiedCheckout) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const notice = useNotice();
  const isPresent = usePresence();
  const held = () => selectOrderPlacing(readState()).PaymentConfirmation;
  const asking = useRef<{abort: () => void}>(undefined);
  // A late question would open over another page, or in the next checkout.
  useFocusEffect(useCallback(() => () => asking.current?.abort(), []));

  return async function verifyPayment(payment: Payment) {
    const {shouldVerifyPayment, isConfirmed} = held();
    // An answer counts for one payment: the next may be by another means.
    dispatch(setConfirmed(false));
    const hasDiscount = promo.appliedPromoCode || selectVerified(readState())?.isTreasureApplied;
    const hasAcceptedAll = isConfirmed && !hasDiscount;
    if (!shouldVerifyPayment || hasAcceptedAll) {
      return true;
    }
    const request = dispatch(
      VerifyPaymentAction({
        voucher_code: promo.appliedPromoCode,
        order_payment_mode: payment.order_payment_mode,
        master_card: payment.master_card,
        token_id: payment.cardId,
        card_prefix: payment.card_prefix,
        vendor_id: order.baskets[0]?.vendorId ?? 0,
        treasure_id,
      }),
    );
    asking.current = request;
    const result = await request;
    if (VerifyPaymentAction.rejected.match(result)) {
      if (isPresent()) {
        const tell = hasSessionEnded(result.error) ? offerSignIn : notice;
        tell(replyText(result.error, defaultErrorText()));
      }
      return false;
    }
    const hasPassed = held().isConfirmed;
    if (hasPassed) {
      dispatch(setConfirmed(false));
    }
    return hasPassed;
  };
}
