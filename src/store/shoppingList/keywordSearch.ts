import type {Product} from '@/records/product';
import {reportIfOwnFault} from '@/services/reportError';
import {createRequestAction} from '@/store/createRequestAction';
import {includesKeyword} from '@/utils/keywords';

import {selectAllResults, selectKeywords} from './selectors';
import {MAX_RESULTS, type ProductQuery, searchProducts} from './shoppingListRequests';
import {insertKeyword, selectShoppingList} from './shoppingListSlice';

/**
 * Lists a keyword, in the place of `prevId` if given, and searches it. A duplicate ends with nothing,
 * unless its search has failed.
 */
export const addKeywordAndSearchProducts = createRequestAction(
  'shoppingList/searchProducts',
  async (
    {prevId, ...query}: ProductQuery & {prevId?: string | null},
    {dispatch, getState},
  ): Promise<Product[] | undefined> => {
    const hasFailed = selectAllResults(getState()).some(
      entry => entry.id === query.search && entry.hasFailed,
    );
    if (!hasFailed && includesKeyword(selectKeywords(getState()), query.search)) {
      return undefined;
    }
    dispatch(insertKeyword({keyword: query.search, prevId}));
    return searchProducts(query, MAX_RESULTS);
  },
);

/** Searches the lines of a photo one after the other; each appears with its products. */
export const batchKeywordAndSearch = createRequestAction(
  'shoppingList/batchKeywordAndSearch',
  async (
    {keywords, ...scope}: Omit<ProductQuery, 'search'> & {keywords: string[]},
    {dispatch, getState, requestId},
  ): Promise<void> => {
    const listed = selectKeywords(getState());
    for (const keyword of keywords.filter(one => !includesKeyword(listed, one))) {
      const results = await searchProducts({...scope, search: keyword}, MAX_RESULTS).catch(
        (error: unknown) => {
          reportIfOwnFault('Searching a line of a photo', error);
          return undefined;
        },
      );
      if (!selectShoppingList(getState()).batches.some(({id}) => id === requestId)) {
        return;
      }
      dispatch(insertKeyword({keyword, results, hasFailed: !results}));
    }
  },
);
