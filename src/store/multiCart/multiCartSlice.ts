import {createSlice} from '@reduxjs/toolkit';

import type {RootState} from '@/store/store';

export type Basket = {basket_id: string; item_count: number};
export type MultiCartState = {baskets: Basket[]; is_multi_ordering_enabled: boolean};

const initialState: MultiCartState = {baskets: [], is_multi_ordering_enabled: false};

const multiCartSlice = createSlice({
  name: 'multiCart',
  initialState,
  reducers: {
    clearAllBaskets(state) {
      state.baskets = [];
    },
  },
});

export const {clearAllBaskets} = multiCartSlice.actions;
export const multiCartReducer = multiCartSlice.reducer;

/** The baskets that go to checkout together: all, for none can be left out. */
export const selectSelectedBaskets = (state: RootState): Basket[] => state.multiCart.baskets;
