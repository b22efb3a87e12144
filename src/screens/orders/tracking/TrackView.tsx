import {Children, type ReactNode, useState} from 'react';
import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useBarBottom} from '@/components/headers/barPlace';
import {RowBoundary} from '@/components/RowBoundary';
import {colors} from '@/constants/palette';
import type {LiveOrder} from '@/records/live';
import type {OrderTrackReply} from '@/records/orderTrack';
import {AlternativesCard} from '@/screens/orders/alternatives/AlternativesCard';
import LoyaltyEarningsCard from '@/screens/orders/shared/bill/LoyaltyEarningsCard';
import {OrderTotal} from '@/screens/orders/shared/bill/OrderTotal';
import {StarRatingView} from '@/screens/orders/shared/rating/StarRatingView';
import {useTrackedRating} from '@/screens/orders/shared/rating/useTrackedRating';
import {TrackingStatusCard} from '@/screens/orders/shared/status/TrackingStatusCard';
import {
  hasEnded,
  hasFailed,
  isDelivered,
  isUnderWay,
  isWithDriver,
} from '@/screens/orders/shared/status/trackState';
import {CoverImage} from '@/screens/orders/shared/tracking/CoverImage';
import {GccOutForDelivery} from '@/screens/orders/shared/tracking/GccOutForDelivery';
import {TrackMap} from '@/screens/orders/shared/tracking/TrackMap';
import {SuggestionOnTracking} from '@/screens/orders/suggestions/SuggestionOnTracking';
import {CanEarnPearlsTrackBanner} from '@/screens/pearls/shared/JoinBanners';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {CashBack} from './cards/CashBack';
import {ChallengeAlerts} from './cards/ChallengeAlerts';
import {CustomerDetails} from './cards/CustomerDetails';
import {InfoLine} from './cards/InfoLine';
import {OnTimeCard} from './cards/OnTimeCard';
import {OrderInfo} from './cards/OrderInfo';
import {PickUpPlace} from './cards/PickUpPlace';
import {TrackPayment} from './cards/TrackPayment';
import {VendorBlock} from './cards/VendorBlock';
import {heroOf, type OrderKind} from './orderKind';
import {ReorderPill} from './ReorderPill';

type Props = {
  dataResponse: OrderTrackReply;
  kind: OrderKind;
  liveOrder?: LiveOrder;
  isLoading: boolean;
  isMovaroAI?: boolean;
  /** Absent where the order has no customer care. */
  contactUs?: () => void;
  setShowCancelOptions: () => void;
  onRefresh: () => void;
  onScroll: (offset: number) => void;
};

const Sections = ({children, of}: {children: ReactNode; of: unknown}) =>
  Children.map(children, section => <RowBoundary of={of}>{section}</RowBoundary>);

/** The cards of a tracked order, the most urgent first. */
export function TrackView(props: Props) {
  const {dataResponse: reply, kind, liveOrder, isLoading, isMovaroAI, contactUs} = props;
  const {data: order, order_details: details} = reply;
  const currency = useAppSelector(state => state.splash.splashData.currency);
  const headerHeight = useBarBottom();
  const {bottom} = useSafeAreaInsets();
  const stars = useTrackedRating(reply);
  const [isPulled, setPulled] = useState(false);
  if (isPulled && !isLoading) {
    setPulled(false);
  }

  const hero = heroOf(order, kind);
  const hasRider = kind === 'delivery';
  const mayEarn = !hasFailed(order);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({nativeEvent}) => props.onScroll(nativeEvent.contentOffset.y)}
      contentContainerStyle={{paddingTop: hero ? 0 : headerHeight + 4, paddingBottom: bottom + 12}}
      refreshControl={
        <RefreshControl
          refreshing={isPulled}
          progressViewOffset={headerHeight}
          onRefresh={() => {
            props.onRefresh();
            setPulled(true);
          }}
        />
      }>
      <Sections of={reply}>
        {hero === 'map' && <TrackMap dataResponse={reply} onRefresh={props.onRefresh} />}
        {hero === 'cover' && <CoverImage dataResponse={reply} />}
        {order.has_suggestions && <AlternativesCard order_id={order.id} isMovaroAI={isMovaroAI} />}
        <TrackingStatusCard
          dataResponse={reply}
          liveOrder={liveOrder}
          contactUs={contactUs}
          isUnderCover={hero === 'cover'}
          {...(hasRider && stars)}>
          {hasEnded(order) && reply.need_show_re_order_button && <ReorderPill reply={reply} />}
        </TrackingStatusCard>
        {!hasRider && <StarRatingView reply={reply} />}
        {hero !== 'map' && <InfoLine message={reply.info_message} />}
        {kind === 'shipment' && isWithDriver(order) && <GccOutForDelivery dataResponse={reply} />}
        {kind === 'takeaway' && isUnderWay(order) && <PickUpPlace dataResponse={reply} />}
        <OnTimeCard dataResponse={reply} />
        {mayEarn && <CanEarnPearlsTrackBanner canEarnPearls={reply.can_earn_pearls} />}
        {mayEarn && (
          <LoyaltyEarningsCard
            loyaltyInfo={reply.loyalty_info}
            items={details.order_summary}
            variant={isDelivered(order) ? 'credited' : 'pending'}
            style={isDelivered(order) ? styles.earned : styles.toEarn}
          />
        )}
        {mayEarn && <ChallengeAlerts alertData={reply.alertData} showSeparator={false} />}
        <VendorBlock dataResponse={reply} isMovaroAI={isMovaroAI} />
        {hasRider && isUnderWay(order) && (
          <SuggestionOnTracking platform_id={order.platform_id} vendor_id={details.vendor_id} />
        )}
        {(hasRider || kind === 'shipment') && <CustomerDetails dataResponse={reply} />}
        <OrderTotal order_summary={details.order_summary} />
        {mayEarn && (
          <CashBack
            order_cashback={reply.order_cashback}
            currency={currency}
            vendor_id={details.vendor_id}
          />
        )}
        <TrackPayment dataResponse={reply} setShowCancelOptions={props.setShowCancelOptions} />
        <OrderInfo
          orderNumber={order.id}
          timestamp={order.placed_at}
          onContactSupport={contactUs}
        />
      </Sections>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  earned: {marginBottom: 4},
  toEarn: {marginBottom: 4, padding: 12, borderRadius: wp(24), backgroundColor: colors.white},
});
