import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef, useState} from 'react';

import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {withNumber} from '@/i18n/bidi';
import type {OrderTrackParams} from '@/navigation/params';
import {
  CustomerCareContact,
  type CustomerCareHandle,
} from '@/screens/orders/shared/contact/CustomerCareContact';
import {useHomeReturn} from '@/screens/orders/shared/thankYou/useHomeReturn';
import {TrackPage} from '@/screens/orders/shared/tracking/TrackPage';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';

import {CancelSheet} from './CancelSheet';
import {heroOf, orderKind} from './orderKind';
import {ThankyouPopup} from './thankYou/ThankyouPopup';
import {TrackView} from './TrackView';
import {useTracking} from './useTracking';

export default function OrderTrack() {
  const {params} = useRoute<RouteProp<{OrderTrack: OrderTrackParams}>>();
  const {order_id, isFromPlaceOrder, isMovaroAI} = params;
  const text = useText();
  const leave = useGoBack();
  const {goHome, reloadShippingHome} = useHomeReturn();
  const isShippingMarket = useAppSelector(isGcc);
  const {reply, liveOrder, ...follow} = useTracking(order_id);
  const {status, ForceRefresh} = follow;
  const care = useRef<CustomerCareHandle>(null);
  const [isCancelling, setCancelling] = useState(false);

  const kind = reply && orderKind(reply.data, isShippingMarket);
  const mayAskCare = reply ? reply.data.customer_care_call : status === 'failed';
  const contactUs = mayAskCare ? () => care.current?.contactUs() : undefined;

  function goBack() {
    reloadShippingHome();
    (isFromPlaceOrder && !isMovaroAI ? goHome : leave)();
  }
  return (
    <>
      <TrackPage
        title={reply?.order_details.vendor_name || text('track_title', 'Your order')}
        description={withNumber(text('order_id_in_tank_you', 'Order ID #'), order_id)}
        hero={reply && kind && heroOf(reply.data, kind)}
        {...follow}
        onBack={goBack}
        onHelp={contactUs}>
        {reply && kind && (
          <TrackView
            dataResponse={reply}
            kind={kind}
            liveOrder={liveOrder}
            isMovaroAI={isMovaroAI}
            contactUs={contactUs}
            setShowCancelOptions={() => setCancelling(true)}
            onRefresh={ForceRefresh}
          />
        )}
      </TrackPage>
      <CustomerCareContact ref={care} modalOnly dataResponse={reply} />
      <CancelSheet
        isOpen={isCancelling}
        order_id={order_id}
        reasons={reply?.cancel_reasons ?? []}
        onClose={() => setCancelling(false)}
        onAnswered={ForceRefresh}
      />
      <ThankyouPopup dataRepsonce={reply} orderId={order_id} />
    </>
  );
}
