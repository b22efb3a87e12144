import {listing, type Params} from '@/records/common';
import {listedProduct} from '@/records/product';
import {route, sends} from '@/records/route';
import {
  productCategory,
  searchFilter,
  searchPlatform,
  searchResultItem,
  suggestion,
  termBlock,
} from '@/records/search';
import {boolean, list, number, opaque, orElse, record} from '@/records/shape';

export type SearchScope = {
  /** Null: all verticals. */
  platform_id: number | null;
  its_from_landing_page: boolean;
};

export type SuggestionRequest = SearchScope & {
  search: string;
  language_id: number;
  /** Of the search inside a vendor. */
  vendor_id?: number;
};

export type SearchRequest = SearchScope & {
  latitude?: number | null;
  longitude?: number | null;
  location_id: number | null;
  applied_filters: string[];
  search: string;
  language_id: number;
  isSearchTerm: boolean;
  search_type?: 'product';
};

const controls = {
  search_terms: list(termBlock),
  platforms: list(searchPlatform),
  search_filters: list(searchFilter),
};

/** With an empty text it gives the initial view. */
export const search = route({
  method: 'POST',
  path: 'customer/v2/search',
  body: sends<SearchRequest>(),
  reply: listing('data', {data: orElse(record({...controls, items: list(searchResultItem)}), {})}),
});

/** The same request with `search_type` "product": its items are products. */
export const searchAsProducts = route({
  ...search,
  reply: listing('data', {data: orElse(record({...controls, items: list(listedProduct)}), {})}),
});

export const searchSuggestions = route({
  method: 'POST',
  path: 'customer/search/suggestions',
  body: sends<SuggestionRequest>(),
  reply: listing('data', {
    data: orElse(
      record({suggestions: orElse(list(suggestion), []), is_suggestions_empty: boolean}),
      {suggestions: []},
    ),
  }),
});

export const searchInVendor = route({
  method: 'POST',
  path: 'customer/search/products',
  body: sends<{
    vendor_id: number;
    search: string;
    language_id: number;
    start: number;
    end: number;
    cpc_id: number | string | false;
  }>(),
  reply: listing('data', {
    data: orElse(record({items: orElse(list(productCategory), []), num_per_page: number}), {
      items: [],
    }),
  }),
});

export const vendorsFilter = route({
  method: 'POST',
  path: 'customer/vendors/filter',
  body: sends<Params>(),
  reply: opaque,
});
