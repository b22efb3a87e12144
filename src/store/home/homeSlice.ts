import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {GiftInfo} from '@/records/challenge';
import type {InfoSheet} from '@/records/common';
import {signedOut} from '@/store/auth/signedOut';

export type HomeState = {
  /** What the information sheet of the home screen shows; null while it is closed. */
  bannerInfo: InfoSheet | null;
  /** The customer's running challenge. */
  gift_info: GiftInfo | null;
};

const initialState: HomeState = {bannerInfo: null, gift_info: null};

const homeSlice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    setBannerInfo(state, {payload}: PayloadAction<InfoSheet | null>) {
      state.bannerInfo = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {setBannerInfo} = homeSlice.actions;
export const homeReducer = homeSlice.reducer;
