import {useLayoutEffect} from 'react';

import {TipSection} from '@/screens/checkout/shared/sections/tips/TipSection';
import type {Tip} from '@/screens/checkout/shared/sections/tips/useTip';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateApplyTipValue,
  updateSaveTipAmount,
} from '@/store/orderPlacing/orderPlacingSlice';

type Props = {tip: Tip; isOnCashOnDelivery: boolean; isMultiOrder?: boolean};

/** Keep it mounted while it draws nothing: it writes the applied tip. */
export function OrderTip({tip, isOnCashOnDelivery, isMultiOrder}: Props) {
  const dispatch = useAppDispatch();
  const {tip_amount, save_tip_amount} = useAppSelector(selectOrderPlacing);
  // A cash order has no tip, and that 0 must not be saved as the customer's default.
  const applied = isOnCashOnDelivery ? 0 : tip.tip_amount;
  const isSaved = !isOnCashOnDelivery && tip.save_tip_amount;

  useLayoutEffect(() => {
    if (tip_amount !== applied) {
      dispatch(updateApplyTipValue({tip_amount: applied}));
    }
    if (save_tip_amount !== isSaved) {
      dispatch(updateSaveTipAmount(isSaved));
    }
  }, [dispatch, tip_amount, applied, save_tip_amount, isSaved]);

  return !isOnCashOnDelivery && <TipSection tip={tip} isMultiOrder={isMultiOrder} />;
}
