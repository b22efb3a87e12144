import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Point} from '@/records/common';
import type {CancelCheck, Trip} from '@/records/ride';
import {type Id, isSameId} from '@/records/shape';
import {GoMapService} from '@/services/GoMapService';
import {signedOut} from '@/store/auth/signedOut';
import {cancelled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {
  rateTripAction,
  rerouteAction,
  rideTrackingAction,
  validateCancelAction,
} from './rideTrackingRequests';

export type RideFeedbackForm = {
  /** The id of the chosen tag. */
  feedback: Id;
  /** Stars; 0 before one is chosen. */
  rating: number;
  tip: number | null;
  customerComment?: string;
};

export type RideTrackingState = {
  /** The one trip that the customer follows. Everything else here belongs to it. */
  tripId?: string;
  isFetching: boolean;
  trackingData?: Trip | null;
  /** The route on the map, from the car on. */
  decodedPolyline?: Point[];
  cancellationData?: CancelCheck | null;
  feedbackForm: RideFeedbackForm;
  /** The answer to the question about the pick-up spot. */
  isPickupLiked?: boolean;
  /** The customer has just paid a tip. The trip's document may still offer one. */
  isTipped?: boolean;
  /** The latest request for the trip: an earlier one knows less. */
  requestId?: string;
};

const emptyForm: RideFeedbackForm = {feedback: '', rating: 0, tip: null};
const initialState: RideTrackingState = {isFetching: true, feedbackForm: emptyForm};

type FormField = {
  [Name in keyof RideFeedbackForm]-?: {name: Name; value: RideFeedbackForm[Name]};
}[keyof RideFeedbackForm];

const rideTrackingSlice = createSlice({
  name: 'rideTracking',
  initialState,
  reducers: {
    /** Nothing of another trip stays: neither its line nor what was written about its driver. */
    followTrip: (state, {payload}: PayloadAction<string>) =>
      state.tripId === payload ? state : {...initialState, tripId: payload},
    setLikeYourPickup(state, {payload}: PayloadAction<boolean>) {
      state.isPickupLiked = payload;
    },
    setTipped(state) {
      state.isTipped = true;
    },
    setIsRated({trackingData}, {payload}: PayloadAction<number>) {
      if (trackingData?.ratingStars) {
        trackingData.ratingStars.displayRating = payload;
      }
    },
    /** The part behind the driver goes. */
    clippingPolyline(state, {payload}: PayloadAction<Point>) {
      const route = state.decodedPolyline;
      if (route?.length) {
        state.decodedPolyline = GoMapService.clipPolyline(route, payload);
      }
    },
    /** Points, or an encoded line with six decimals. */
    setPolyline(state, {payload}: PayloadAction<Point[] | string | null | undefined>) {
      if (payload?.length) {
        state.decodedPolyline =
          typeof payload === 'string' ? GoMapService.decodePolyline6(payload) : payload;
      }
    },
    setRideTitle({trackingData}, {payload}: PayloadAction<string>) {
      if (trackingData?.trip.ui) {
        trackingData.trip.ui.title = payload;
      }
    },
    clearFeedbackForm(state) {
      state.feedbackForm = {...emptyForm, customerComment: ''};
    },
    setFeedbackForm(state, {payload: {name, value}}: PayloadAction<FormField>) {
      state.feedbackForm = {...state.feedbackForm, [name]: value};
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(rideTrackingAction.pending, (state, {meta}) => {
        state.tripId ??= meta.arg.tripId;
        if (state.tripId === meta.arg.tripId) {
          state.isFetching = true;
          state.requestId = meta.requestId;
        }
      })
      .addCase(rideTrackingAction.fulfilled, (state, {payload, meta}) => {
        if (state.requestId !== meta.requestId) {
          return;
        }
        const line = payload.map?.polyLine;
        // The line that is held is shorter by what has been driven, or leads round a closed road: it
        // stays until the trip has another one.
        if (!state.decodedPolyline || (line && line !== state.trackingData?.map?.polyLine)) {
          state.decodedPolyline = GoMapService.decodePolyline6(line);
        }
        state.trackingData = payload;
        state.isFetching = false;
      })
      .addCase(rideTrackingAction.rejected, (state, {meta}) => {
        if (state.requestId === meta.requestId) {
          // What was last known of the trip is better than an empty page.
          state.trackingData ??= null;
          state.isFetching = false;
        }
      })
      .addCase(cancelled(rideTrackingAction), state => {
        state.isFetching = false;
      })
      .addCase(rateTripAction.fulfilled, (state, {meta}) => {
        if (isSameId(state.tripId, meta.arg.trip_id)) {
          state.feedbackForm = emptyForm;
        }
      })
      .addCase(validateCancelAction.pending, (state, {meta}) => {
        state.tripId ??= meta.arg.tripId;
        state.cancellationData = null;
      })
      .addCase(validateCancelAction.fulfilled, (state, {payload, meta}) => {
        if (state.tripId === meta.arg.tripId) {
          state.cancellationData = payload;
        }
      })
      .addCase(rerouteAction.fulfilled, (state, {payload}) => {
        if (payload.polyline) {
          state.decodedPolyline = GoMapService.decodePolyline5(payload.polyline);
        }
      });
  },
});

export const {
  followTrip,
  setLikeYourPickup,
  setTipped,
  setIsRated,
  clippingPolyline,
  setPolyline,
  setFeedbackForm,
} = rideTrackingSlice.actions;

// No screen uses these.
export const {setRideTitle, clearFeedbackForm} = rideTrackingSlice.actions;

export const selectRideTracking = joinStore(rideTrackingSlice);
/** The document of the trip that is followed; null when it could not be fetched, absent before. */
export const selectTrip = (state: object) => selectRideTracking(state).trackingData;
/** The same, if it is this trip that is followed. */
export const selectTripOf = (state: object, tripId: string) =>
  selectRideTracking(state).tripId === tripId ? (selectTrip(state) ?? undefined) : undefined;
export const selectTripRoute = (state: object) => selectRideTracking(state).decodedPolyline;
export const selectFeedbackForm = (state: object) => selectRideTracking(state).feedbackForm;
