import {type FilteredProductListState, selectFilteredProductList} from './filteredProductListSlice';

const ofList =
  <Value>(read: (list: FilteredProductListState) => Value) =>
  (state: object) =>
    read(selectFilteredProductList(state));

export const getFilterListPage = ofList(list => list.page);
export const getFilterListIsRefetching = ofList(list => list.isRefetching);
export const getFilterListIsFetching = ofList(list => list.isFetching);
export const getFilterListSorts = ofList(list => list.sort);
export const getFilterProducts = ofList(list => list.products);
export const getFilterTablist = ofList(list => list.tabList);
export const getFilterIsReachedEnd = ofList(list => list.reachedEnd);
export const getIDListSelSortID = ofList(list => list.selectedSortID);
export const getIDListFilterParams = ofList(list => list.params);
export const getCategories = ofList(list => list.categories);
export const getIDListSelCategoryIndex = ofList(list => list.selectedCategoryIdx);
export const getIDListSelFilterIndex = ofList(list => list.selectedFilterIdx);

export const getIDListSelSort = ofList(
  list => list.sort?.items.find(({id}) => id === list.selectedSortID) ?? null,
);
export const getIDListSelCategory = ofList(
  list => list.categories?.items[list.selectedCategoryIdx ?? 0] ?? null,
);
export const getIDListSelFilter = ofList(
  list => list.filters?.items[list.selectedFilterIdx ?? 0] ?? null,
);
