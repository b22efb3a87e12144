import {createSlice} from '@reduxjs/toolkit';

import type {Params} from '@/records/common';
import type {Product} from '@/records/product';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {getStoryProducts} from './storiesRequests';

export type StoriesState = {
  getProducts: Params;
  /** The products of the story that was last asked about. */
  walletData?: Product[];
};

const initialState: StoriesState = {getProducts: {}};

const storiesSlice = createSlice({
  name: 'stories',
  initialState,
  reducers: {resetstorystateAction: () => initialState},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getStoryProducts.fulfilled, (state, {payload}) => {
        state.walletData = payload.data;
      });
  },
});

export const {resetstorystateAction} = storiesSlice.actions;

joinStore(storiesSlice);
