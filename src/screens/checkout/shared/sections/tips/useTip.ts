import {useEffect, useLayoutEffect, useState} from 'react';

import type {Tipping} from '@/records/verify';
import {setTippAnimation} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateApplyTipValue,
  updateSaveTipAmount,
} from '@/store/orderPlacing/orderPlacingSlice';
import {roundToCents} from '@/utils/price/cents';

export type TipOption = Tipping['amounts'][number];

const ANIMATION_MS = 3000;

/**
 * The rider's tip, given once for each of `tipOrderCount` orders. The customer's choice is held here:
 * every verify reply brings the partition a fresh tip block, with the back end's preselection.
 */
export function useTip(isOnCashOnDelivery: boolean, tipOrderCount: number) {
  const dispatch = useAppDispatch();
  const {tipping: offered, tip_amount, save_tip_amount} = useAppSelector(selectOrderPlacing);
  const oldTippValue = useAppSelector(state => state.splash.splashData.oldTippValue);
  const [amounts, updateTipping] = useState<TipOption[]>();
  const [switched, onSwitchChange] = useState<boolean>();

  const tipping = offered && {
    ...offered,
    amounts: amounts ?? offered.amounts,
    save_tip_amount: switched ?? offered.save_tip_amount,
  };
  const tip = isOnCashOnDelivery ? 0 : (tipping?.amounts.find(one => one.is_selected)?.value ?? 0);
  const tipTotal = roundToCents(tip * tipOrderCount);
  // A cash order has no tip, and that 0 must not be saved as the customer's default.
  const isSaved = !isOnCashOnDelivery && Boolean(tipping?.save_tip_amount);

  useLayoutEffect(() => {
    if (tip_amount !== tipTotal) {
      dispatch(updateApplyTipValue({tip_amount: tipTotal}));
    }
    if (save_tip_amount !== isSaved) {
      dispatch(updateSaveTipAmount(isSaved));
    }
  }, [dispatch, tip_amount, tipTotal, save_tip_amount, isSaved]);

  useEffect(() => {
    if (tip === 0 || tip === oldTippValue) {
      return;
    }
    dispatch(setTippAnimation(true));
    const end = () => dispatch(setTippAnimation(false));
    const timer = setTimeout(end, ANIMATION_MS);
    return () => {
      clearTimeout(timer);
      end();
    };
  }, [dispatch, tip, oldTippValue]);

  return {
    tipping,
    tipTotal,
    onSwitchChange,
    /** Takes this option in place of the one with its label; all others end unselected. */
    onTipChange: (changed: TipOption) =>
      updateTipping(
        tipping?.amounts.map(one =>
          one.label === changed.label ? changed : {...one, is_selected: false},
        ),
      ),
  };
}
