import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {PearlTier} from '@/records/pearls';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

const initialState: {tiers: PearlTier[]} = {tiers: []};

const pearlsSlice = createSlice({
  name: 'pearls',
  initialState,
  reducers: {
    // TODO(pearls): the landing's reply brings the tiers; without them no price shows its pearls.
    setPearlsTiers(state, {payload}: PayloadAction<PearlTier[]>) {
      state.tiers = payload;
    },
  },
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const {setPearlsTiers} = pearlsSlice.actions;
export const selectPearls = joinStore(pearlsSlice);
export const selectPearlsTiers = (state: object) => selectPearls(state).tiers;
