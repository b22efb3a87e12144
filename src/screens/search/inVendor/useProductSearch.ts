import {useEffect, useState} from 'react';

import {isRTL} from '@/device/direction';
import {useKeptVertical} from '@/hooks/useKeptVertical';
import {useLoad} from '@/hooks/useLoad';
import {useSuggestions, useTypingPause} from '@/screens/search/useSuggestions';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {resetproductStateAction} from '@/store/search/productSearchSlice';
import {
  type Found,
  getBrands,
  getTopSellingTopSavingPaginationProducts,
  SearchcategoryProduct,
} from '@/store/search/productSearchSteps';
import {scopeOf} from '@/store/search/searchSteps';

import {openingOf, type ProductSearchParams} from './opening';

const TYPING_PAUSE_MS = 1000;

/**
 * The state and the requests of the search inside a vendor. These pages can lie above each other, so
 * each shows its own replies and not the partition's. In Arabic a pause in typing searches; in
 * English it brings suggestions.
 */
export function useProductSearch(params: ProductSearchParams) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const vendorId = Number(params.vendor_id) || 0;
  const firstWord = (params.fromShoppingList && params.keyword) || '';

  const [opening] = useState(() => openingOf(params, readState().productSearch.allProducts));
  const [searchWord, setSearchWord] = useState(firstWord);
  const [isTyping, setTyping] = useState(false);
  // `turn` tells a search from an earlier one of the same text.
  const [asked, setAsked] = useState(firstWord ? {keyword: firstWord, turn: 0} : null);

  useKeptVertical();

  const list = useLoad(async (signal): Promise<Found> => {
    if (opening.kind === 'given') {
      return {categories: [{products: opening.products}]};
    }
    if (opening.kind === 'custom') {
      return dispatch(getBrands(vendorId, opening.listId, signal));
    }
    const key = opening.kind === 'top' ? opening.key : 'topSelling';
    return dispatch(getTopSellingTopSavingPaginationProducts(vendorId, key, signal));
  });

  const results = useLoad(async signal => {
    const vendor = {vendorId, vendorName: params.vendor_name, cpcId: params.cpc_id};
    return asked ? dispatch(SearchcategoryProduct(vendor, asked.keyword, signal)) : undefined;
  }, asked);

  function search(keyword: string) {
    setTyping(false);
    setSearchWord(keyword);
    setAsked({keyword, turn: (asked?.turn ?? 0) + 1});
  }
  const filterProductBySearch = (text: string) => search(text.trim() ? text.toLowerCase() : '');

  const suggests = isTyping && !isRTL();
  const hasWord = searchWord.trim() !== '';
  useSuggestions(suggests ? searchWord.toLowerCase() : null, TYPING_PAUSE_MS, () => ({
    ...scopeOf(readState(), false, null),
    vendor_id: vendorId,
  }));
  useTypingPause(isTyping && isRTL() && hasWord ? searchWord : null, TYPING_PAUSE_MS, search);

  useEffect(() => () => void dispatch(resetproductStateAction()), [dispatch]);

  const typingView = suggests ? 'suggestions' : 'waiting';
  return {
    opening,
    searchWord,
    opensKeyboard: opening.kind === 'initial' && !firstWord,
    view: !hasWord ? 'opening' : isTyping ? typingView : 'results',
    list,
    results,
    filterProductBySearch,
    handleSearchChange: (text: string) => {
      setSearchWord(text);
      setTyping(true);
    },
    handleSubmitEditing: () => {
      if (!isRTL()) {
        filterProductBySearch(searchWord);
      }
    },
    handleClear: () => search(''),
  } as const;
}
