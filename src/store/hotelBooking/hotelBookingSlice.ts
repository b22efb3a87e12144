import {createSlice} from '@reduxjs/toolkit';

import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

export type HotelBookingState = {hotelListLoading: boolean};

const initialState: HotelBookingState = {hotelListLoading: false};

const hotelBookingSlice = createSlice({
  name: 'hotelBooking',
  initialState,
  reducers: {},
  extraReducers: builder => {
    // TODO(hotels): `resetHotelSelection` and `resetHotelBookings` clear parts of what this clears.
    builder.addCase(signedOut, () => initialState);
  },
});

export const selectHotelBooking = joinStore(hotelBookingSlice);
