import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {HotelGuestEntry} from '@/records/routes/hotels';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

// TODO(hotels): the search, the rooms and the guest verification write what the checkout reads here.
export type HotelBookingState = {
  hotelListLoading: boolean;
  checkInDate: string;
  checkOutDate: string;
  /** One for each room. */
  occupancies: {numOfAdults: number; numOfChildren: number}[];
  correlationId: string | null;
  sessionId: string | null;
  selected_item: {id?: number; hotel_id?: number; name?: string; provider?: number} | null;
  roomApiToken: string | null;
  roomId: number | string | null;
  /** The chosen rate; `rateId` has an entry for each room. */
  selectedOptions: {recommendationId?: string; rateId: string[]} | null;
  adultList: HotelGuestEntry[];
};

const initialState: HotelBookingState = {
  hotelListLoading: false,
  checkInDate: '',
  checkOutDate: '',
  occupancies: [{numOfAdults: 1, numOfChildren: 0}],
  correlationId: null,
  sessionId: null,
  selected_item: null,
  roomApiToken: null,
  roomId: null,
  selectedOptions: null,
  adultList: [],
};

const hotelBookingSlice = createSlice({
  name: 'hotelBooking',
  initialState,
  reducers: {
    /** Takes over the stay that is to be paid for. */
    stayChosen(state, {payload}: PayloadAction<Partial<HotelBookingState>>) {
      Object.assign(state, payload);
    },
  },
  extraReducers: builder => {
    // TODO(hotels): `resetHotelSelection` and `resetHotelBookings` clear parts of what this clears.
    builder.addCase(signedOut, () => initialState);
  },
});

export const {stayChosen} = hotelBookingSlice.actions;

export const selectHotelBooking = joinStore(hotelBookingSlice);
