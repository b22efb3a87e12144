import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

// TODO(vendorPage): the menus of the open vendor belong here too.
export type VendorProductlistState = {
  /** By vendor: whether the customer wants to collect the order. */
  vendorTakeaway: Record<number, boolean>;
  /** The vendor last opened for pick-up from a listing. */
  takeAwayId: number | null;
};

const initialState: VendorProductlistState = {vendorTakeaway: {}, takeAwayId: null};

const vendorProductlistSlice = createSlice({
  name: 'vendorProductlist',
  initialState,
  reducers: {
    setIsTakeAway(state, {payload}: PayloadAction<{vendor_id: number; value: boolean}>) {
      state.vendorTakeaway[payload.vendor_id] = payload.value;
    },
    setTakeAwayId(state, {payload}: PayloadAction<number | null>) {
      state.takeAwayId = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {setIsTakeAway, setTakeAwayId} = vendorProductlistSlice.actions;
export const selectVendorProductlist = joinStore(vendorProductlistSlice);
