import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {PearlTier} from '@/records/pearls';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {movaroPearlsLandingAction} from './pearlsRequests';

const initialState: {tiers: PearlTier[]; join_club_banner: string} = {
  tiers: [],
  join_club_banner: '',
};

const pearlsSlice = createSlice({
  name: 'pearls',
  initialState,
  reducers: {
    setPearlsTiers(state, {payload}: PayloadAction<PearlTier[]>) {
      state.tiers = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(movaroPearlsLandingAction.fulfilled, (state, {payload: {data}}) => {
        state.tiers = data.tiers;
        state.join_club_banner = data.join_club_banner ?? '';
      });
  },
});

export const {setPearlsTiers} = pearlsSlice.actions;
export const selectPearls = joinStore(pearlsSlice);
export const selectPearlClubBanner = (state: object) => selectPearls(state).join_club_banner;
export const selectPearlsTiers = (state: object) => selectPearls(state).tiers;
