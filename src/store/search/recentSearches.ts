// The recent terms of the app-wide search, and their record in the phone's storage.
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';
import {recentSearches} from '@/records/search';
import {reportError} from '@/services/reportError';
import type {AppThunk, RootState} from '@/store/store';
import {searchable} from '@/utils/searchable';

import {selectSearch, setSearchArray} from './searchSlice';

const KEPT_TERMS = 10;
const GLOBAL_SEARCH = 0;

const keyOf = (state: RootState, isLanding: boolean) =>
  isLanding ? GLOBAL_SEARCH : Number(state.platform.platform_id);

export const selectRecentTerms = (state: RootState, isLanding: boolean) =>
  selectSearch(state).SearchList[keyOf(state, isLanding)];

export const loadRecentSearches = (): AppThunk<Promise<void>> => async dispatch => {
  const stored = await readRecord(STORAGE_KEYS.recentSearches);
  dispatch(setSearchArray(recentSearches.read(stored) ?? {}));
};

/** Takes the term out of its list, and with `isKept` puts it first. */
const changeRecent =
  (term: string, isLanding: boolean, isKept: boolean): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const others = (selectRecentTerms(state, isLanding) ?? []).filter(
      ({search_text}) => searchable(search_text) !== searchable(term),
    );
    const terms = isKept ? [{search_text: term.trim()}, ...others].slice(0, KEPT_TERMS) : others;
    const lists = {...selectSearch(state).SearchList, [keyOf(state, isLanding)]: terms};
    dispatch(setSearchArray(lists));
    storage
      .setItem(STORAGE_KEYS.recentSearches, JSON.stringify(lists))
      .catch((error: unknown) => reportError('Keeping recent searches', error));
  };

export const rememberSearch = (term: string, isLanding: boolean) =>
  changeRecent(term, isLanding, true);

export const forgetSearch = (term: string, isLanding: boolean) =>
  changeRecent(term, isLanding, false);
