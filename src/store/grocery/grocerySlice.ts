import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {Product} from '@/records/product';
import type {ReplyOf} from '@/records/route';
import type {groceryLanding, topProducts} from '@/records/routes/grocery';
import {signedOut} from '@/store/auth/signedOut';
import {heartChanged} from '@/store/listing/hearts';
import {joinStore} from '@/store/partitions';

import {
  getBrandsProducts,
  getFilterProductForPaginationAction,
  getGroceryLandingListRebrandingAction,
  GetGroceryTopProducts,
  getSuggestedProductsForTrackingScreen,
} from './groceryRequests';

type Top = ReplyOf<typeof topProducts>['data'];
type Landing = ReplyOf<typeof groceryLanding>;

/** Each field tells of the last reply of its kind, whichever vendor that was about. */
export type GroceryState = {
  TopSellings: Partial<Top>;
  TopSavers: Product[];
  LastOrders: Product[];
  Currentkey?: string;
  GroceryLandingList: Landing['data']['categories'];
  banners: Landing['banners'];
  vendor_details: Partial<NonNullable<Landing['data']['vendor_details']>>;
  share_vendor_message: string;
  ProductListFromLandingPage: Product[];
  suggestionsOnTracking?: {isFetching: boolean; products: Product[]; vendor?: Top['vendordetails']};
};

const initialState: GroceryState = {
  TopSellings: {products: []},
  TopSavers: [],
  LastOrders: [],
  GroceryLandingList: [],
  banners: [],
  vendor_details: {},
  share_vendor_message: '',
  ProductListFromLandingPage: [],
};

const grocerySlice = createSlice({
  name: 'groceryLandingPage',
  initialState,
  reducers: {
    resetGroceryStateAction: () => initialState,
    updateProductListFromLandingPage(state, {payload}: PayloadAction<Product[]>) {
      state.ProductListFromLandingPage = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getGroceryLandingListRebrandingAction.fulfilled, (state, {payload}) => {
        state.GroceryLandingList = payload.data.categories;
        state.banners = payload.banners;
        state.vendor_details = payload.data.vendor_details ?? {};
        state.share_vendor_message = payload.data.share_vendor_message;
      })
      .addCase(GetGroceryTopProducts.fulfilled, (state, {payload: {data}}) => {
        state.TopSellings = data;
        state.Currentkey = data.key;
        state.TopSavers = data.topSavers;
        state.LastOrders = data.lastOrdered;
      })
      .addCase(getSuggestedProductsForTrackingScreen.pending, state => {
        state.suggestionsOnTracking = {isFetching: true, products: []};
      })
      .addCase(getSuggestedProductsForTrackingScreen.fulfilled, (state, {payload}) => {
        const {products, vendordetails: vendor} = payload;
        state.suggestionsOnTracking = {isFetching: false, products, vendor};
      })
      .addMatcher(
        isAnyOf(getFilterProductForPaginationAction.fulfilled, getBrandsProducts.fulfilled),
        (state, {payload}) => {
          state.ProductListFromLandingPage = payload.data.categories[0]?.products ?? [];
        },
      )
      .addMatcher(heartChanged, ({vendor_details}, {payload}) => {
        if (vendor_details.id === payload.id) {
          vendor_details.favourite = payload.favStatus;
        }
      });
  },
});

// No screen uses these.
export const {resetGroceryStateAction, updateProductListFromLandingPage} = grocerySlice.actions;

export const selectGrocery = joinStore({...grocerySlice, name: 'grocery'});

/** No screen uses it. */
export const selectSuggestionsForTacking = (state: object) =>
  selectGrocery(state).suggestionsOnTracking;

/** The held vendor's record, if it is this vendor's. */
export function selectGroceryVendorOf(state: object, vendorId: number | undefined) {
  const held = selectGrocery(state).vendor_details;
  return vendorId && held.id === vendorId ? held : undefined;
}
