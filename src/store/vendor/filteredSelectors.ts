import {type FilteredProductListState, selectFilteredProductList} from './filteredProductListSlice';

const ofList =
  <Value>(read: (list: FilteredProductListState) => Value) =>
  (state: object) =>
    read(selectFilteredProductList(state));

export const getFilterListIsRefetching = ofList(list => list.isRefetching);
export const getFilterListSorts = ofList(list => list.sort);
export const getFilterProducts = ofList(list => list.products);
export const getFilterTablist = ofList(list => list.tabList);
export const getIDListSelSortID = ofList(list => list.selectedSortID);
export const getCategories = ofList(list => list.categories);
export const getIDListSelFilterIndex = ofList(list => list.selectedFilterIdx);

export const getIDListSelCategory = ofList(
  list => list.categories?.items[list.selectedCategoryIdx ?? 0] ?? null,
);
export const getIDListSelFilter = ofList(
  list => list.filters?.items[list.selectedFilterIdx ?? 0] ?? null,
);
