import {useEffect, useSyncExternalStore} from 'react';

import {useAppSelector} from '@/store/hooks';

import {isInDoubt, payerOf, readDoubts, watchDoubts} from './doubts';

/**
 * Whether a payment for one of these subjects may still go through. What would undo it, such as the end of
 * a reservation, has to wait. Screens outside the checkout may ask too.
 */
export function useInDoubt(subjects: string[]) {
  const payer = useAppSelector(payerOf);
  useEffect(() => void readDoubts(), []);
  return useSyncExternalStore(watchDoubts, () => isInDoubt({payer, subjects}));
}
