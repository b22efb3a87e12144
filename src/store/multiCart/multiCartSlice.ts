import {createSlice} from '@reduxjs/toolkit';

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
