import {createContext, useContext} from 'react';

import {useAppDispatch, useReadState} from '@/store/hooks';
import type {MarketplaceScope} from '@/store/marketplace/buildScopedMarketplaceSlice';
import {marketplaceConfig} from '@/store/marketplace/marketplaceSlices';
import {mergeMarketplaceListParams} from '@/store/marketplace/selections';

/** The page cache that the marketplace around a piece works on. */
export const MarketplaceScopeContext = createContext<MarketplaceScope>(marketplaceConfig);
export const useMarketplaceScope = () => useContext(MarketplaceScopeContext);

/** Names one page of the cache, and what it is asked for with. */
export type PageAddress = {pageKey: string; platform_id: number; category_id?: number};

/** Gives the function that asks for a page of the listing, with the filters that hold at that moment. */
export function usePageRequest({pageKey, platform_id, category_id}: PageAddress) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {thunks, selectors} = useMarketplaceScope();
  return (page: number) => {
    const base = {platform_id, page, ...(category_id ? {category_id} : {})};
    const held = selectors.page(readState(), pageKey);
    // A filtered answer brings only the listing, so the rest of the page has to come first.
    const selections = held?.sections.length ? held : undefined;
    void dispatch(thunks.getData(mergeMarketplaceListParams(base, selections)));
  };
}
