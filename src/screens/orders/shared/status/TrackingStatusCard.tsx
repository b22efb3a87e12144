import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import {formatDateTime, parseDateTime} from '@/i18n/dates';
import type {LiveOrder} from '@/records/live';
import type {OrderTrackReply, TrackedOrder} from '@/records/orderTrack';
import {ContactInfoCard} from '@/screens/orders/shared/contact/ContactInfoCard';
import {findLiveOrder, getLiveOrderEta, STATUS_TIME} from '@/screens/orders/shared/orderStatus';
import {OrderRating, type OrderRatingProps} from '@/screens/orders/shared/rating/OrderRating';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {StatusTitle} from './StatusTitle';
import {TrackingStatusCircle} from './TrackingStatusCircle';
import {hasFailed, isDelivered, isThere, isUnderWay, stepsOf} from './trackState';

type Followed = Pick<OrderTrackReply, 'data' | 'status_steps' | 'call_driver'>;

type Props = Partial<OrderRatingProps> & {
  dataResponse?: Followed;
  liveOrder?: LiveOrder;
  /** Offered where a driver has the order and cannot be called. */
  contactUs?: () => void;
  /** The page shows the status picture above the card, which then is only words. */
  isUnderCover?: boolean;
  /** At its foot. */
  children?: ReactNode;
};

function Progress({reply, liveOrder}: {reply: Followed; liveOrder?: LiveOrder}) {
  const {id, message, message_title, within_message, status_image, eta, etaUnit} = reply.data;
  const stored = useAppSelector(state => findLiveOrder(state.orders.live_orders, id));
  const steps = stepsOf(reply);
  const time = !isThere(reply.data) && getLiveOrderEta(liveOrder ?? stored, {eta, etaUnit});
  const headline = time || message_title || message;
  return (
    <View style={styles.progress}>
      <TrackingStatusCircle
        data={steps}
        centerImage={steps.findLast(step => step.is_active)?.image ?? status_image}
      />
      <View>
        {within_message ? (
          <CustomText type="P15" textAlign="center" color={colors.TextUnselected}>
            {within_message}
          </CustomText>
        ) : null}
        <CustomText
          type="H1"
          fontSize={wp(time ? 34 : 26)}
          lineHeight={wp(time ? 48 : 36)}
          textAlign="center"
          color={colors.TextSelected}>
          {headline}
        </CustomText>
      </View>
      {headline !== message && (
        <CustomText type="P2" textAlign="center" aria-live="polite" color={colors.TextSelected}>
          {message}
        </CustomText>
      )}
    </View>
  );
}

function momentOf(order: TrackedOrder) {
  const moment = isDelivered(order) ? order.delivered_time : order.preorder_date_time;
  return hasFailed(order) || isUnderWay(order)
    ? ''
    : formatDateTime(parseDateTime(moment), STATUS_TIME);
}

/** Where an order or an errand stands, and what the customer can do about it now. */
export function TrackingStatusCard(props: Props) {
  const {
    dataResponse: reply,
    liveOrder,
    contactUs,
    isUnderCover = false,
    children,
    ...stars
  } = props;
  const text = useText();
  const contact = useContact();
  if (!reply) {
    return (
      <View style={styles.card}>
        <StatusTitle title={text('track_in_progress', 'Your order is in progress')} />
      </View>
    );
  }

  const order = reply.data;
  const {message, message_title, driver_name, driver_mobile_number = ''} = order;
  const canCallDriver = reply.call_driver && driver_mobile_number !== '';
  function callDriver() {
    haptic('impactLight');
    void contact.call(driver_mobile_number);
  }
  return (
    <View style={styles.card}>
      {isUnderWay(order) && !isUnderCover ? (
        <Progress reply={reply} liveOrder={liveOrder} />
      ) : (
        <StatusTitle
          title={message_title || message}
          subtitle={[momentOf(order), message_title && message].filter(Boolean).join('\n')}
          image={isUnderCover ? undefined : order.status_image}
          isCancelled={hasFailed(order)}
        />
      )}
      {isUnderWay(order) && driver_name ? (
        <ContactInfoCard
          logo={order.driver_image}
          placeholderText={driver_name}
          title={driver_name}
          subtitle={text('Delivery_Executive', 'Your rider')}
          phone={canCallDriver || Boolean(contactUs)}
          onCallPress={canCallDriver ? callDriver : contactUs}
        />
      ) : null}
      {stars.feedbacks && (
        <View style={styles.stars}>
          <CustomText type="P1_BOLD" textAlign="center" color={colors.TextSelected}>
            {text('how_was_your_order', 'How was your order?')}
          </CustomText>
          <OrderRating ratingIndex={-1} {...stars} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: wp(20),
    marginBottom: 4,
    padding: 16,
    borderRadius: wp(24),
    backgroundColor: colors.white,
  },
  // With the card's padding 329; a long message may need more.
  progress: {justifyContent: 'center', gap: wp(20), minHeight: wp(297), paddingTop: 4},
  stars: {gap: 4, padding: 16, borderRadius: wp(22), backgroundColor: colors.background},
});
