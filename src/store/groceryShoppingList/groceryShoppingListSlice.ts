import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {ProductCategory} from '@/records/search';
import {signedOut} from '@/store/auth/signedOut';
import {fulfilled, pending, rejected} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import type {addKeywordAndSearchProducts} from './grocerySearch';

/** `results` has one entry for each vendor. */
export type GroceryResult = {id: string; results: ProductCategory[]};

export type GroceryShoppingListState = {
  /** In the order typed. */
  keywords: string[];
  /** In the order answered. */
  entries: GroceryResult[];
  /** Ids of the requests under way. An emptied list forgets them, so that their answers are dropped. */
  searches: string[];
};

const initialState: GroceryShoppingListState = {keywords: [], entries: [], searches: []};

type Search = typeof addKeywordAndSearchProducts;
const SEARCH = 'search/addKeywordAndSearchProducts';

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
    },
    setSearchResults({keywords, entries}, {payload}: PayloadAction<GroceryResult>) {
      const held = entries.find(({id}) => id === payload.id);
      if (held) {
        held.results = payload.results;
      } else if (keywords.includes(payload.id)) {
        entries.push(payload);
      }
    },
    clearAll: () => initialState,
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(pending<Search>(SEARCH), (state, {meta}) => {
        state.searches.push(meta.requestId);
      })
      .addMatcher(isAnyOf(fulfilled<Search>(SEARCH), rejected<Search>(SEARCH)), (state, {meta}) => {
        state.searches = state.searches.filter(id => id !== meta.requestId);
      });
  },
});

export const {addKeyword, deleteKeyword, setSearchResults, clearAll} =
  groceryShoppingListSlice.actions;

export const selectGroceryList = joinStore(groceryShoppingListSlice);
export const selectGroceryKeywords = (state: object) => selectGroceryList(state).keywords;
export const selectGroceryResults = (state: object) => selectGroceryList(state).entries;
export const selectIsSearching = (state: object) => selectGroceryList(state).searches.length > 0;
