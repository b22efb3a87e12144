import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';

import {haptic} from '@/device/haptics';
import type {OrderTrackReply} from '@/records/orderTrack';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectReviewModal} from '@/store/orders/orderTrackSlice';
import {selectHomeRating} from '@/store/rating/homeRatingSlice';
import {dismissRating, rateTrackedOrder} from '@/store/rating/ratingSteps';

/** The props of an `OrderRating` on the tracking screen. A star opens the rating; leaving closes it. */
export function useTrackedRating(reply: OrderTrackReply | undefined) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const stars = useAppSelector(state => {
    const {vendorDetails, platformRating} = selectHomeRating(state);
    return vendorDetails?.order_id === reply?.data.id ? platformRating : 0;
  });
  useFocusEffect(
    useCallback(
      () => () => {
        if (selectReviewModal(readState())) {
          dispatch(dismissRating());
        }
      },
      [dispatch, readState],
    ),
  );
  return {
    feedbacks: reply?.data.rateTheOrder ? reply.feedback?.[0]?.order : undefined,
    ratingIndex: stars - 1,
    handleOnStarPress: (index: number) => {
      if (reply) {
        haptic('impactLight');
        dispatch(rateTrackedOrder(reply, index));
      }
    },
  };
}
