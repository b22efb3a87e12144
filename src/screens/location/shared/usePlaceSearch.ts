import {useEffect, useState} from 'react';

import {type PlaceSuggestion, placePoint, searchPlaces} from '@/device/places';
import type {Point} from '@/records/common';
import {createAnswers} from '@/utils/latest';

const TYPING_PAUSE_MS = 250;

type Search = {of: string; status: 'found' | 'failed'; places: PlaceSuggestion[]};
const NONE: Search = {of: '', status: 'found', places: []};

/** Suggests places while the customer types; only the answer for the latest text shows. */
export function usePlaceSearch(near: Point, country?: string) {
  const [query, setQuery] = useState('');
  const [search, setSearch] = useState(NONE);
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
        places => isLatest() && setSearch({of: wanted, status: 'found', places}),
        () => isLatest() && setSearch({of: wanted, status: 'failed', places: []}),
      );
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      answers.cancel();
    };
  }, [answers, wanted, latitude, longitude, country]);

  // A space at the end asks nothing new: the last answer stands.
  const status = search.of === wanted ? search.status : 'searching';
  return {
    query,
    setQuery,
    status: wanted === '' ? 'idle' : status,
    places: wanted === '' ? [] : search.places,
    find: placePoint,
  } as const;
}
