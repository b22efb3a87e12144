import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Flag} from '@/records/common';
import {
  type RecentSearches,
  type SearchFilter,
  SearchFilterKey,
  searchForWord,
  type SearchPlatform,
  type SearchResultItem,
  type SearchResultProduct,
  type Suggestion,
  type TermBlock,
} from '@/records/search';
import {signedOut} from '@/store/auth/signedOut';
import {favouriteRemoved, heartChanged} from '@/store/listing/hearts';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';
import {settersOf} from '@/store/settersOf';

import {selectedFirst, withSelected} from './filterRules';
import {
  GetSuggestionsForSearchAction,
  initialSearchAction,
  MainSearchAction,
} from './searchRequests';

export type SearchResult = SearchResultItem | SearchResultProduct;

export type SearchState = {
  searchPlatforms: SearchPlatform[];
  resultList: SearchResult[];
  /** "odz" starts selected in the next initial answer. */
  selectOutOfZone: boolean;
  search_terms?: TermBlock[];
  /** The verticals of the first answer after a reset. */
  categoryList: SearchPlatform[];
  initialResult: ReturnType<typeof MainSearchAction.fulfilled>['payload'] | null;
  searchLoading: boolean;
  initialLoading: boolean;
  Search_filters: SearchFilter[];
  selectedCategoryFromPlatform: number | '';
  /** Survives a restart through `recentSearches.ts`. */
  SearchList: RecentSearches;
  searchSuggestions: Suggestion[];
  /** The suggestions are newer than the results. */
  showSuggestions: boolean;
  searchMode: 'vendor' | 'product';
  /** The page that the partition speaks of. One search can open above another. */
  visit: string | null;
  /** What the pages beneath showed, by their `visit`. */
  covered: Record<string, Partial<SearchState>>;
};

const OF_ONE_VISIT = {
  resultList: [],
  Search_filters: [],
  categoryList: [],
  search_terms: [],
  selectOutOfZone: false,
  initialResult: null,
  searchMode: 'vendor',
} satisfies Partial<SearchState>;

const initialState: SearchState = {
  ...OF_ONE_VISIT,
  searchPlatforms: [],
  searchLoading: true,
  initialLoading: false,
  selectedCategoryFromPlatform: '',
  SearchList: {},
  searchSuggestions: [],
  showSuggestions: false,
  visit: null,
  covered: {},
};

const sets = settersOf<SearchState>();

function endInitialLoading(state: SearchState) {
  state.initialLoading = false;
}

function endSearchLoading(state: SearchState) {
  state.searchLoading = false;
}

function setHeartOfResults(state: SearchState, vendorId: number, favourite: Flag) {
  const pages = [state, ...Object.values(state.covered)];
  for (const result of pages.flatMap(({resultList = []}) => resultList)) {
    if (isResultItem(result) && result.id === vendorId && result.favourite !== undefined) {
      result.favourite = favourite;
    }
  }
}

const searchSlice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setSearchArray: sets('SearchList'),
    setSelectedCategoryFromPlatform: sets('selectedCategoryFromPlatform'),
    setSelectOutOfZone: sets('selectOutOfZone'),
    setCategoryList: sets('categoryList'),
    updateSearchFilters: sets('Search_filters'),
    setSearchLoading: sets('searchLoading'),
    updateResultList: sets('resultList'),
    updateSearchSuggestions: sets('searchSuggestions'),
    showVisit(state, {payload: visit}: PayloadAction<string>) {
      if (state.visit !== null && state.visit !== visit) {
        const {visit: _, covered: __, SearchList: ___, ...shown} = state;
        state.covered[state.visit] = shown;
        Object.assign(state, OF_ONE_VISIT);
      }
      Object.assign(state, state.covered[visit], {visit});
      delete state.covered[visit];
    },
    endVisit(state, {payload: visit}: PayloadAction<string>) {
      delete state.covered[visit];
      if (state.visit === visit) {
        state.visit = null;
      }
    },
    resetSearchState: state => ({...state, ...OF_ONE_VISIT, initialLoading: true}),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(initialSearchAction.pending, state => {
        state.initialLoading = true;
        state.resultList = [];
      })
      .addCase(initialSearchAction.fulfilled, (state, {payload: {data}}) => {
        const preselected = state.selectOutOfZone ? [SearchFilterKey.OUT_OF_ZONE] : [];
        const sent = data.search_filters && withSelected(data.search_filters, preselected);
        state.initialLoading = false;
        state.search_terms = data.search_terms;
        state.searchPlatforms = data.platforms ?? state.searchPlatforms;
        state.Search_filters = selectedFirst(sent ?? state.Search_filters);
      })
      .addCase(initialSearchAction.rejected, endInitialLoading)
      .addCase(MainSearchAction.pending, (state, {meta}) => {
        state.searchLoading = true;
        state.searchMode = meta.arg.search_type ?? 'vendor';
      })
      .addCase(MainSearchAction.fulfilled, (state, {payload}) => {
        const {items = [], platforms = []} = payload.data;
        state.initialResult = payload;
        state.resultList = items;
        state.showSuggestions = false;
        state.searchLoading = false;
        if (state.categoryList.length === 0) {
          state.categoryList = platforms;
          state.selectedCategoryFromPlatform =
            platforms.find(({is_default}) => is_default)?.id ?? state.selectedCategoryFromPlatform;
        }
      })
      .addCase(MainSearchAction.rejected, endSearchLoading)
      .addCase(cancelled(MainSearchAction), endSearchLoading)
      .addCase(GetSuggestionsForSearchAction.fulfilled, (state, {payload: {data, searchTxt}}) => {
        state.searchSuggestions =
          data.is_suggestions_empty && searchTxt ? [searchForWord(searchTxt)] : data.suggestions;
        state.showSuggestions = true;
      })
      .addMatcher(heartChanged, (state, {payload}) =>
        setHeartOfResults(state, payload.id, payload.favStatus),
      )
      .addMatcher(favouriteRemoved, (state, {meta}) =>
        setHeartOfResults(state, meta.arg.vendor_id, 0),
      );
  },
});

export const {
  endVisit,
  resetSearchState,
  setSearchArray,
  setSearchLoading,
  setSelectOutOfZone,
  showVisit,
  updateSearchFilters,
  updateSearchSuggestions,
} = searchSlice.actions;

// No screen uses these.
export const {setCategoryList, setSelectedCategoryFromPlatform, updateResultList} =
  searchSlice.actions;

export const selectSearch = joinStore(searchSlice);

export const isResultItem = (result: SearchResult): result is SearchResultItem =>
  'products' in result;
