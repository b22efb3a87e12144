import {type FilteredProductListState, selectFilteredProductList} from './filteredProductListSlice';

const ofList =
  <Value>(read: (list: FilteredProductListState) => Value) =>
  (state: object) =>
    read(selectFilteredProductList(state));

/** No screen uses it. */
export const getFilterListPage = ofList(list => list.page);
export const getFilterListIsRefetching = ofList(list => list.isRefetching);
/** No screen uses it. */
export const getFilterListIsFetching = ofList(list => list.isFetching);
export const getFilterListSorts = ofList(list => list.sort);
export const getFilterProducts = ofList(list => list.products);
export const getFilterTablist = ofList(list => list.tabList);
/** No screen uses it. */
export const getFilterIsReachedEnd = ofList(list => list.reachedEnd);
export const getIDListSelSortID = ofList(list => list.selectedSortID);
/** No screen uses it. */
export const getIDListFilterParams = ofList(list => list.params);
export const getCategories = ofList(list => list.categories);
/** No screen uses it. */
export const getIDListSelCategoryIndex = ofList(list => list.selectedCategoryIdx);
export const getIDListSelFilterIndex = ofList(list => list.selectedFilterIdx);

/** No screen uses it. */
export const getIDListSelSort = ofList(
  list => list.sort?.items.find(({id}) => id === list.selectedSortID) ?? null,
);
export const getIDListSelCategory = ofList(
  list => list.categories?.items[list.selectedCategoryIdx ?? 0] ?? null,
);
export const getIDListSelFilter = ofList(
  list => list.filters?.items[list.selectedFilterIdx ?? 0] ?? null,
);
