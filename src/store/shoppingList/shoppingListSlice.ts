import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {Product} from '@/records/product';
import type {ProductCategory} from '@/records/search';
import {isSameId} from '@/records/shape';
import type {Selection, ShoppingList, VendorChip} from '@/records/shoppingList';
import {signedOut} from '@/store/auth/signedOut';
import {cancelled, fulfilled, pending, rejected} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import type {addKeywordAndSearchProducts, batchKeywordAndSearch} from './keywordSearch';
import {
  addProductsToShoppingList,
  deleteShoppingList,
  fetchAllShoppingLists,
  fetchSharedShoppingList,
  fetchShoppingListById,
  findSimilarProducts,
  lastOrder,
  updateShoppingList,
} from './shoppingListRequests';

export type KeywordEntry = {
  id: string;
  results: Product[];
  /** Its search has ended without an answer, and may be repeated. */
  hasFailed?: boolean;
};

/** The list that is being written. Lists, not tables: a keyword may be any text, "constructor" too. */
type Draft = {
  keywords: KeywordEntry[];
  selections: Selection[];
  /** Ids of the requests under way. An emptied draft forgets them, so that their answers are dropped. */
  searches: string[];
  /** Of photos, with the lines whose turn has not come. */
  batches: {id: string; lines: string[]}[];
};

type CoveredDraft = Pick<
  ShoppingListState,
  'keywords' | 'selections' | 'inViewShoppingList' | 'filterVendorId'
>;

export type ShoppingListState = Draft & {
  inViewShoppingList: ShoppingList | null;
  /** What each open visit found when it began. A share link can open one above another. */
  coveredDrafts: CoveredDraft[];
  shoppingLists: ShoppingList[];
  /** `shoppingLists` was emptied, or a list was created or changed, since it was asked for. */
  areListsStale: boolean;
  /** They did not come, which does not mean that there are none. */
  haveListsFailed: boolean;
  vendors: VendorChip[];
  filterVendorId?: number;
  similarProducts: Product[];
  lastOrderProducts: ProductCategory[];
  isSubmitting: boolean;
  isFetching: boolean;
  isFetchingAllList: boolean;
  isFindingSimilarProducts: boolean;
  isFetchingLastOrder: boolean;
};

const EMPTY_DRAFT: Draft = {keywords: [], selections: [], searches: [], batches: []};

const initialState: ShoppingListState = {
  ...EMPTY_DRAFT,
  inViewShoppingList: null,
  coveredDrafts: [],
  shoppingLists: [],
  areListsStale: false,
  haveListsFailed: false,
  vendors: [],
  similarProducts: [],
  lastOrderProducts: [],
  isSubmitting: false,
  isFetching: false,
  isFetchingAllList: false,
  isFindingSimilarProducts: false,
  isFetchingLastOrder: false,
};

type Search = typeof addKeywordAndSearchProducts;
type Batch = typeof batchKeywordAndSearch;
const SEARCH = 'shoppingList/searchProducts';
const BATCH = 'shoppingList/batchKeywordAndSearch';

/** The mark that is set while each of these requests runs. */
const MARKS = [
  [addProductsToShoppingList, 'isSubmitting'],
  [fetchShoppingListById, 'isFetching'],
  [fetchSharedShoppingList, 'isFetching'],
  [fetchAllShoppingLists, 'isFetchingAllList'],
  [findSimilarProducts, 'isFindingSimilarProducts'],
  [lastOrder, 'isFetchingLastOrder'],
] as const;

function dropPicksOf(draft: Draft, keyword: string) {
  draft.selections = draft.selections.filter(({search_term}) => search_term !== keyword);
}

type Insertion = Partial<Omit<KeywordEntry, 'id'>> & {keyword: string; prevId?: string | null};

