import {useEffect, useState} from 'react';

import {type PlaceSuggestion, placePoint, searchPlaces} from '@/device/places';
import type {Point} from '@/records/common';
import {createAnswers} from '@/utils/latest';

const TYPING_PAUSE_MS = 250;

type Search = {status: 'idle' | 'searching' | 'found' | 'failed'; places: PlaceSuggestion[]};
const IDLE: Search = {status: 'idle', places: []};

/** Suggests places while the customer types; only the answer for the latest text shows. */
export function usePlaceSearch(near: Point, country?: string) {
  const [query, setQuery] = useState('');
  const [search, setSearch] = useState(IDLE);
  const [answers] = useState(createAnswers);
  const {latitude, longitude} = near;
  const wanted = query.trim();

  useEffect(() => {
    if (wanted === '') {
      return undefined;
    }
    const isLatest = answers.begin();
    const timer = setTimeout(() => {
      searchPlaces(wanted, {latitude, longitude, country}).then(
        places => isLatest() && setSearch({status: 'found', places}),
        () => isLatest() && setSearch({status: 'failed', places: []}),
      );
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      answers.cancel();
    };
  }, [answers, wanted, latitude, longitude, country]);

  return {
    query,
    ...(wanted === '' ? IDLE : search),
    setQuery: (next: string) => {
      setQuery(next);
      setSearch(last => ({...last, status: 'searching'}));
    },
    find: placePoint,
  };
}
