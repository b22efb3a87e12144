import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type CartLine = {
  Quantity: number;
  vendor_id?: number;
  platform_id?: number;
  treasureId?: number | null;
  is_odz?: boolean;
};
export type CartState = {
  ProductList: CartLine[];
  /** The order is being checked; nothing else may happen meanwhile. */
  isLoading: boolean;
};

const initialState: CartState = {ProductList: [], isLoading: false};

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {
    resetCartStateAction: () => initialState,
    resetCartItems(state) {
      state.ProductList = [];
    },
    updateLoadingCart(state, {payload}: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {resetCartStateAction, resetCartItems, updateLoadingCart} = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
