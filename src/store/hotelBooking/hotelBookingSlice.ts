import {createSlice} from '@reduxjs/toolkit';

export type HotelBookingState = {hotelListLoading: boolean};

const initialState: HotelBookingState = {hotelListLoading: false};

const hotelBookingSlice = createSlice({name: 'hotelBooking', initialState, reducers: {}});

export const hotelBookingReducer = hotelBookingSlice.reducer;
