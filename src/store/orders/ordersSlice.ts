import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type OrdersState = {
  /** The customer's running orders. */
  ordeListHome: object[];
  /** Tab of the orders list; 0 shows the running ones. */
  fragmentIndex: number;
};

const initialState: OrdersState = {ordeListHome: [], fragmentIndex: 0};

const ordersSlice = createSlice({
  name: 'orders',
  initialState,
  reducers: {
    setFragmentIndex(state, {payload}: PayloadAction<number>) {
      state.fragmentIndex = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {setFragmentIndex} = ordersSlice.actions;
export const ordersReducer = ordersSlice.reducer;
