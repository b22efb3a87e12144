import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

import type {PaidBy} from './types';

/**
 * Leads on from a paid checkout: at once, or when the customer comes back to it, because it may be paid
 * while another page lies over it.
 */
export function useShowPaid() {
  const navigation = useNavigation();
  const waiting = useRef<() => void>(undefined);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        const show = waiting.current;
        waiting.current = undefined;
        show?.();
      }),
    [navigation],
  );
  return (show: () => void, {isWatched, noteTold}: PaidBy) => {
    if (isWatched) {
      show();
    } else {
      waiting.current = () => {
        noteTold();
        show();
      };
    }
  };
}
