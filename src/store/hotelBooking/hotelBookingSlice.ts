import {createSlice} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';

export type HotelBookingState = {hotelListLoading: boolean};

const initialState: HotelBookingState = {hotelListLoading: false};

const hotelBookingSlice = createSlice({
  name: 'hotelBooking',
  initialState,
  reducers: {},
  extraReducers: builder => {
    builder.addCase(signedOut, () => initialState);
  },
});

export const hotelBookingReducer = hotelBookingSlice.reducer;
