import {createSlice} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {type ChangedHearts, favouriteRemoved, heartChanged} from './hearts';

/** A landing that is covered may miss a heart. It catches up from here when it is in front again. */
const initialState: {changed: ChangedHearts} = {changed: {}};

const heartsSlice = createSlice({
  name: 'hearts',
  initialState,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(heartChanged, (state, {payload}) => {
        state.changed[payload.id] = payload.favStatus;
      })
      .addMatcher(favouriteRemoved, (state, {meta}) => {
        state.changed[meta.arg.vendor_id] = 0;
      });
  },
});

export const selectHearts = joinStore(heartsSlice);
