// The requests of the search inside a vendor. Each step rejects when it fails or is cancelled.
import type {Id} from '@/navigation/paramTypes';
import type {ProductCategory} from '@/records/search';
import AnalyticService from '@/services/analytics/AnalyticService';
import {isCancelled} from '@/services/api/errors';
import {
  getBrandsProducts,
  getFilterProductForPaginationAction,
} from '@/store/grocery/groceryRequests';
import type {AppThunk} from '@/store/store';
import {buildVendorDetailParams} from '@/store/vendor/vendorRequestParams';

import {SetSearchRecentListByPlatform} from './productSearchSlice';
import {searchcategoryProductAction} from './searchRequests';
import {languageId} from './searchSteps';

export const TOP_LISTS = ['topSelling', 'topSavers', 'lastOrdered', 'customList'] as const;
export type TopList = (typeof TOP_LISTS)[number];

export type SearchedVendor = {vendorId: number; vendorName?: string; cpcId?: Id};

/** `pageLength` is how many products show at first; a list shows all. */
export type Found = {categories: ProductCategory[]; pageLength?: number; title?: string};
type Step = AppThunk<Promise<Found>>;

export const PAGE_LENGTH = 20;
const MOST_RESULTS = 1000;

export const SearchcategoryProduct =
  ({vendorId, vendorName, cpcId}: SearchedVendor, keyword: string, signal: AbortSignal): Step =>
  async (dispatch, getState) => {
    const platform_id = Number(getState().platform.platform_id);
    function record(name: string, more = {}) {
      if (keyword) {
        AnalyticService.recordEvent(name, null, {
          'Screen Name': 'ProductSearch',
          keyword,
          platform_id,
          'Vendor Name': vendorName ?? '',
          'Vendor ID': vendorId,
          ...more,
        });
      }
    }
    function noteSearch() {
      dispatch(SetSearchRecentListByPlatform({keyword, platform_id}));
      record('Vendor_Search_Performed');
    }

    const body = {
      vendor_id: vendorId,
      search: keyword,
      language_id: languageId(),
      start: 0,
      end: MOST_RESULTS,
      cpc_id: cpcId ?? (false as const),
    };
    const {data} = await dispatch(searchcategoryProductAction(body, {signal}))
      .unwrap()
      .catch((error: unknown) => {
        if (!isCancelled(error)) {
          noteSearch();
        }
        throw error;
      });
    noteSearch();
    if (data.items.length === 0) {
      record('Vendor_Search_Zero_Results', {results_count: 0});
    }
    return {categories: data.items, pageLength: data.num_per_page || PAGE_LENGTH};
  };

export const getTopSellingTopSavingPaginationProducts =
  (vendorId: number, key: TopList, signal: AbortSignal): Step =>
  async (dispatch, getState) => {
    const {is_reorder: _, ...usual} = await buildVendorDetailParams(getState, {vendorId});
    const body = {
      ...usual,
      has_top_selling: key === 'topSelling',
      has_top_savers: key === 'topSavers',
      has_last_order: key === 'lastOrdered',
      has_custom_list: key === 'customList',
      is_odz: false,
    };
    const {data} = await dispatch(getFilterProductForPaginationAction(body, {signal})).unwrap();
    return {categories: data.categories, title: data.label};
  };

export const getBrands =
  (vendorId: number, listId: Id, signal: AbortSignal): Step =>
  async (dispatch, getState) => {
    const body = {
      list_id: listId,
      platform_id: Number(getState().platform.platform_id),
      vendor_id: vendorId,
      // Keeps the client from adding the stored one.
      location_id: undefined,
    };
    const {data} = await dispatch(getBrandsProducts(body, {signal})).unwrap();
    return {categories: data.categories};
  };
