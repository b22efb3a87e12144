import {useEffect, useId, useSyncExternalStore} from 'react';
import type {LayoutChangeEvent} from 'react-native';

import {useIsSeen} from '@/hooks/useIsSeen';

type Foot = {height: number; isSeen: boolean};

const feet = new Map<string, Foot>();
const listeners = new Set<() => void>();

function change(id: string, part: Partial<Foot>) {
  feet.set(id, {height: 0, isSeen: false, ...feet.get(id), ...part});
  listeners.forEach(tell => tell());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const highest = () =>
  Math.max(0, ...[...feet.values()].map(({height, isSeen}) => (isSeen ? height : 0)));

/** How high the page in sight ends with a button, which a notice has to leave free. */
export const useFootHeight = () => useSyncExternalStore(subscribe, highest);

/** For what stands at a page's end with the button that the customer needs next. Gives its `onLayout`. */
export function useFoot() {
  const id = useId();
  const isSeen = useIsSeen();
  useEffect(() => change(id, {isSeen}), [id, isSeen]);
  useEffect(
    () => () => {
      feet.delete(id);
      listeners.forEach(tell => tell());
    },
    [id],
  );
  return ({nativeEvent}: LayoutChangeEvent) => change(id, {height: nativeEvent.layout.height});
}
