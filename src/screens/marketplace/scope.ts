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

/** Gives what a page of the listing is asked for with: the filters that hold at that moment. */
function usePageQuestion({pageKey, platform_id, category_id}: PageAddress) {
  const readState = useReadState();
  const {selectors} = useMarketplaceScope();
  return (page: number) => {
    const base = {platform_id, page, ...(category_id ? {category_id} : {})};
    const held = selectors.page(readState(), pageKey);
    // A filtered answer brings only the listing, so the rest of the page has to come first.
    const selections = held?.sections.length ? held : undefined;
    return mergeMarketplaceListParams(base, selections);
  };
}

/** Gives the function that asks for a page of the listing. The first one empties it. */
export function usePageRequest(address: PageAddress) {
  const dispatch = useAppDispatch();
  const {thunks} = useMarketplaceScope();
  const questionOf = usePageQuestion(address);
  return (page: number) => void dispatch(thunks.getData(questionOf(page)));
}

/** Gives the function that asks anew for the pages that there are, and keeps them until they have come. */
export function usePageRefresh(address: PageAddress) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {thunks, selectors} = useMarketplaceScope();
  const questionOf = usePageQuestion(address);
  return (signal: AbortSignal) => {
    const {page = 1} = selectors.page(readState(), address.pageKey) ?? {};
    return dispatch(thunks.refresh(questionOf(page), {signal})).unwrap();
  };
}
