import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {Product} from '@/records/product';
import type {ReplyOf} from '@/records/route';
import type {searchInVendor} from '@/records/routes/search';
import type {ProductCategory} from '@/records/search';
import {signedOut} from '@/store/auth/signedOut';
import type {
  getBrandsProducts,
  getFilterProductForPaginationAction,
} from '@/store/grocery/groceryRequests';
import {fulfilled} from '@/store/outcomes';

import type {searchcategoryProductAction} from './searchRequests';

export type RecentEntry = {keyword: string; platform_id: number};

export type ProductSearchState = {
  searchProducts: ReplyOf<typeof searchInVendor> | null;
  CategoryProductList: ProductCategory[];
  selectedCategoryIndex: number;
  selectedCategory: ProductCategory | null;
  /** Of all verticals, the newest first. */
  SearchRecentListByPlatform: RecentEntry[];
  /** Handed over by the app-wide search. */
  allProducts: Product[];
};

const initialState: ProductSearchState = {
  searchProducts: null,
  CategoryProductList: [],
  selectedCategoryIndex: -1,
  selectedCategory: null,
  SearchRecentListByPlatform: [],
  allProducts: [],
};

const isSame = (one: RecentEntry, other: RecentEntry) =>
  one.keyword === other.keyword && one.platform_id === other.platform_id;

const productSearchSlice = createSlice({
  name: 'productSearch',
  initialState,
  reducers: {
    SetSearchRecentListByPlatform(state, {payload}: PayloadAction<RecentEntry>) {
      const recent = state.SearchRecentListByPlatform;
      if (payload.keyword !== '' && !recent.some(entry => isSame(entry, payload))) {
        recent.unshift(payload);
      }
    },
    RemoveSearchRecentListByPlatform(state, {payload}: PayloadAction<RecentEntry>) {
      state.SearchRecentListByPlatform = state.SearchRecentListByPlatform.filter(
        entry => !isSame(entry, payload),
      );
    },
    clearRecentList(state) {
      state.SearchRecentListByPlatform = [];
    },
    changeCategory(state, {payload}: PayloadAction<{index: number; item: ProductCategory}>) {
      state.selectedCategoryIndex = payload.index;
      state.selectedCategory = payload.item;
    },
    setSeeAllProducts(state, {payload}: PayloadAction<Product[]>) {
      state.allProducts = payload;
    },
    resetproductStateAction: ({SearchRecentListByPlatform}) => ({
      ...initialState,
      SearchRecentListByPlatform,
    }),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(
        fulfilled<typeof searchcategoryProductAction>('search/products'),
        (state, {payload}) => {
          state.searchProducts = payload;
          state.CategoryProductList = payload.data.items;
          state.selectedCategoryIndex = 0;
        },
      )
      .addMatcher(
        isAnyOf(
          fulfilled<typeof getFilterProductForPaginationAction>('grocery/topProducts'),
          fulfilled<typeof getBrandsProducts>('grocery/custom'),
        ),
        (state, {payload: {data}}) => {
          state.CategoryProductList = data.categories;
          state.selectedCategoryIndex = 0;
          state.selectedCategory = data.categories[0] ?? null;
        },
      );
  },
});

export const productSearchReducer = productSearchSlice.reducer;

export const {
  changeCategory,
  RemoveSearchRecentListByPlatform,
  resetproductStateAction,
  SetSearchRecentListByPlatform,
  setSeeAllProducts,
} = productSearchSlice.actions;

// No screen uses this one.
export const {clearRecentList} = productSearchSlice.actions;
