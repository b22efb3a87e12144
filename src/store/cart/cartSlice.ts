import {createSlice} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type CartLine = {Quantity: number};
export type CartState = {ProductList: CartLine[]};

const initialState: CartState = {ProductList: []};

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {resetCartStateAction: () => initialState},
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {resetCartStateAction} = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
