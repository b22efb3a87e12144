import {useIsFocused} from '@react-navigation/native';
import {useEffectEvent, useId, useLayoutEffect} from 'react';

/**
 * Two checkouts may lie over each other, and share a partition. Each takes it over as it comes into view.
 * False while it is another's: nothing may be drawn with that one's total.
 */
export function usePartitionOwner(openedBy: string | null, open: (id: string) => void): boolean {
  const id = useId();
  const isFocused = useIsFocused();
  const isOwner = openedBy === id;
  const take = useEffectEvent(() => open(id));
  useLayoutEffect(() => {
    if (isFocused && !isOwner) {
      take();
    }
  }, [isFocused, isOwner]);
  return isOwner;
}
