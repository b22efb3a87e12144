import type {ReviewFeature} from '@/records/home';
import type {OrderTrackReply} from '@/records/orderTrack';
import type {RatedOrder, RatingFeedback} from '@/records/rating';
import type {BodyOf} from '@/records/route';
import type {orderFeedback} from '@/records/routes/orderTrack';
import {selectReviewModal, selectTrackOf, setReviewModal} from '@/store/orders/orderTrackSlice';
import {trackRatedOrderAction} from '@/store/orders/trackRequests';
import type {AppDispatch, RootState} from '@/store/store';

import {
  openPickerRating,
  resetHomeRatingStateAction,
  selectDriverQuestionId,
  selectHomeRating,
  selectOrderQuestionId,
  selectPickerRating,
  selectPlatformRating,
  setDriverFeedback,
  setOrderFeedback,
  setRatingModal,
  setVendorDetails,
} from './homeRatingSlice';

type GetState = () => RootState;

const ALL_STARS = 5;

export const selectIsRatingOpen = (state: RootState) =>
  selectHomeRating(state).ratingModal || selectReviewModal(state);

function prepare(dispatch: AppDispatch, order: RatedOrder, questions?: RatingFeedback) {
  dispatch(resetHomeRatingStateAction());
  dispatch(setVendorDetails(order));
  dispatch(setOrderFeedback(questions?.order ?? null));
  dispatch(setDriverFeedback(questions?.rider ?? null));
}

/** Opens the rating of the order that the back end offers, unless a rating is open already. */
export const openOfferedRating =
  ({enableOrderReview, vendorDetails, feedback}: ReviewFeature) =>
  (dispatch: AppDispatch, getState: GetState) => {
    if (enableOrderReview && vendorDetails && !selectIsRatingOpen(getState())) {
      prepare(dispatch, vendorDetails, feedback[0]);
      dispatch(setRatingModal(true));
      // Until it has answered, the order counts as brought by a driver.
      void dispatch(trackRatedOrderAction({order_id: vendorDetails.order_id}));
    }
  };

export const pressOrderStar = (index: number) => (dispatch: AppDispatch, getState: GetState) => {
  const question = selectHomeRating(getState()).orderFeedback?.[index];
  dispatch(selectPlatformRating(index + 1));
  dispatch(selectOrderQuestionId(question?.question_id ?? null));
};

export const pressDriverStar = (index: number) => (dispatch: AppDispatch, getState: GetState) => {
  const question = selectHomeRating(getState()).driverFeedback?.[index];
  dispatch(selectPickerRating(index + 1));
  dispatch(selectDriverQuestionId(question?.question_id ?? null));
};

export const ratedOrderOf = ({data, order_details}: OrderTrackReply): RatedOrder => ({
  order_id: data.id,
  image: data.rest_logo,
  title: order_details.vendor_name || data.name_english,
});

/** A star on the tracking screen: the rating opens with that star chosen. */
export const rateTrackedOrder =
  (reply: OrderTrackReply, index: number) => (dispatch: AppDispatch, getState: GetState) => {
    if (!selectReviewModal(getState())) {
      prepare(dispatch, ratedOrderOf(reply), reply.feedback?.[0]);
      dispatch(setReviewModal(true));
    }
    dispatch(pressOrderStar(index));
  };

/** What was said stays until the sheet has slid away. */
export const dismissRating = () => (dispatch: AppDispatch) => {
  dispatch(setRatingModal(false));
  dispatch(openPickerRating(false));
  dispatch(setReviewModal(false));
};

/** Only a track reply tells how the order was handed over, and it may be another order's. */
function selectRatedTrack(state: RootState, order_id: number) {
  const {trackReply} = selectHomeRating(state);
  return selectTrackOf(state, order_id) ?? (trackReply?.data.id === order_id ? trackReply : null);
}

export const selectIsTakeAway = (state: RootState, order_id: number) =>
  selectRatedTrack(state, order_id)?.data.isTakeAwayOrder ?? false;

/** Nobody brought a take-away or a donation, and without questions there is nothing to ask about a driver. */
export const selectEndsWithOrder = (state: RootState, order_id: number) =>
  selectIsTakeAway(state, order_id) ||
  (selectRatedTrack(state, order_id)?.data.is_without_delivery ?? false) ||
  !selectHomeRating(state).driverFeedback;

/** The back end wants a driver's rating even where there was no driver. */
export function feedbackBody(state: RootState, order_id: number): BodyOf<typeof orderFeedback> {
  const said = selectHomeRating(state);
  const isUnasked = selectEndsWithOrder(state, order_id);
  const bestQuestion = selectRatedTrack(state, order_id)?.feedback?.[0]?.rider?.[ALL_STARS - 1];
  return {
    order_id,
    feedback: {
      order: {
        rating: said.platformRating,
        comment: said.vendorComment,
        question_id: said.orderQuestionId,
        answers: said.orderRatingAnswers,
      },
      rider: {
        rating: isUnasked ? ALL_STARS : said.pickerRating,
        comment: said.pickerComment,
        question_id: isUnasked ? bestQuestion?.question_id : said.driverQuestionId,
        answers: said.driverRatingAnswers,
      },
    },
  };
}
