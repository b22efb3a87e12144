import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {OrderTrackReply} from '@/records/orderTrack';
import type {RatedOrder, RatingQuestion} from '@/records/rating';
import type {Id} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import {trackRatedOrderAction} from '@/store/orders/trackRequests';
import {joinStore} from '@/store/partitions';
import {settersOf} from '@/store/settersOf';

export type HomeRatingState = {
  /** The rating is open, asked for by home or the assistant. Tracking has `reviewModal`. */
  ratingModal: boolean;
  /** The driver's step has taken the place of the order's. */
  pickerRatingModal: boolean;
  vendorDetails: RatedOrder | null;
  /** Tells how an offered order was handed over. Compare its id: it comes late. */
  trackReply: OrderTrackReply | null;
  /** One question for each star, one star first. */
  orderFeedback: RatingQuestion[] | null;
  driverFeedback: RatingQuestion[] | null;
  /** Stars of the order and of the driver; 0 until one is pressed. */
  platformRating: number;
  pickerRating: number;
  vendorComment: string;
  pickerComment: string;
  orderQuestionId: Id | null;
  driverQuestionId: Id | null;
  orderRatingAnswers: Id[];
  driverRatingAnswers: Id[];
  /** Empty until the rating has been sent. */
  successMessage: string;
};

const NOTHING_SAID = {
  platformRating: 0,
  pickerRating: 0,
  vendorComment: '',
  pickerComment: '',
  orderQuestionId: null,
  driverQuestionId: null,
  orderRatingAnswers: [],
  driverRatingAnswers: [],
} satisfies Partial<HomeRatingState>;

const initialState: HomeRatingState = {
  ...NOTHING_SAID,
  ratingModal: false,
  pickerRatingModal: false,
  vendorDetails: null,
  trackReply: null,
  orderFeedback: null,
  driverFeedback: null,
  successMessage: '',
};

type Answers = 'orderRatingAnswers' | 'driverRatingAnswers';

const sets = settersOf<HomeRatingState>();

/** Each star has its own question, so the answers to another star's go. */
const storeStars =
  (field: 'platformRating' | 'pickerRating', answers: Answers) =>
  (state: HomeRatingState, {payload}: PayloadAction<number>) => {
    if (state[field] !== payload) {
      state[field] = payload;
      state[answers] = [];
    }
  };

const toggle =
  (answers: Answers) =>
  (state: HomeRatingState, {payload}: PayloadAction<Id>) => {
    const chosen = state[answers];
    state[answers] = chosen.includes(payload)
      ? chosen.filter(id => id !== payload)
      : [...chosen, payload];
  };

const homeRatingSlice = createSlice({
  name: 'rating',
  initialState,
  reducers: {
    resetHomeRatingStateAction: () => initialState,
    resetReviewQuestionAnswers: state => ({...state, ...NOTHING_SAID}),
    /** A rating opens at its first step, without what was said in an earlier one. */
    setRatingModal: (state, {payload}: PayloadAction<boolean>) => ({
      ...state,
      ...(payload &&
        !state.ratingModal && {...NOTHING_SAID, pickerRatingModal: false, successMessage: ''}),
      ratingModal: payload,
    }),
    openPickerRating: sets('pickerRatingModal'),
    setVendorDetails: sets('vendorDetails'),
    setOrderFeedback: sets('orderFeedback'),
    setDriverFeedback: sets('driverFeedback'),
    setSuccessMessage: sets('successMessage'),
    // These are actions too, not selectors: "select" is what the customer does.
    selectPlatformRating: storeStars('platformRating', 'orderRatingAnswers'),
    selectPickerRating: storeStars('pickerRating', 'driverRatingAnswers'),
    selectOrderQuestionId: sets('orderQuestionId'),
    selectDriverQuestionId: sets('driverQuestionId'),
    selectVendorComment: sets('vendorComment'),
    selectPickerComment: sets('pickerComment'),
    SetOrderReviewAnswers: toggle('orderRatingAnswers'),
    SetDriverReviewAnswers: toggle('driverRatingAnswers'),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(trackRatedOrderAction.fulfilled, (state, {payload}) => {
        state.trackReply = payload;
      });
  },
});

export const {
  openPickerRating,
  resetHomeRatingStateAction,
  selectDriverQuestionId,
  selectOrderQuestionId,
  selectPickerComment,
  selectPickerRating,
  selectPlatformRating,
  selectVendorComment,
  setDriverFeedback,
  SetDriverReviewAnswers,
  setOrderFeedback,
  SetOrderReviewAnswers,
  setRatingModal,
  setSuccessMessage,
  setVendorDetails,
} = homeRatingSlice.actions;

// No screen uses this one.
export const {resetReviewQuestionAnswers} = homeRatingSlice.actions;

export const selectHomeRating = joinStore({...homeRatingSlice, name: 'homeRating'});
