import type {RatingQuestion} from '@/records/rating';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectHomeRating,
  selectPickerComment,
  selectVendorComment,
  SetDriverReviewAnswers,
  SetOrderReviewAnswers,
} from '@/store/rating/homeRatingSlice';

import {FollowUp} from './FollowUp';

type Props = {
  feedbacks: RatingQuestion[] | null;
  ratingIndex: number;
  /** The driver's step; otherwise the order's. */
  from_rider?: boolean;
};

/** The follow-up of either step. Its button, `ReviewContinue`, stays in sight as the sheet's footer. */
export function ReviewPopUp({feedbacks, ratingIndex, from_rider}: Props) {
  const dispatch = useAppDispatch();
  const said = useAppSelector(selectHomeRating);
  return (
    <FollowUp
      question={feedbacks?.[ratingIndex]}
      answers={from_rider ? said.driverRatingAnswers : said.orderRatingAnswers}
      comment={from_rider ? said.pickerComment : said.vendorComment}
      onAnswer={id => dispatch((from_rider ? SetDriverReviewAnswers : SetOrderReviewAnswers)(id))}
      onComment={typed => dispatch((from_rider ? selectPickerComment : selectVendorComment)(typed))}
    />
  );
}
