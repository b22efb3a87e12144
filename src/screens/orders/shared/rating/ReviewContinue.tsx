import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {unlessIt} from '@/services/api/errors';
import {GetReordersList} from '@/store/home/orderAgainRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectReviewModal, selectTrackOf} from '@/store/orders/orderTrackSlice';
import {feedbackActionFromHome, trackOrderAction} from '@/store/orders/trackRequests';
import {
  openPickerRating,
  selectHomeRating,
  setSuccessMessage,
} from '@/store/rating/homeRatingSlice';
import {
  feedbackBody,
  selectEndsWithOrder,
  selectIsRatingOpen,
  selectIsTakeAway,
} from '@/store/rating/ratingSteps';

import {BottomCard} from './BottomCard';
import {storeReviewStars} from './requestInAppReview';

type Props = {
  order_id: number;
  /** The driver's step; otherwise the order's. */
  from_rider?: boolean;
  /** Told at the sending of the order's step whether the store's review should be asked for. */
  showAppReview?: (isWanted: boolean) => void;
};

/** The button under the follow-up of either step. The last step sends both ratings. */
export function ReviewContinue({order_id, from_rider, showAppReview}: Props) {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {send, isBusy} = useSend();
  const said = useAppSelector(selectHomeRating);
  const isTakeAwayOrder = useAppSelector(state => selectIsTakeAway(state, order_id));
  const endsWithOrder = useAppSelector(state => selectEndsWithOrder(state, order_id));

  /** Only the answer was lost: whoever has offered the rating does so no more. */
  async function isRatedAnyway() {
    if (selectReviewModal(readState())) {
      const {data} = await dispatch(trackOrderAction({order_id})).unwrap();
      return !data.rateTheOrder;
    }
    const {data} = await dispatch(GetReordersList({is_home_rating: true})).unwrap();
    const {vendorDetails, enableOrderReview} = data.reviewFeature ?? {};
    return vendorDetails?.order_id === order_id && !enableOrderReview;
  }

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
      showAppReview(
        stars !== undefined && said.orderFeedback?.[said.platformRating - 1]?.rating === stars,
      );
    }
    return sending.unwrap().catch(unlessIt(isRatedAnyway));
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
      onDone(reply) {
        const thanks = reply?.message_en || text('rating_submitted', 'Review has been submitted');
        dispatch(setSuccessMessage(thanks));
        dispatch(openPickerRating(true));
      },
      onFailed: message => notice(message, {isDismissible: true}),
    });

  return (
    <BottomCard
      isLoading={isBusy}
      onPress={() => {
        haptic('impactLight');
        if (from_rider || endsWithOrder) {
          void submit();
        } else {
          dispatch(openPickerRating(true));
        }
      }}
    />
  );
}
