import {createSlice} from '@reduxjs/toolkit';

export type CartLine = {Quantity: number};
export type CartState = {ProductList: CartLine[]};

const initialState: CartState = {ProductList: []};

const cartSlice = createSlice({
  name: 'cart',
  initialState,
  reducers: {resetCartStateAction: () => initialState},
});

export const {resetCartStateAction} = cartSlice.actions;
export const cartReducer = cartSlice.reducer;
