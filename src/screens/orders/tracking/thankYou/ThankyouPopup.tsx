import {StyleSheet} from 'react-native';

import type {OrderTrackReply} from '@/records/orderTrack';
import {ThankYouSheet, useThankYou} from '@/screens/orders/shared/thankYou/ThankYouSheet';
import {useHomeReturn} from '@/screens/orders/shared/thankYou/useHomeReturn';
import LoyaltyEarningsCard from '@/screens/orders/tracking/earnings/LoyaltyEarningsCard';
import {ThankYouPearlJoinBanner} from '@/screens/pearls/shared/JoinBanners';
import {useAppSelector} from '@/store/hooks';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';
import {wp} from '@/utils/sizing';

import {useLiveActivity} from './useLiveActivity';

type Props = {
  /** This order's reply; none until it has come. */
  dataRepsonce?: OrderTrackReply;
  orderId: number | string;
};

/** The greeting of an order, with what it will earn. */
export function ThankyouPopup({dataRepsonce: reply, orderId}: Props) {
  const thanks = useThankYou();
  const {reloadShippingHome} = useHomeReturn();
  const checkout = useAppSelector(selectVerified);
  useLiveActivity(reply, thanks.isOpen);

  function close() {
    thanks.close();
    reloadShippingHome();
  }
  return (
    <ThankYouSheet {...thanks} dataRepsonce={reply} orderId={orderId}>
      <LoyaltyEarningsCard
        variant="pending"
        loyaltyInfo={reply?.loyalty_info ?? checkout?.loyalty_info}
        items={
          checkout?.order_summary.length
            ? checkout.order_summary
            : reply?.order_details.order_summary
        }
      />
      <ThankYouPearlJoinBanner
        canEarnPearls={reply?.can_earn_pearls}
        onBeforeNavigate={close}
        style={styles.joinBanner}
      />
    </ThankYouSheet>
  );
}

const styles = StyleSheet.create({joinBanner: {marginTop: wp(8)}});
