import {useEffect, useEffectEvent} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {CARD_PADDING} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {PageHeading} from '@/components/headers/PageHeading';
import {useUnreadGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {PayButton} from '@/payment/methods/PayButton';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {PaymentLayers} from '@/payment/PaymentLayers';
import type {RideBookingOptions} from '@/records/ride';
import {PromoSection} from '@/screens/checkout/shared/sections/promo/PromoSection';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {estimatedRouteAPI} from '@/store/rideBooking/rideBookingRequests';
import {pairOf, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {useRideCode} from './useRideCode';
import {useRidePayment} from './useRidePayment';

/** The last step of booking a ride: how it is paid. Lies in the panel over the map. */
export function PaymentScreen() {
  const booking = useAppSelector(state => selectRideBooking(state).booking);
  useMissingRoute();
  return booking && <PricedRide booking={booking} />;
}

/** The map draws the way. It is asked for again only if the first answer has not come. */
function useMissingRoute() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const askIfMissing = useEffectEvent(() => {
    const {estimatedRoute, pickUpAddress, dropAddress} = selectRideBooking(readState());
    if (!estimatedRoute && pickUpAddress && dropAddress) {
      const [origin, destination] = [pairOf(pickUpAddress), pairOf(dropAddress)];
      void dispatch(estimatedRouteAPI({origin, destination, points: true, address: true}));
    }
  });
  useEffect(() => askIfMissing(), []);
}

function PricedRide({booking}: {booking: RideBookingOptions}) {
  const text = useText();
  const promo = useRideCode(booking);
  const payment = useRidePayment(booking, {
    code: promo.appliedPromoCode,
    isPricing: promo.promoApplying,
    reprice: promo.reprice,
  });
  const {currency} = useCurrencyFormatter(payment.currency);
  // With the two shares the panel grows, and another means comes up under the wallet's switch.
  useUnreadGuard(payment.shares.wallet > 0 && payment.shares.rest > 0);
  return (
    <View style={styles.step}>
      <View style={styles.head}>
        <PageHeading type="H4" color={colors.TextSelected}>
          {text('ride_payment_title', 'Pay for your ride')}
        </PageHeading>
        <CustomText type="H4" color={colors.TextSelected} testID="ride_total">
          {currency(booking.total_amount, {cents: true})}
        </CustomText>
      </View>
      <View>
        <ScrollView
          nestedScrollEnabled
          style={styles.means}
          contentContainerStyle={styles.allMeans}>
          <PaymentMethods payment={payment} />
        </ScrollView>
        <Gradient colors={['#ffffff00', '#ffffff']} style={styles.more} />
      </View>
      <View style={styles.voucher}>
        <PromoSection
          promo={promo}
          isOffered={booking.isOnPromoCode}
          suggestions={booking.coupon_suggestions}
          hint={text('ride_payment_code_hint', 'Have a code? Save on this ride')}
        />
      </View>
      <PayBy payment={payment} />
      <PayButton payment={payment} disabled={promo.promoApplying} />
      <PaymentLayers payment={payment} />
    </View>
  );
}

const styles = StyleSheet.create({
  step: {gap: hp(12)},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: wp(12)},
  means: {flexGrow: 0, maxHeight: SCREEN_HEIGHT * 0.36},
  allMeans: {paddingBottom: hp(16)},
  // The list goes on below it.
  more: {position: 'absolute', start: 0, end: 0, bottom: 0, height: hp(32), pointerEvents: 'none'},
  // Its card has margins of its own.
  voucher: {
    marginHorizontal: -CARD_PADDING,
    marginVertical: -hp(8),
  },
});
