import {createContext, type ReactNode, type RefObject, useContext} from 'react';

import type {ListRef} from '@/components/List';

const ScrollContext = createContext<{scrollToStickyFilters: (index: number) => void} | null>(null);

export const useMarketplaceScroll = () => useContext(ScrollContext);

type Props = {listRef: RefObject<ListRef | null>; children: ReactNode};

/** Lets a row bring itself to the top of the list. */
export function MarketplaceScrollProvider({listRef, children}: Props) {
  const scrollToStickyFilters = (index: number) =>
    requestAnimationFrame(() =>
      listRef.current?.scrollToIndex({index, viewPosition: 0, animated: true}),
    );
  return <ScrollContext value={{scrollToStickyFilters}}>{children}</ScrollContext>;
}
