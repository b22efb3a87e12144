import {useEffect, useEffectEvent} from 'react';

import type {SuggestionRequest} from '@/records/routes/search';
import {useAppDispatch} from '@/store/hooks';
import {loadRecentSearches} from '@/store/search/recentSearches';
import {GetSuggestionsForSearchAction} from '@/store/search/searchRequests';
import {updateSearchSuggestions} from '@/store/search/searchSlice';
import {languageId} from '@/store/search/searchSteps';

/** Calls `act` once `typed` has rested for `delay`. Another text, or null, cancels the wait and the signal. */
export function useTypingPause(
  typed: string | null,
  delay: number,
  act: (typed: string, signal: AbortSignal) => void,
) {
  const onPause = useEffectEvent(act);
  useEffect(() => {
    if (typed === null) {
      return undefined;
    }
    const wanted = new AbortController();
    const timer = setTimeout(() => onPause(typed, wanted.signal), delay);
    return () => {
      clearTimeout(timer);
      wanted.abort();
    };
  }, [typed, delay]);
}

/** Feeds `Suggestions` while the customer types; `typed` is null at all other times. */
export function useSuggestions(
  typed: string | null,
  delay: number,
  scope: () => Omit<SuggestionRequest, 'search' | 'language_id'>,
) {
  const dispatch = useAppDispatch();
  const isTyping = typed !== null;

  useEffect(() => void dispatch(loadRecentSearches()), [dispatch]);
  useEffect(() => {
    // What is held was suggested for an earlier text, or on another page.
    if (!isTyping) {
      dispatch(updateSearchSuggestions([]));
    }
  }, [dispatch, isTyping]);

  useTypingPause(typed, delay, (search, signal) => {
    const request = {...scope(), search, language_id: languageId()};
    void dispatch(GetSuggestionsForSearchAction(request, {signal}));
  });
}
