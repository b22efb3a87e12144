import type {Section} from '@/records/listing';
import type {CuisineListItem} from '@/records/listingEntries';
import {isSortRow} from '@/store/listing/sections';

/** The cuisines of the rail: those that always stand there, behind the others that are chosen. */
export function getCusineAsFilter(
  sections: Section[],
  {items}: {items: CuisineListItem[]},
  selected: number[],
): CuisineListItem[] {
  const all = sections.find(isSortRow)?.items.flatMap(group => group.cuisines ?? []) ?? [];
  const listed = items.filter(({id, show_as_filter}) => show_as_filter || selected.includes(id));
  const added = selected
    .filter(id => !listed.some(cuisine => cuisine.id === id))
    .flatMap(id => all.find(cuisine => cuisine.id === id) ?? []);
  const shown = [...listed, ...added];
  return [
    ...shown.filter(cuisine => !cuisine.show_as_filter),
    ...shown.filter(cuisine => cuisine.show_as_filter),
  ];
}

export const withCuisine = (chosen: number[], id: number) =>
  chosen.includes(id) ? chosen.filter(other => other !== id) : [...chosen, id];
