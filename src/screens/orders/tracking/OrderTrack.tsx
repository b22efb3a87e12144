import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {OrderTrackParams} from '@/navigation/params';
import {
  CustomerCareContact,
  type CustomerCareHandle,
} from '@/screens/orders/shared/contact/CustomerCareContact';
import {useHomeReturn} from '@/screens/orders/shared/thankYou/useHomeReturn';
import {OrderTrackHeader} from '@/screens/orders/shared/tracking/OrderTrackHeader';
import {TrackBones} from '@/screens/orders/shared/tracking/TrackBones';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';

import {CancelSheet} from './CancelSheet';
import {heroOf, orderKind} from './orderKind';
import {ThankyouPopup} from './thankYou/ThankyouPopup';
import {TrackView} from './TrackView';
import {useTracking} from './useTracking';

/** The header is white once the map has been scrolled this far. */
const FADE_POINTS = 180;

export default function OrderTrack() {
  const {params} = useRoute<RouteProp<{OrderTrack: OrderTrackParams}>>();
  const {order_id, isFromPlaceOrder, isMovaroAI} = params;
  const text = useText();
  const leave = useGoBack();
  const {goHome, reloadShippingHome} = useHomeReturn();
  const isShippingMarket = useAppSelector(isGcc);
  const {reply, liveOrder, status, failure, ForceRefresh} = useTracking(order_id);
  const care = useRef<CustomerCareHandle>(null);
  const [isCancelling, setCancelling] = useState(false);
  const [scrolledShare, setScrolledShare] = useState(0);

  const kind = reply && orderKind(reply.data, isShippingMarket);
  const isOverMap = reply && kind && heroOf(reply.data, kind) === 'map';
  const mayAskCare = reply ? reply.data.customer_care_call : status === 'failed';
  const contactUs = mayAskCare ? () => care.current?.contactUs() : undefined;

  function goBack() {
    reloadShippingHome();
    (isFromPlaceOrder ? goHome : leave)();
  }
  // In tenths, so that the page is not drawn again for every point.
  const handleScroll = (offset: number) =>
    setScrolledShare(Math.round(Math.min(Math.max(offset / FADE_POINTS, 0), 1) * 10) / 10);

  return (
    <View style={styles.page}>
      <OrderTrackHeader
        title={reply?.order_details.vendor_name || text('track_title', 'Your order')}
        description={`${text('order_id_in_tank_you', 'Order ID #')}${order_id}`}
        backgroundOpacity={isOverMap ? scrolledShare : 1}
        onBackPress={goBack}
        onHelpPress={contactUs}
      />
      {reply && kind ? (
        <TrackView
          dataResponse={reply}
          kind={kind}
          liveOrder={liveOrder}
          isLoading={status === 'loading'}
          isMovaroAI={isMovaroAI}
          contactUs={contactUs}
          setShowCancelOptions={() => setCancelling(true)}
          onRefresh={ForceRefresh}
          onScroll={handleScroll}
        />
      ) : status === 'failed' ? (
        <LoadFailure message={failure} onRetry={ForceRefresh} />
      ) : (
        <TrackBones />
      )}
      <CustomerCareContact ref={care} modalOnly dataResponse={reply} />
      <CancelSheet
        isOpen={isCancelling}
        order_id={order_id}
        reasons={reply?.cancel_reasons ?? []}
        onClose={() => setCancelling(false)}
        onAnswered={ForceRefresh}
      />
      <ThankyouPopup dataRepsonce={reply} orderId={order_id} />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}});
