/*
 * Turns marketplace selections into comparable text and into request parameters. The page and the
 * request are serialized by the same function, so equal texts mean that a reply still fits what is
 * chosen.
 */
import type {FilterEntry, MarketplaceRequest} from '@/records/marketplace';

/** What the customer has chosen on one page. */
export type MarketplaceSelections = {
  selectedFilterBy: FilterEntry[];
  selectedFilterIds: number[];
  selectedCuisines: number[];
};

/**
 * Sorts a copy, as sort works in place and would change the store's array. The comparison is
 * numeric: [10, 9] gives '9,10', where the default sort would put 10 first.
 */
const ascending = (ids: number[]) => [...ids].sort((a, b) => a - b).join(',');

/** One text for one set of selections, whatever their order. */
export function serializeMarketplacePageFilters(selections: MarketplaceSelections) {
  const entries = [...selections.selectedFilterBy]
    .sort((a, b) => a.id - b.id || (a.item_id ?? 0) - (b.item_id ?? 0))
    .map(({id, item_id, value}) => `${id}:${item_id ?? ''}:${value ?? ''}`);
  const {selectedFilterIds, selectedCuisines} = selections;
  // Chip 6 with option 2, tiles [205, 9] and no cuisines give '6:2:|9,205|'.
  return [entries.join(','), ascending(selectedFilterIds), ascending(selectedCuisines)].join('|');
}

export const serializeMarketplaceRequestFilters = (request: MarketplaceRequest) =>
  serializeMarketplacePageFilters({
    selectedFilterBy: request.filter_by ?? [],
    selectedFilterIds: request.filter_id ?? [],
    selectedCuisines: request.cuisines ?? [],
  });

/**
 * Empty arrays count as no filter.
 */
export const hasActiveMarketplaceListingFilters = (request: MarketplaceRequest) =>
  [request.filter_by, request.filter_id, request.cuisines].some(chosen => chosen?.length);

export function mergeMarketplaceListParams(
  base: MarketplaceRequest,
  selections: Partial<MarketplaceSelections> = {},
): MarketplaceRequest {
  const {selectedFilterBy = [], selectedFilterIds = [], selectedCuisines = []} = selections;
  // The chips always replace those of `base`, even with an empty list; tiles and cuisines do so
  // only when some are chosen.
  return {
    ...base,
    filter_by: selectedFilterBy,
    ...(selectedFilterIds.length > 0 && {filter_id: selectedFilterIds}),
    ...(selectedCuisines.length > 0 && {cuisines: selectedCuisines}),
  };
}
