import {useRef} from 'react';

import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectReviewModal} from '@/store/orders/orderTrackSlice';
import {resetHomeRatingStateAction, selectHomeRating} from '@/store/rating/homeRatingSlice';
import {dismissRating, selectIsRatingOpen} from '@/store/rating/ratingSteps';

import {requestInAppReview} from './requestInAppReview';
import {ReviewContinue} from './ReviewContinue';
import {type RiderRatingHandle, RiderRatingSheet} from './RiderRatingSheet';
import {VendorRatingSheet} from './VendorRatingSheet';

/** The one sheet in which orders are rated, whether home, tracking or the assistant has opened it. */
export default function RatingHost() {
  const text = useText();
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(selectIsRatingOpen);
  const isOnTracking = useAppSelector(selectReviewModal);
  const rating = useAppSelector(selectHomeRating);
  const isAtDriver = rating.pickerRatingModal;
  const isSent = rating.successMessage !== '';
  const hasStar = (isAtDriver ? rating.pickerRating : rating.platformRating) > 0;
  const riderSheet = useRef<RiderRatingHandle>(null);
  /** The screen that has earned the store's prompt, which waits until the sheet has gone. */
  const reviewFrom = useRef<string>(undefined);

  function showAppReview(isWanted: boolean) {
    const screenName = isOnTracking ? 'OrderTrack' : 'Home';
    reviewFrom.current = isWanted ? screenName : undefined;
  }

  function close() {
    if (isSent && riderSheet.current) {
      riderSheet.current.closeRating();
    } else {
      dispatch(dismissRating());
    }
  }

  function forget() {
    dispatch(resetHomeRatingStateAction());
    if (reviewFrom.current) {
      void requestInAppReview(reviewFrom.current);
      reviewFrom.current = undefined;
    }
  }

  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      onClosed={forget}
      label={text('rating_sheet', 'Rate your order')}
      handle="over"
      footer={
        hasStar &&
        !isSent &&
        rating.vendorDetails && (
          <ReviewContinue
            from_rider={isAtDriver}
            order_id={rating.vendorDetails.order_id}
            showAppReview={isOnTracking && !isAtDriver ? showAppReview : undefined}
          />
        )
      }
      backgroundColor={colors.background}>
      {isAtDriver ? (
        <RiderRatingSheet ref={riderSheet} showAppReview={showAppReview} />
      ) : (
        <VendorRatingSheet />
      )}
    </Sheet>
  );
}
