import {createSlice} from '@reduxjs/toolkit';

import type {RidesHistory} from '@/records/rideHistory';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {ridesHistoryAPI} from './rideHistoryRequests';

export type RideBookingState = {ridesHistory: RidesHistory | null};

const initialState: RideBookingState = {ridesHistory: null};

const rideBookingSlice = createSlice({
  name: 'rideBooking',
  initialState,
  reducers: {},
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(ridesHistoryAPI.fulfilled, (state, {payload}) => {
        state.ridesHistory = payload;
      });
  },
});

export const selectRideBooking = joinStore(rideBookingSlice);
export const selectRidesHistory = (state: object) => selectRideBooking(state).ridesHistory;
