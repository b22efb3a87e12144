import {useEffect, useState} from 'react';

import type {Tipping} from '@/records/verify';
import {setTippAnimation} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {roundToCents} from '@/utils/price/cents';

export type TipOption = Tipping['amounts'][number];
export type Tip = ReturnType<typeof useTip>;

const ANIMATION_MS = 3000;

/** The choice of an earlier visit, and where the host keeps a new one. */
type Kept = [amounts: TipOption[] | undefined, keep: (amounts: TipOption[]) => void];

/**
 * The rider's tip, given once for each of `orders`. The customer's choice is held here: every verify
 * reply brings a fresh tip block, with the back end's preselection.
 */
export function useTip(offered: Tipping | null, orders = 1, [kept, keep]: Partial<Kept> = []) {
  const dispatch = useAppDispatch();
  const oldTippValue = useAppSelector(state => state.splash.splashData.oldTippValue);
  const [amounts, updateTipping] = useState(kept);
  const [switched, onSwitchChange] = useState<boolean>();

  const tipping = offered && {
    ...offered,
    amounts: amounts ?? offered.amounts,
    save_tip_amount: switched ?? offered.save_tip_amount,
  };
  const tip = tipping?.amounts.find(one => one.is_selected)?.value ?? 0;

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
    tipping: orders > 0 && tipping?.amounts.length ? tipping : null,
    /** Of all orders together. */
    tip_amount: roundToCents(tip * orders),
    /** The customer wants to give it every time. */
    save_tip_amount: Boolean(tipping?.save_tip_amount),
    onSwitchChange,
    /** Takes this option in place of the one with its label; all others end unselected. */
    onTipChange: (changed: TipOption) => {
      const chosen = (tipping?.amounts ?? []).map(one =>
        one.label === changed.label ? changed : {...one, is_selected: false},
      );
      updateTipping(chosen);
      keep?.(chosen);
    },
  };
}
