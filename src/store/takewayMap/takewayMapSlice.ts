import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Flag} from '@/records/common';
import type {ReplyOf} from '@/records/route';
import {nearbyVendors} from '@/records/routes/nearby';
import type {Vendor} from '@/records/vendor';
import {signedOut} from '@/store/auth/signedOut';
import {createRouteAction} from '@/store/createRequestAction';
import {heartChanged} from '@/store/listing/hearts';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

export const takewayMapAction = createRouteAction('home/takeway_map', nearbyVendors);

export type TakewayMapState = {
  takeawayMapData: ReplyOf<typeof nearbyVendors> | null;
  isLoading: boolean;
  error: string | null;
};

const initialState: TakewayMapState = {takeawayMapData: null, isLoading: false, error: null};

function setHeart({takeawayMapData}: TakewayMapState, vendorId: number, favourite: Flag) {
  const vendor = takeawayMapData?.data.vendors.find(({id}) => id === vendorId);
  if (vendor) {
    vendor.favourite = favourite;
  }
}

const takewayMapSlice = createSlice({
  name: 'takewayMap',
  initialState,
  reducers: {
    /** What a map shows until its first answer: the last visit's may be of the other mode. */
    takewayMapOpened(state, {payload}: PayloadAction<Vendor[]>) {
      state.takeawayMapData = {data: {vendors: payload, filters: []}};
    },
    updateTakewayVendorFavourite(
      state,
      {payload}: PayloadAction<{vendor_id: number; favourite: Flag}>,
    ) {
      setHeart(state, payload.vendor_id, payload.favourite);
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(takewayMapAction.pending, state => {
        state.isLoading = true;
        state.error = null;
      })
      .addCase(takewayMapAction.fulfilled, (state, {payload}) => {
        state.isLoading = false;
        state.takeawayMapData = payload;
      })
      .addCase(takewayMapAction.rejected, (state, {error}) => {
        state.isLoading = false;
        state.error = error.message ?? null;
      })
      .addCase(cancelled(takewayMapAction), state => {
        state.isLoading = false;
      })
      .addMatcher(heartChanged, (state, {payload}) =>
        setHeart(state, payload.id, payload.favStatus),
      );
  },
});

export const {takewayMapOpened, updateTakewayVendorFavourite} = takewayMapSlice.actions;

export const selectTakewayMap = joinStore(takewayMapSlice);
