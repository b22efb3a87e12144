import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {PrivateParams} from '@/navigation/params';
import {
  CustomerCareContact,
  type CustomerCareHandle,
} from '@/screens/orders/shared/contact/CustomerCareContact';
import {ThankYouSheet, useThankYou} from '@/screens/orders/shared/thankYou/ThankYouSheet';
import {useHomeReturn} from '@/screens/orders/shared/thankYou/useHomeReturn';
import {TrackPage} from '@/screens/orders/shared/tracking/TrackPage';
import AnalyticService from '@/services/analytics/AnalyticService';

import {OederRatingPopUp} from './OederRatingPopUp';
import {heroOf, TrackView} from './TrackView';
import {useErrandTracking} from './useErrandTracking';

/** Follows a paid errand to its end. */
export default function ServiceTrack() {
  const {params} = useRoute<RouteProp<PrivateParams, 'ServiceTrack'>>();
  const {order_id, service_type, isFromPlaceOrder, isMovaroAI} = params;
  const text = useText();
  const leave = useGoBack();
  const {goHome} = useHomeReturn();
  const thanks = useThankYou();
  const {reply, liveOrder, ...follow} = useErrandTracking(order_id, service_type);
  const care = useRef<CustomerCareHandle>(null);
  const contactUs = () => care.current?.contactUs();
  const [showPopup, setShowPopup] = useState(false);
  const [ratingIndex, setRatingIndex] = useState(-1);

  function handleOnStarPress(index: number) {
    haptic('impactLight');
    setRatingIndex(index);
    setShowPopup(true);
  }

  const record = useEffectEvent(() =>
    AnalyticService.recordEvent('Track order', null, {
      'Screen Name': 'Order Track',
      OrderID: order_id,
    }),
  );
  useEffect(() => record(), []);

  return (
    <>
      <TrackPage
        title={text('Order_track_title', 'Your errand')}
        description={leftToRight(`#${order_id}`)}
        hero={reply && heroOf(reply.data)}
        {...follow}
        onBack={isFromPlaceOrder && !isMovaroAI ? goHome : leave}
        onHelp={contactUs}>
        {reply && (
          <TrackView
            dataResponse={reply}
            liveOrder={liveOrder}
            ratingIndex={ratingIndex}
            handleOnStarPress={handleOnStarPress}
            contactUs={contactUs}
            onRefresh={follow.ForceRefresh}
          />
        )}
      </TrackPage>
      <CustomerCareContact ref={care} modalOnly dataResponse={reply} />
      <OederRatingPopUp
        showPopup={showPopup}
        setShowPopup={setShowPopup}
        feedbacks={reply?.feedback}
        ratingIndex={ratingIndex}
        handleOnStarPress={handleOnStarPress}
        order_id={order_id}
        type={service_type}
        onAnswered={follow.ForceRefresh}
      />
      <ThankYouSheet {...thanks} dataRepsonce={reply} orderId={order_id} />
    </>
  );
}
