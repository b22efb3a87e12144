import {useEffect} from 'react';

import {useKept} from '@/payment/useKept';
import type {Tipping} from '@/records/verify';
import {setTippAnimation} from '@/store/app/appSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {roundToCents} from '@/utils/price/cents';

export type TipOption = Tipping['amounts'][number];
export type Tip = ReturnType<typeof useTip>;

const ANIMATION_MS = 3000;

/**
 * The rider's tip, given once for each of `orders`. The customer's choice is held here: every verify
 * reply brings a fresh tip block, with the back end's preselection. `about` names what is bought.
 */
export function useTip(offered: Tipping | null, orders = 1, about: string[] = []) {
  const dispatch = useAppDispatch();
  const oldTippValue = useAppSelector(state => state.splash.splashData.oldTippValue);
  const [choice, onTipChange] = useKept<TipOption | undefined>(about, 'tip', undefined);
  const [switched, onSwitchChange] = useKept<boolean | undefined>(about, 'savesTip', undefined);

  const tipping = offered && {
    ...offered,
    // It takes the place of the option with its label; all others end unselected.
    amounts: choice
      ? offered.amounts.map(one =>
          one.label === choice.label ? choice : {...one, is_selected: false},
        )
      : offered.amounts,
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
    onTipChange,
  };
}
