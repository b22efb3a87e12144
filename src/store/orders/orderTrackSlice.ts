import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Region} from '@/device/map';
import type {Point} from '@/records/common';
import type {OrderTrackReply} from '@/records/orderTrack';
import {type Id, isSameId} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {feedbackActionFromHome, getRoutesAction, trackOrderAction} from './trackRequests';

export type OrderTrackState = {
  /** The last reply for any order: compare its id before drawing it. */
  orderTrackDetails: OrderTrackReply | null;
  /** The one line of the tracking, checkout and errand maps. */
  driverRoute: Point[];
  /** No screen uses it: an errand's rating keeps its answers with their star. */
  selectedReviewAnswers: Id[];
  orderFeedback: boolean;
  /** The tracking screen's rating sheet is open. */
  reviewModal?: boolean;
  DriverAnimatedRegion?: Region;
};

const initialState: OrderTrackState = {
  orderTrackDetails: null,
  driverRoute: [],
  selectedReviewAnswers: [],
  orderFeedback: false,
};

const orderTrackSlice = createSlice({
  name: 'ordertrack',
  initialState,
  reducers: {
    resetTrackStateAction: () => initialState,
    SetDriverRoute(state, {payload}: PayloadAction<Point[]>) {
      state.driverRoute = payload;
    },
    ResetDriverRoute(state) {
      state.driverRoute = [];
    },
    setDriverAnimatedRegion(state, {payload}: PayloadAction<Region>) {
      state.DriverAnimatedRegion = payload;
    },
    setReviewModal(state, {payload}: PayloadAction<boolean>) {
      state.reviewModal = payload;
    },
    SetReviewAnswers(state, {payload}: PayloadAction<Id>) {
      const chosen = state.selectedReviewAnswers;
      state.selectedReviewAnswers = chosen.includes(payload)
        ? chosen.filter(id => id !== payload)
        : [...chosen, payload];
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(trackOrderAction.fulfilled, (state, {payload}) => {
        state.orderTrackDetails = payload;
      })
      .addCase(feedbackActionFromHome.fulfilled, ({orderTrackDetails}, {meta}) => {
        // The next reply may not come, and its stars would ask a second time.
        if (orderTrackDetails && isSameId(orderTrackDetails.data.id, meta.arg.order_id)) {
          orderTrackDetails.data.rateTheOrder = false;
        }
      })
      .addCase(getRoutesAction.fulfilled, (state, {payload}) => {
        state.driverRoute = payload.data?.polyline ?? [];
      });
  },
});

export const {ResetDriverRoute, SetDriverRoute, setReviewModal} = orderTrackSlice.actions;

// No screen uses these.
export const {SetReviewAnswers, resetTrackStateAction, setDriverAnimatedRegion} =
  orderTrackSlice.actions;

const selectTrackState = joinStore({...orderTrackSlice, name: 'orderTrack'});
export const selectOrderTrackDetails = (state: object) => selectTrackState(state).orderTrackDetails;
/** No screen uses it. */
export const selectOrderTrack = selectOrderTrackDetails;
export const selectDriverRoute = (state: object) => selectTrackState(state).driverRoute;
export const selectReviewModal = (state: object) => selectTrackState(state).reviewModal ?? false;

/** The last reply, if it is this order's. */
export function selectTrackOf(state: object, order_id: number | string | undefined) {
  const reply = selectOrderTrackDetails(state);
  return reply && String(reply.data.id) === String(order_id) ? reply : undefined;
}