const shoppingListSlice = createSlice({
  name: 'shoppingList',
  initialState,
  reducers: {
    insertKeyword(state, {payload}: PayloadAction<Insertion>) {
      const {keyword, prevId, results = [], hasFailed} = payload;
      for (const batch of state.batches) {
        batch.lines = batch.lines.filter(line => line !== keyword);
      }
      if (state.keywords.some(({id}) => id === keyword)) {
        return;
      }
      const place = prevId
        ? state.keywords.findIndex(({id}) => id === prevId)
        : state.keywords.length;
      if (place >= 0) {
        state.keywords[place] = {id: keyword, results, hasFailed};
      }
      if (prevId) {
        dropPicksOf(state, prevId);
      }
    },
    deleteKeyword(state, {payload}: PayloadAction<string>) {
      state.keywords = state.keywords.filter(({id}) => id !== payload);
      dropPicksOf(state, payload);
    },
    selectProduct({selections}, {payload}: PayloadAction<Selection>) {
      if (!selections.some(({product_id}) => product_id === payload.product_id)) {
        selections.push(payload);
      }
    },
    deselectProduct(state, {payload}: PayloadAction<number>) {
      state.selections = state.selections.filter(({product_id}) => product_id !== payload);
    },
    setFilterVendorId(state, {payload}: PayloadAction<number | undefined>) {
      state.filterVendorId = payload;
    },
    clearSimilarProducts: state => ({...state, similarProducts: []}),
    // Without the marks, what is still under way neither brings its list back nor empties the next draft.
    clearAll: state => ({
      ...state,
      ...EMPTY_DRAFT,
      inViewShoppingList: null,
      isFetching: false,
      isSubmitting: false,
    }),
    /** A shared list that lies over it begins nothing new. */
    coverDraft(state, {payload: isNew}: PayloadAction<boolean>) {
      const {searches, keywords, selections, inViewShoppingList, filterVendorId} = state;
      // Answers that come meanwhile are lost to it, so it offers another try for them.
      const kept = keywords.map(entry =>
        searches.length > 0 && entry.results.length === 0 ? {...entry, hasFailed: true} : entry,
      );
      state.coveredDrafts.push({keywords: kept, selections, inViewShoppingList, filterVendorId});
      if (isNew) {
        const noLists = {inViewShoppingList: null, shoppingLists: [], filterVendorId: undefined};
        Object.assign(state, EMPTY_DRAFT, noLists);
      }
    },
    uncoverDraft(state) {
      Object.assign(state, state.coveredDrafts.pop());
    },
    clearAllShoppingLists: state => ({
      ...state,
      shoppingLists: [],
      areListsStale: true,
      haveListsFailed: false,
    }),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(addProductsToShoppingList.fulfilled, state => ({
        ...state,
        ...(state.isSubmitting && EMPTY_DRAFT),
        areListsStale: true,
      }))
      .addCase(fetchShoppingListById.fulfilled, (state, {payload}) => ({
        ...state,
        ...EMPTY_DRAFT,
        inViewShoppingList: payload.data.shopping_list ?? null,
      }))
      .addCase(fetchSharedShoppingList.fulfilled, (state, {payload}) => {
        state.inViewShoppingList = payload.data.shopping_list ?? null;
      })
      .addCase(fetchAllShoppingLists.pending, state => {
        state.areListsStale = false;
        state.haveListsFailed = false;
      })
      .addCase(fetchAllShoppingLists.rejected, state => {
        state.haveListsFailed = true;
      })
      .addCase(fetchAllShoppingLists.fulfilled, (state, {payload}) => {
        state.shoppingLists = payload.data.shopping_lists;
        state.vendors = payload.data.vendors;
      })
      .addCase(updateShoppingList.pending, (state, {meta: {arg}}) => {
        state[arg.action === 'add' || arg.action === 'replace' ? 'isFetching' : 'isSubmitting'] =
          true;
        if (arg.action === 'replace') {
          state.inViewShoppingList = null;
        }
      })
      .addCase(updateShoppingList.fulfilled, (state, {payload, meta}) => {
        state.areListsStale = true;
        // Meanwhile the customer may have begun a new list, or opened another one.
        if (isSameId(state.inViewShoppingList?.id, meta.arg.shopping_list_id)) {
          Object.assign(state, EMPTY_DRAFT);
        } else if (state.inViewShoppingList || !state.isFetching) {
          return;
        }
        state.inViewShoppingList = payload.data.shopping_list ?? state.inViewShoppingList;
      })
      .addCase(deleteShoppingList.fulfilled, (state, {meta}) => {
        state.shoppingLists = state.shoppingLists.filter(
          ({id}) => !isSameId(id, meta.arg.shopping_list_id),
        );
      })
      .addCase(findSimilarProducts.fulfilled, (state, {payload}) => {
        state.similarProducts = payload;
      })
      .addCase(lastOrder.fulfilled, (state, {payload}) => {
        state.lastOrderProducts = payload.data.categories;
      });

    builder
      .addMatcher(isAnyOf(updateShoppingList.fulfilled, updateShoppingList.rejected), state => {
        state.isFetching = false;
        state.isSubmitting = false;
      })
      .addMatcher(
        isAnyOf(
          addProductsToShoppingList.rejected,
          updateShoppingList.rejected,
          deleteShoppingList.rejected,
        ),
        state => {
          // Perhaps only the answer was lost.
          state.areListsStale = true;
        },
      )
      .addMatcher(pending<Search>(SEARCH), (state, {meta}) => {
        state.searches.push(meta.requestId);
      })
      .addMatcher(fulfilled<Search>(SEARCH), (state, {payload, meta}) => {
        const entry = state.keywords.find(({id}) => id === meta.arg.search);
        if (entry && payload && state.searches.includes(meta.requestId)) {
          entry.results = payload;
          entry.hasFailed = false;
        }
      })
      .addMatcher(rejected<Search>(SEARCH), (state, {meta}) => {
        const entry = state.keywords.find(({id}) => id === meta.arg.search);
        if (entry && state.searches.includes(meta.requestId)) {
          entry.hasFailed = true;
        }
      })
      .addMatcher(isAnyOf(fulfilled<Search>(SEARCH), rejected<Search>(SEARCH)), (state, {meta}) => {
        state.searches = state.searches.filter(id => id !== meta.requestId);
      })
      .addMatcher(pending<Batch>(BATCH), (state, {meta}) => {
        state.batches.push({id: meta.requestId, lines: meta.arg.keywords});
      })
      .addMatcher(fulfilled<Batch>(BATCH), (state, {meta}) => {
        state.batches = state.batches.filter(({id}) => id !== meta.requestId);
      });

    for (const [request, mark] of MARKS) {
      builder
        .addMatcher(isAnyOf(request.pending), state => {
          state[mark] = true;
        })
        .addMatcher(isAnyOf(request.fulfilled, request.rejected, cancelled(request)), state => {
          state[mark] = false;
        });
    }
  },
});

export const {
  insertKeyword,
  deleteKeyword,
  selectProduct,
  deselectProduct,
  setFilterVendorId,
  clearSimilarProducts,
  clearAll,
  coverDraft,
  uncoverDraft,
  clearAllShoppingLists,
} = shoppingListSlice.actions;

export const selectShoppingList = joinStore(shoppingListSlice);
