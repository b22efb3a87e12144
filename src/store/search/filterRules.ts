import {isOutOfZoneFilter, type SearchFilter} from '@/records/search';

export const selectedFirst = (filters: SearchFilter[]) => [
  ...filters.filter(({Selected}) => Selected),
  ...filters.filter(({Selected}) => !Selected),
];

export const withSelected = (filters: SearchFilter[], keys: string[]) =>
  filters.map(filter => (keys.includes(filter.key) ? {...filter, Selected: true} : filter));

export const appliedKeys = (filters: SearchFilter[]) =>
  filters.filter(({Selected}) => Selected).map(({key}) => key);

/** Chosen filters stand first; with none chosen the back end's order returns. */
export function toggleFilter(filters: SearchFilter[], index: number) {
  const toggled = filters.map((filter, at) =>
    at === index ? {...filter, Selected: !filter.Selected} : filter,
  );
  return toggled.some(({Selected}) => Selected)
    ? selectedFirst(toggled)
    : toggled.sort((one, other) => one.sort - other.sort);
}

export const isOutOfZoneChosen = (filters: SearchFilter[]) =>
  filters.some(filter => filter.Selected && isOutOfZoneFilter(filter));

/** "odz" and the filters marked `handle_odz` exclude each other. A chosen one can always be taken back. */
export const isExcluded = (filter: SearchFilter, filters: SearchFilter[]) =>
  !filter.Selected &&
  (isOutOfZoneFilter(filter)
    ? filters.some(({Selected, handle_odz}) => Selected && handle_odz)
    : Boolean(filter.handle_odz) && isOutOfZoneChosen(filters));
