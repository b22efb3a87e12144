import type {ReplyOf} from '@/records/route';
import {searchForGroceryList} from '@/records/routes/shoppingList';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';
import {hasLetterOrDigit, includesKeyword} from '@/utils/keywords';
import {within} from '@/utils/within';

import {
  addKeyword,
  clearAll,
  type GroceryQuery,
  selectFailedSearches,
  selectGroceryKeywords,
  selectGroceryList,
  setSearchResults,
} from './groceryShoppingListSlice';

const MAX_RESULTS = 20;
/** One request that hangs must not keep back what the others have found. */
const PATIENCE_MS = 15_000;

type Reply = ReplyOf<typeof searchForGroceryList>;

/**
 * Lists a name and searches it. What is no name ends with an empty list, a duplicate with nothing,
 * unless its search has failed.
 */
export const addKeywordAndSearchProducts = createRequestAction(
  'search/addKeywordAndSearchProducts',
  async (query: GroceryQuery, {dispatch, getState, requestId}): Promise<Reply | [] | undefined> => {
    const keyword = query.search.trim();
    if (!hasLetterOrDigit(keyword)) {
      return [];
    }
    if (!selectFailedSearches(getState()).some(({search}) => search.trim() === keyword)) {
      if (includesKeyword(selectGroceryKeywords(getState()), keyword)) {
        return undefined;
      }
      dispatch(addKeyword(keyword));
    }
    const language_id = getState().app.languageId;
    const reply = await ask(
      searchForGroceryList,
      {...query, language_id, start: 0, end: MAX_RESULTS},
      {timeout: PATIENCE_MS},
    );
    if (selectGroceryList(getState()).searches.includes(requestId)) {
      dispatch(setSearchResults({id: keyword, results: reply.data.items}));
    }
    return reply;
  },
);

type Fill = {items: string[]; vendorId?: number; cpc_id?: number | string};

/** Fills the list from given names. Without a vendor, whoever sells the first of them is the one. */
export const initializeGrocerySearch = createRequestAction(
  'grocery/initializeSearch',
  async (
    {items, vendorId: given, cpc_id}: Fill,
    {dispatch, signal},
  ): Promise<{vendorId?: number}> => {
    dispatch(clearAll());
    let vendorId = given;
    const [first] = items;
    if (!vendorId && first !== undefined) {
      const reply = await dispatch(addKeywordAndSearchProducts({search: first, cpc_id}))
        .unwrap()
        .catch(() => undefined);
      vendorId = reply && 'data' in reply ? reply.data.items[0]?.vendor_id : undefined;
    }
    // Whoever asked may close the list meanwhile, and open another list or vendor.
    if (vendorId && !signal.aborted) {
      const details = getVendorDetailsAction({
        vendor_id: vendorId,
        has_custom_list: true,
        has_top_selling: true,
        has_top_savers: true,
        has_last_order: true,
        start: 0,
        end: 30,
      });
      await within(dispatch(details), PATIENCE_MS);
    }
    for (const search of signal.aborted ? [] : items) {
      void dispatch(addKeywordAndSearchProducts({search, vendor_id: vendorId, cpc_id}));
    }
    return {vendorId};
  },
);
