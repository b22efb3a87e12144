import {useLayoutEffect} from 'react';

import {TipSection} from '@/screens/checkout/shared/sections/tips/TipSection';
import {useTip} from '@/screens/checkout/shared/sections/tips/useTip';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateApplyTipValue,
  updateSaveTipAmount,
} from '@/store/orderPlacing/orderPlacingSlice';

type Props = {isOnCashOnDelivery: boolean; tipOrderCount?: number; isMultiOrder?: boolean};

/** Keep it mounted while it draws nothing: it holds the choice, and writes the applied tip. */
export function OrderTip({isOnCashOnDelivery, tipOrderCount = 1, isMultiOrder}: Props) {
  const dispatch = useAppDispatch();
  const {tipping, tip_amount, save_tip_amount} = useAppSelector(selectOrderPlacing);
  const tip = useTip(tipping, tipOrderCount);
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
