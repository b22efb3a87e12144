import {createContext, use, useSyncExternalStore} from 'react';

/** The place of the surrounding cell in home's list. */
export const HomeCellIndexContext = createContext<number | undefined>(undefined);

// Outside React, so that scrolling draws only the widgets whose answer changes.
let visible = new Set<number>();
const listeners = new Set<() => void>();

export function setVisibleHomeCells(indices: number[]) {
  visible = new Set(indices);
  listeners.forEach(listener => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Always true outside home's list, and while the list names no row: after loading it does so only at
 * the first scroll, and until then it has drawn hardly more than what is in sight.
 */
export function useIsHomeCellVisible() {
  const index = use(HomeCellIndexContext);
  return useSyncExternalStore(
    subscribe,
    () => index === undefined || visible.size === 0 || visible.has(index),
  );
}
