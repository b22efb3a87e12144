import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {RatingQuestion} from '@/records/rating';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectTrackOf} from '@/store/orders/orderTrackSlice';
import {feedbackActionFromHome, trackOrderAction} from '@/store/orders/trackRequests';
import {
  openPickerRating,
  selectHomeRating,
  selectPickerComment,
  selectVendorComment,
  SetDriverReviewAnswers,
  SetOrderReviewAnswers,
  setSuccessMessage,
} from '@/store/rating/homeRatingSlice';
import {feedbackBody, selectIsRatingOpen, selectIsTakeAway} from '@/store/rating/ratingSteps';

import {FollowUp} from './FollowUp';
import {storeReviewStars} from './requestInAppReview';

type Props = {
  feedbacks: RatingQuestion[] | null;
  ratingIndex: number;
  order_id: number;
  /** The driver's step; otherwise the order's. */
  from_rider?: boolean;
  /** Told at the sending whether the store's review should be asked for. */
  showAppReview?: (isWanted: boolean) => void;
};

/** The follow-up of either step. The last step sends both ratings. */
export function ReviewPopUp({feedbacks, ratingIndex, order_id, from_rider, showAppReview}: Props) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {send, isBusy} = useSend();
  const said = useAppSelector(selectHomeRating);
  const isTakeAwayOrder = useAppSelector(state => selectIsTakeAway(state, order_id));
  const question = feedbacks?.[ratingIndex];

  function request() {
    AnalyticService.recordEvent('order_review', null, {
      screenName: 'ReviewPopUp',
      order_rating: said.platformRating,
      picker_rating: said.pickerRating,
      isTakeAwayOrder,
    });
    const sending = dispatch(feedbackActionFromHome(feedbackBody(readState(), order_id)));
    if (showAppReview) {
      const stars = storeReviewStars();
      showAppReview(stars !== undefined && question?.rating === stars);
    }
    return sending.unwrap();
  }

  const submit = () =>
    send({
      request,
      keep() {
        // Closed before the answer came: tracking would go on offering its stars.
        if (!selectIsRatingOpen(readState()) && selectTrackOf(readState(), order_id)) {
          void dispatch(trackOrderAction({order_id}));
        }
      },
      onDone({message_en}) {
        const thanks = message_en || text('rating_submitted', 'Review has been submitted');
        dispatch(setSuccessMessage(thanks));
        dispatch(openPickerRating(true));
      },
      onFailed: message => notice(message, {isDismissible: true}),
    });

  return (
    <FollowUp
      question={question}
      answers={from_rider ? said.driverRatingAnswers : said.orderRatingAnswers}
      comment={from_rider ? said.pickerComment : said.vendorComment}
      isSending={isBusy}
      onAnswer={id => dispatch((from_rider ? SetDriverReviewAnswers : SetOrderReviewAnswers)(id))}
      onComment={typed => dispatch((from_rider ? selectPickerComment : selectVendorComment)(typed))}
      onContinue={() =>
        from_rider || isTakeAwayOrder ? void submit() : dispatch(openPickerRating(true))
      }
    />
  );
}
