import {StyleSheet} from 'react-native';

import {colors} from '@/constants/palette';
import type {LiveOrder} from '@/records/live';
import type {OrderTrackReply} from '@/records/orderTrack';
import {AlternativesCard} from '@/screens/orders/alternatives/AlternativesCard';
import {OrderTotal} from '@/screens/orders/shared/bill/OrderTotal';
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
import {Sections} from '@/screens/orders/shared/tracking/TrackPage';
import {SuggestionOnTracking} from '@/screens/orders/suggestions/SuggestionOnTracking';
import LoyaltyEarningsCard from '@/screens/orders/tracking/earnings/LoyaltyEarningsCard';
import {StarRatingView} from '@/screens/orders/tracking/rating/StarRatingView';
import {useTrackedRating} from '@/screens/orders/tracking/rating/useTrackedRating';
import {CanEarnPearlsTrackBanner} from '@/screens/pearls/shared/JoinBanners';
import {useMayReorder} from '@/shop/cart/useReorder';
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
  isMovaroAI?: boolean;
  /** Absent where the order has no customer care. */
  contactUs?: () => void;
  setShowCancelOptions: () => void;
  onRefresh: () => void;
};

/** The cards of a tracked order, the most urgent first. */
export function TrackView(props: Props) {
  const {dataResponse: reply, kind, liveOrder, isMovaroAI, contactUs} = props;
  const {data: order, order_details: details} = reply;
  const currency = useAppSelector(state => state.splash.splashData.currency);
  const stars = useTrackedRating(reply);
  const hero = heroOf(order, kind);
  const hasRider = kind === 'delivery';
  const mayEarn = !hasFailed(order);
  const mayReorder = useMayReorder() && reply.need_show_re_order_button;
  return (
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
        {hasEnded(order) && mayReorder && <ReorderPill reply={reply} />}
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
      {hasRider && isUnderWay(order) && !details.isTamweenOrder && (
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
      <OrderInfo orderNumber={order.id} timestamp={order.placed_at} onContactSupport={contactUs} />
    </Sections>
  );
}

const styles = StyleSheet.create({
  earned: {marginBottom: 4},
  toEarn: {marginBottom: 4, padding: 12, borderRadius: wp(24), backgroundColor: colors.white},
});
