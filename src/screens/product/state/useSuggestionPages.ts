import type {Dispatch} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useOPSettings} from '@/screens/product/useOPSettings';
import {useProductParams} from '@/screens/product/useProductParams';
import {useAppDispatch} from '@/store/hooks';
import {getProductSuggestions} from '@/store/productDetails/productDetailsRequests';
import {productId} from '@/utils/productFacts';
import {withVendor} from '@/utils/withVendor';

import type {DetailsAction} from './detailsState';

/** Loads the suggestion `page` into the state. */
export function useSuggestionPages(page: number, send: Dispatch<DetailsAction>) {
  const dispatch = useAppDispatch();
  const {item, vendor} = useProductParams();
  const {isSuggestionEnabled, stackLimit} = useOPSettings();

  async function fetchSuggestedProducts(signal: AbortSignal) {
    const id = productId(item);
    if (!isSuggestionEnabled || stackLimit <= 0 || id === undefined) {
      send({type: 'TOGGLE_LOADING', payload: {isLoading: false, hasMore: false}});
      return;
    }
    send({type: 'TOGGLE_LOADING', payload: {isLoading: true}});
    const {vendor_id, platform_id} = item;
    const request = {page, product_id: [id], vendor_id, platform_id, is_from: 'product_page'};
    const outcome = await dispatch(getProductSuggestions(request, {signal}));
    if (signal.aborted) {
      return;
    }
    const sections = getProductSuggestions.fulfilled.match(outcome) ? outcome.payload.sections : [];
    const seller = {vendor_id: vendor_id ?? vendor?.id, platform_id};
    const rail = sections.find(section => !section.vertical);
    if (page === 1 && rail?.items.length) {
      const horizontalList = withVendor(rail.items, seller);
      send({type: 'SET_HORIZONTAL_LIST', payload: {title: rail.title, horizontalList}});
    }
    const grid = sections.find(section => section.vertical);
    if (grid?.items.length) {
      const suggestion = withVendor(grid.items, seller);
      send({type: 'SET_SUGGESTION', payload: {title: grid.title, suggestion}});
    }
    // A failure ends the paging too: the page does well without suggestions.
    const hasMore = Boolean(grid?.items.length && grid.has_more);
    send({type: 'TOGGLE_LOADING', payload: {isLoading: false, hasMore}});
  }

  return useLoad(fetchSuggestedProducts, page);
}
