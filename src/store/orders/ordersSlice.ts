import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {LiveOrder} from '@/records/live';
import type {OrderRow} from '@/records/orderList';
import {signedOut} from '@/store/auth/signedOut';
import {fulfilled} from '@/store/outcomes';

import type {getOrdersActionHome} from './homeOrdersRequest';

export type OrdersState = {
  /** The customer's running orders. */
  ordeListHome: OrderRow[];
  /** Their times, as the cloud store tells them. */
  live_orders: LiveOrder[];
  /** Tab of the orders list; 0 shows the running ones. */
  fragmentIndex: number;
};

const initialState: OrdersState = {ordeListHome: [], live_orders: [], fragmentIndex: 0};

const ordersSlice = createSlice({
  name: 'orders',
  initialState,
  reducers: {
    updateLiveOrder(state, {payload}: PayloadAction<LiveOrder[]>) {
      state.live_orders = payload;
    },
    setFragmentIndex(state, {payload}: PayloadAction<number>) {
      state.fragmentIndex = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(fulfilled<typeof getOrdersActionHome>('orders/home'), (state, {payload}) => {
        state.ordeListHome = payload.order_list;
      });
  },
});

export const {setFragmentIndex, updateLiveOrder} = ordersSlice.actions;
export const ordersReducer = ordersSlice.reducer;
