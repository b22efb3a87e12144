import {useEffect, useState} from 'react';

import {useKeptVertical} from '@/hooks/useKeptVertical';
import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {CommonParams} from '@/navigation/params';
import {useSuggestions} from '@/screens/search/useSuggestions';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {appliedKeys, toggleFilter} from '@/store/search/filterRules';
import {rememberSearch} from '@/store/search/recentSearches';
import {selectSearch, setSearchLoading, updateSearchFilters} from '@/store/search/searchSlice';
import {initialSearch, MainSearch, readySearch, scopeOf} from '@/store/search/searchSteps';

import {readySearchOf} from './opening';
import {useSearchVisit} from './useSearchVisit';

const SUGGESTION_DELAY_MS = 300;

/** One search. `turn` tells it from an earlier one of the same text; 0 came with the page. */
type Asked = {text: string; isSearchTerm: boolean; position: number; turn: number};

/** The state and the requests of the app-wide search. A newer search cancels the one before. */
export function useAppSearch(params: CommonParams['SearchVendor']) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isGlobal = params?.its_from_landing_page === true;
  const ready = readySearchOf(params);
  const firstText = ready?.text ?? params?.value ?? '';
  const comesWithSearch = Boolean(ready || firstText.trim());

  const [srch_txt, setTyped] = useState(firstText);
  const [isTyping, setTyping] = useState(false);
  /** Of the chips, or the one that the assistant's search names. */
  const [chosenVertical, setChosenVertical] = useState(ready?.platformId ?? null);
  const [asked, setAsked] = useState<Asked | null>(
    comesWithSearch ? {text: firstText, isSearchTerm: false, position: 0, turn: 0} : null,
  );

  const scope = () => scopeOf(readState(), isGlobal || chosenVertical !== null, chosenVertical);
  const openingScope = () => ({...scope(), ...(ready && {its_from_landing_page: false})});
  const filters = () => selectSearch(readState()).Search_filters;

  useSearchVisit();
  useKeptVertical(!isGlobal);

  const initial = useLoad(signal => dispatch(initialSearch(openingScope(), signal)));

  // A search that came with the page needs the filters of the initial view, and so does a quick one
  // when the listing has chosen one of them.
  const hasChosenFilter = useAppSelector(state => selectSearch(state).selectOutOfZone);
  const needsFilters = asked?.turn === 0 || (asked !== null && hasChosenFilter);
  const isWaiting = needsFilters && initial.status === 'loading';
  async function findResults(signal: AbortSignal, isRenewal = false) {
    if (!asked || isWaiting) {
      return;
    }
    if (ready && asked.turn === 0) {
      await dispatch(readySearch(openingScope(), ready.text, ready.filterKeys, signal));
      return;
    }
    if (!isRenewal && asked.text.trim()) {
      dispatch(rememberSearch(asked.text, isGlobal));
    }
    const query = {...asked, isGlobal, scope: scope(), filterKeys: appliedKeys(filters())};
    await dispatch(MainSearch({...query, isRenewal}, signal));
  }
  const results = useLoad(findResults, [asked, isWaiting]);
  useRefreshAfterAbsence(
    signal => findResults(signal, true),
    asked !== null && results.status === 'ready',
  );

  useSuggestions(isTyping ? srch_txt : null, SUGGESTION_DELAY_MS, scope);

  const isIdle = !asked && initial.status !== 'loading';
  useEffect(() => {
    if (isIdle) {
      dispatch(setSearchLoading(false));
    }
  }, [dispatch, isIdle]);

  function filterVendorBySearch(text: string, {isSearchTerm = false, position = 0} = {}) {
    // The assistant's search may have no word: its results are filtered nevertheless.
    if (text.trim() || asked) {
      setTyping(false);
      setAsked({text, isSearchTerm, position, turn: (asked?.turn ?? 0) + 1});
    }
  }

  return {
    isGlobal,
    comesWithSearch,
    srch_txt,
    /** What the results belong to. */
    currentText: asked?.text ?? '',
    chosenVertical,
    view: isTyping && srch_txt.trim() ? 'suggestions' : asked ? 'results' : 'terms',
    initial,
    results: isWaiting ? ({...results, status: 'loading'} as const) : results,
    submit: () => filterVendorBySearch(srch_txt),

    type: (typed: string) => {
      setTyped(typed);
      setTyping(true);
      if (!typed.trim()) {
        setAsked(null);
      }
    },
    /** A suggestion, recent search or term was tapped. */
    choose: (text: string, position: number, isSearchTerm = false) => {
      setTyped(text);
      filterVendorBySearch(text, {isSearchTerm, position});
    },
    SelectFilters: (index: number) => {
      dispatch(updateSearchFilters(toggleFilter(filters(), index)));
      filterVendorBySearch(srch_txt.toLowerCase());
    },
    selectPlatform: (id: number | null) => {
      setChosenVertical(id);
      filterVendorBySearch(srch_txt);
    },
  } as const;
}
