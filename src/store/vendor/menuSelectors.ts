import type {SORT_TYPES} from '@/constants/enumerations';
import type {RootState} from '@/store/store';

import {categoryKey, type OpenMenu} from './vendorProductlistSlice';

const NONE: never[] = [];

const ofMenu =
  <Value>(read: (menu: Partial<OpenMenu>) => Value) =>
  (state: RootState, vendorId: number) =>
    read(state.vendorProductlist.menus[vendorId] ?? {});

export const selectHasMenu = ofMenu(menu => menu.product_list !== undefined);
export const getProductList = ofMenu(menu => menu.product_list ?? NONE);
export const getTabList = ofMenu(menu => menu.tab_list ?? NONE);
export const getFilters = ofMenu(menu => menu.filters ?? NONE);
export const getHasFilter = ofMenu(menu => Boolean(menu.filters?.length));
export const getSelectedCategory = ofMenu(menu => menu.selectedCategory ?? null);
export const getSelectedFilter = ofMenu(menu => menu.selectedFilter ?? 0);
/** Null until the customer has picked one, which orders like `SORT_TYPES.RECOMMENDED`. */
export const getSelectedSortType = ofMenu<SORT_TYPES | null>(menu => menu.selectedSortType ?? null);
export const getStampsRedeemableProducts = ofMenu(menu => menu.stamps_redeemable_products ?? NONE);

export const getPastOrderProductIds = (state: RootState, vendorId: number) =>
  state.vendorProductlist.pastOrderProductIds[vendorId] ?? NONE;

export const getCategoryDetails = (state: RootState, vendorId: number, categoryId: number) =>
  state.vendorProductlist.categoryDetails[categoryKey(vendorId, categoryId)];
