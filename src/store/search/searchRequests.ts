import {reorderGet} from '@/records/routes/reorder';
import {
  search,
  searchAsProducts,
  searchInVendor,
  type SearchRequest,
  searchSuggestions,
  type SuggestionRequest,
  vendorsFilter,
} from '@/records/routes/search';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';

export const GetSuggestionsForSearchAction = createRequestAction(
  'home/getSuggestions',
  async (request: SuggestionRequest, {signal}) => ({
    ...(await ask(searchSuggestions, request, {signal})),
    searchTxt: request.search,
  }),
);

export const initialSearchAction = createRouteAction('home/initialSearch', search);

export const MainSearchAction = createRequestAction(
  'home/mainSearch',
  async (request: SearchRequest, {signal}) =>
    request.search_type === 'product'
      ? ask(searchAsProducts, request, {signal})
      : ask(search, request, {signal}),
);

/** No screen uses it. */
export const FilterVendorBySearch = createRouteAction('home/vendorFilterSearch', vendorsFilter);

/** No screen uses it. */
export const GetReorderDetails = createRouteAction('home/reorderDetails', reorderGet);

export const searchcategoryProductAction = createRouteAction('search/products', searchInVendor);
