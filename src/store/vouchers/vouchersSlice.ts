import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {VoucherLists} from '@/records/voucher';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {getVouchers} from './vouchersRequests';

export enum VoucherTab {
  ACTIVE = 1,
  USED = 2,
  EXPIRED = 3,
}

type VouchersState = {
  vouchers: Partial<VoucherLists>;
  voucherIsLoading: boolean;
  selectedVoucherTab: VoucherTab;
};

const initialState: VouchersState = {
  vouchers: {},
  voucherIsLoading: false,
  selectedVoucherTab: VoucherTab.ACTIVE,
};

const vouchersSlice = createSlice({
  name: 'vouchers',
  initialState,
  reducers: {
    setSelectedVoucherTab(state, {payload}: PayloadAction<VoucherTab>) {
      state.selectedVoucherTab = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getVouchers.pending, state => ({...state, vouchers: {}, voucherIsLoading: true}))
      .addCase(getVouchers.fulfilled, (state, {payload}) => ({
        ...state,
        vouchers: payload,
        voucherIsLoading: false,
      }))
      .addCase(getVouchers.rejected, state => ({...state, vouchers: {}, voucherIsLoading: false}));
  },
});

// No screen uses this one.
export const {setSelectedVoucherTab} = vouchersSlice.actions;

export const selectVouchers = joinStore(vouchersSlice);
