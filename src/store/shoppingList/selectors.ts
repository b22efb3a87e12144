import {createSelector} from '@reduxjs/toolkit';

import {selectShoppingList, type ShoppingListState} from './shoppingListSlice';

const field =
  <Name extends keyof ShoppingListState>(name: Name) =>
  (state: object) =>
    selectShoppingList(state)[name];

export const selectAllResults = field('keywords');
export const selectKeywords = createSelector(selectAllResults, all => all.map(({id}) => id));
/** Also those of a photo that is still being searched. */
export const selectAllLines = (state: object) => [
  ...selectKeywords(state),
  ...selectShoppingList(state).batches.flatMap(({lines}) => lines),
];
export const selectTotalKeywords = (state: object) => selectAllResults(state).length;
export const selectIsSearching = (state: object) => selectShoppingList(state).searches.length > 0;

export const selectAllSelections = field('selections');
export const selectSelectionById = (state: object, productId: number) =>
  selectAllSelections(state).find(({product_id}) => product_id === productId);
export const selectTotal = (state: object) => selectAllSelections(state).length;

export const selectInViewShoppingList = field('inViewShoppingList');
export const selectInViewShoppingListItemsIds = createSelector(
  selectInViewShoppingList,
  list => list?.items.map(({product}) => product.id) ?? [],
);

export const filterVendorId = field('filterVendorId');
export const selectHasShoppingLists = (state: object) =>
  selectShoppingList(state).shoppingLists.length > 0;
export const selectAllLists = createSelector(
  [field('shoppingLists'), filterVendorId],
  (lists, vendorId) => (vendorId ? lists.filter(list => list.vendor_id === vendorId) : lists),
);
export const selectAreListsStale = field('areListsStale');
export const selectHaveListsFailed = field('haveListsFailed');
export const selectAllVendorChips = field('vendors');

export const selectSimilarProducts = field('similarProducts');
export const selectLastOrderProducts = field('lastOrderProducts');

export const selectIsSubmitting = field('isSubmitting');
export const selectIsFetching = field('isFetching');
export const selectIsFetchingAllList = field('isFetchingAllList');
/** No screen uses it. */
export const selectIsFindingSimilarProducts = field('isFindingSimilarProducts');
