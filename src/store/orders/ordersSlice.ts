import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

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
});

export const {setFragmentIndex} = ordersSlice.actions;
export const ordersReducer = ordersSlice.reducer;
