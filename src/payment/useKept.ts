import {useEffect, useEffectEvent, useState} from 'react';

import {useAppDispatch, useReadState} from '@/store/hooks';
import {keepChoice, keptChoice} from '@/store/keptChoices/keptChoicesSlice';

/**
 * `useState` for what the customer chooses at a checkout: whoever goes back a step and returns finds it
 * again, until it is paid for or they sign out. `about` names what is bought; without a name nothing is kept.
 */
export function useKept<Value>(about: string[], name: string, initial: Value) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const [value, setValue] = useState(() => keptChoice<Value>(readState(), about, name) ?? initial);
  const keep = useEffectEvent(() => {
    if (about.length > 0) {
      dispatch(keepChoice({about, name, value}));
    }
  });
  // From the start on: the purchase may have other names than at the last visit.
  useEffect(() => keep(), [value]);
  return [value, setValue] as const;
}
