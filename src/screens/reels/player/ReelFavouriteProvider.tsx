import {createContext, type ReactNode, use, useState, useSyncExternalStore} from 'react';

import {watchSession} from '@/services/api/session';

function createPendingHearts() {
  const values = new Map<number, boolean | undefined>();
  const listeners = new Set<() => void>();
  return {
    read: (productId: number) => values.get(productId),
    set(productId: number, isSaved: boolean | undefined) {
      values.set(productId, isSaved);
      listeners.forEach(listener => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const PendingHearts = createContext<ReturnType<typeof createPendingHearts>>({
  read: () => undefined,
  set: () => {},
  subscribe: () => () => {},
});

const startHearts = () => ({hearts: createPendingHearts(), isSameCustomer: watchSession()});
let latest = startHearts();

/** They outlast the player: opened again, it would show an old heart, and the next tap would undo the first. */
function heartsOfCustomer() {
  if (!latest.isSameCustomer()) {
    latest = startHearts();
  }
  return latest.hearts;
}

/** Holds the hearts whose request is under way, so that all pages of one product show the same. */
export function ReelFavouriteProvider({children}: {children: ReactNode}) {
  const [hearts] = useState(heartsOfCustomer);
  return <PendingHearts value={hearts}>{children}</PendingHearts>;
}

export function useReelFavouritePending(productId?: number) {
  const hearts = use(PendingHearts);
  const readPendingSaved = () => (productId === undefined ? undefined : hearts.read(productId));
  return {
    pendingSaved: useSyncExternalStore(hearts.subscribe, readPendingSaved),
    readPendingSaved,
    setPendingSaved: (isSaved?: boolean) => {
      if (productId !== undefined) {
        hearts.set(productId, isSaved);
      }
    },
  };
}
