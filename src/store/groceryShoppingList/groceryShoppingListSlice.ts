import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {ProductCategory} from '@/records/search';
import {signedOut} from '@/store/auth/signedOut';
import {fulfilled, pending, rejected} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import type {addKeywordAndSearchProducts} from './grocerySearch';

/** `results` has one entry for each vendor. */
export type GroceryResult = {id: string; results: ProductCategory[]};

export type GroceryQuery = {search: string; vendor_id?: number; cpc_id?: number | string};

type Names = {
  /** In the order typed. */
  keywords: string[];
  /** In the order answered. */
  entries: GroceryResult[];
  /** Searches without an answer, which may be repeated. */
  failed: GroceryQuery[];
};

export type GroceryShoppingListState = Names & {
  /** Ids of the requests under way. An emptied list forgets them, so that their answers are dropped. */
  searches: string[];
  /** What each open notepad found when it began: its results lead to shops, and those to another one. */
  covered: Names[];
};

const initialState: GroceryShoppingListState = {
  keywords: [],
  entries: [],
  failed: [],
  searches: [],
  covered: [],
};

type Search = typeof addKeywordAndSearchProducts;
const SEARCH = 'search/addKeywordAndSearchProducts';

const withoutName = (queries: GroceryQuery[], name?: string) =>
  queries.filter(({search}) => search.trim() !== name);

const groceryShoppingListSlice = createSlice({
  name: 'groceryShoppingList',
  initialState,
  reducers: {
    addKeyword(state, {payload}: PayloadAction<string>) {
      state.keywords.push(payload);
    },
    deleteKeyword(state, {payload: position}: PayloadAction<number>) {
      const [keyword] = state.keywords.splice(position, 1);
      state.entries = state.entries.filter(({id}) => id !== keyword);
      state.failed = withoutName(state.failed, keyword);
    },
    setSearchResults(state, {payload}: PayloadAction<GroceryResult>) {
      const {keywords, entries} = state;
      state.failed = withoutName(state.failed, payload.id);
      const held = entries.find(({id}) => id === payload.id);
      if (held) {
        held.results = payload.results;
      } else if (keywords.includes(payload.id)) {
        entries.push(payload);
      }
    },
    clearAll: ({covered}) => ({...initialState, covered}),
    coverNames({covered, keywords, entries, failed}) {
      covered.push({keywords, entries, failed});
    },
    uncoverNames: ({covered}) => ({
      ...initialState,
      ...covered.at(-1),
      covered: covered.slice(0, -1),
    }),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(pending<Search>(SEARCH), (state, {meta}) => {
        state.searches.push(meta.requestId);
      })
      .addMatcher(rejected<Search>(SEARCH), (state, {meta: {arg, requestId}}) => {
        const name = arg.search.trim();
        if (state.searches.includes(requestId) && state.keywords.includes(name)) {
          state.failed = [...withoutName(state.failed, name), arg];
        }
      })
      .addMatcher(isAnyOf(fulfilled<Search>(SEARCH), rejected<Search>(SEARCH)), (state, {meta}) => {
        state.searches = state.searches.filter(id => id !== meta.requestId);
      });
  },
});

export const {addKeyword, deleteKeyword, setSearchResults, clearAll, coverNames, uncoverNames} =
  groceryShoppingListSlice.actions;

export const selectGroceryList = joinStore(groceryShoppingListSlice);
export const selectGroceryKeywords = (state: object) => selectGroceryList(state).keywords;
export const selectGroceryResults = (state: object) => selectGroceryList(state).entries;
export const selectIsSearching = (state: object) => selectGroceryList(state).searches.length > 0;
export const selectFailedSearches = (state: object) => selectGroceryList(state).failed;
