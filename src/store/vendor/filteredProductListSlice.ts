import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {FilteredMenu, MenuTab} from '@/records/menu';
import type {Product} from '@/records/product';
import type {BodyOf} from '@/records/route';
import {productsFiltered} from '@/records/routes/menu';
import type {Id} from '@/records/shape';
import {ask} from '@/services/api/ask';
import {signedOut} from '@/store/auth/signedOut';
import {createRequestAction} from '@/store/createRequestAction';
import {joinStore} from '@/store/partitions';

type Page = BodyOf<typeof productsFiltered> & {
  /** The partition's `choice` when the page was asked for. It is not sent. */
  choice: number;
};

export const getProductListFiltered = createRequestAction(
  'productlist/filtered',
  async (page: Page, {signal}): Promise<FilteredMenu> => {
    const {choice: _, ...body} = page;
    return (await ask(productsFiltered, body, {signal})).data;
  },
);

enum Slot {
  CATEGORY,
  FILTER,
  SORT,
}

type Lists = {[Name in 'categories' | 'filters' | 'sort']: NonNullable<FilteredMenu[Name]> | null};

export type FilteredProductListState = Lists & {
  vendorId: number | null;
  /** Counts the choices: only an answer to the present one is taken. */
  choice: number;
  tabList: MenuTab[];
  products: Product[];
  reachedEnd: boolean;
  /** Null stands for the first, as for the category. */
  selectedFilterIdx: number | null;
  selectedCategoryIdx: number | null;
  selectedSortID: Id | null;
  /** By `Slot`. */
  params: unknown[];
  productCount: number;
  page: number;
  isRefetching: boolean;
  /** Until the first answer. */
  isFetching: boolean;
};
type State = FilteredProductListState;

const initialState: State = {
  vendorId: null,
  choice: 0,
  categories: null,
  filters: null,
  sort: null,
  tabList: [],
  products: [],
  reachedEnd: false,
  selectedFilterIdx: null,
  selectedCategoryIdx: null,
  selectedSortID: null,
  params: [],
  productCount: 0,
  page: 0,
  isRefetching: false,
  isFetching: true,
};

function restartPaging(state: State) {
  Object.assign(state, {reachedEnd: false, page: 0, productCount: 0, isRefetching: true});
  state.choice += 1;
}

/** A choice ends those of the later slots. */
function storeSlot(state: State, slot: Slot, params: unknown) {
  if (params !== undefined) {
    const length = state.params.length > 0 ? slot : 0;
    state.params = [...Array.from({length}, (_, index) => state.params[index] ?? null), params];
    restartPaging(state);
  }
}

function markedIndex(items: {is_selected?: boolean}[] = []) {
  const index = items.findIndex(({is_selected}) => is_selected);
  return index > 0 ? index : null;
}

function takeLists(state: State, {categories, filters, sort}: FilteredMenu) {
  state.categories = categories ?? null;
  state.filters = filters ?? null;
  state.sort = sort ?? null;
  state.tabList = (filters?.items ?? []).map(({title}, id) => ({id, name_english: title}));
  state.selectedSortID = sort?.items.find(({is_selected}) => is_selected)?.id ?? null;
  state.selectedCategoryIdx = markedIndex(categories?.items);
  state.selectedFilterIdx = markedIndex(filters?.items);
}

const filteredProductListSlice = createSlice({
  name: 'filteredProductList',
  initialState,
  reducers: {
    /** The list is this vendor's from now on. */
    openFilteredProductList: ({choice}, {payload}: PayloadAction<number>) => ({
      ...initialState,
      vendorId: payload,
      choice: choice + 1,
    }),
    setInitialParams(state, {payload}: PayloadAction<unknown[] | undefined>) {
      state.params = payload ?? [];
    },
    updateSelectedCategoryIdx(state, {payload}: PayloadAction<number | null>) {
      state.selectedCategoryIdx = payload;
      storeSlot(state, Slot.CATEGORY, state.categories?.items[payload ?? 0]?.params);
    },
    updateSelectedFilterIdx(state, {payload}: PayloadAction<number | null>) {
      state.selectedFilterIdx = payload;
      storeSlot(state, Slot.FILTER, state.filters?.items[payload ?? 0]?.params);
    },
    updateSelectedSortId(state, {payload}: PayloadAction<Id>) {
      state.selectedSortID = payload;
      storeSlot(state, Slot.SORT, state.sort?.items.find(({id}) => id === payload)?.params);
    },
    paginate(state) {
      state.page += state.reachedEnd ? 0 : 1;
    },
    resetFilteredProductListPagination: restartPaging,
    resetFilteredProductListState: () => initialState,
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getProductListFiltered.fulfilled, (state, {payload, meta: {arg}}) => {
        if (arg.choice !== state.choice || arg.vendor_id !== state.vendorId) {
          return;
        }
        const isFirst = arg.start === 0;
        if (isFirst || state.selectedSortID === null || !state.categories || !state.filters) {
          takeLists(state, payload);
        }
        state.products = [...(isFirst ? [] : state.products), ...payload.products];
        // The next page begins behind all that the back end has sent, also what could not be read.
        state.productCount = (isFirst ? 0 : state.productCount) + payload.sentCount;
        state.reachedEnd =
          payload.sentCount === 0 || state.productCount >= (payload.paging?.total_records ?? 0);
        state.isRefetching = false;
        state.isFetching = false;
      });
  },
});

export const {
  openFilteredProductList,
  paginate,
  resetFilteredProductListState,
  setInitialParams,
  updateSelectedCategoryIdx,
  updateSelectedFilterIdx,
  updateSelectedSortId,
} = filteredProductListSlice.actions;

// No screen uses this one.
export const {resetFilteredProductListPagination} = filteredProductListSlice.actions;

export const selectFilteredProductList = joinStore(filteredProductListSlice);
