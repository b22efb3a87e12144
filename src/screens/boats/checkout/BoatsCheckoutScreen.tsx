import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {MultilineInput} from '@/components/form/MultilineInput';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import {PayButton} from '@/payment/methods/PayButton';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {BoatDetails} from '@/screens/boats/bookings/BoatDetails';
import {formatBookingInfo} from '@/screens/boats/bookings/formatBookingInfo';
import {selectBoatsState} from '@/store/boats/boatsSlice';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {type PricedTrip, useBoatCheckout} from './useBoatCheckout';

/** Pays for the trip that was verified. */
export default function BoatsCheckoutScreen() {
  const text = useText();
  const navigation = useNavigation();
  const {selectedBoat: boat, selectedPackage: trip, verifyData} = useAppSelector(selectBoatsState);
  // Another boat may be opened over this page: what it shows is what it pays for.
  const [priced] = useState(boat && trip && verifyData ? {boat, trip, check: verifyData} : null);
  return priced ? (
    <PricedCheckout {...priced} />
  ) : (
    <Page title={text('checkout', 'Checkout')}>
      <NothingHere
        icon="calendar-line"
        title={text('boat_no_trip', 'Choose a boat and a day first')}
        action={{
          label: text('our_boats', 'Our Boats'),
          onPress: () => navigation.navigate('Boats', {screen: 'BoatsPlatformScreen'}),
        }}
      />
    </Page>
  );
}

function PricedCheckout(priced: PricedTrip) {
  const text = useText();
  const {boat, trip, check} = priced;
  const {payment, comments, setComments} = useBoatCheckout(priced);
  return (
    <>
      <Page
        title={text('checkout', 'Checkout')}
        footer={
          <PageFooter>
            <PayButton payment={payment} />
          </PageFooter>
        }>
        <PageScroll>
          <Card>
            <BoatDetails
              title={boat.title}
              description={formatBookingInfo(trip)}
              image={boat.image}
            />
          </Card>
          <Card title={text('booking_summary', 'Booking Summary')}>
            {check.rows.map(({title, body}) => (
              <View key={title} style={styles.row}>
                <CustomText type="P2_MEDIUM">{title}:</CustomText>
                <CustomText type="P2_BOLD">{body}</CustomText>
              </View>
            ))}
            <View style={styles.row}>
              <CustomText type="H4">{text('Total_in_track', 'Total')}</CustomText>
              <CustomText type="H4">
                {formatCurrency(check.total_price, payment.currency, {cents: true})}
              </CustomText>
            </View>
          </Card>
          <Card title={text('Comments', 'Comments')}>
            <MultilineInput
              value={comments}
              accessibilityLabel={text('Comments', 'Comments')}
              placeholder={text('boat_comment', 'Anything the captain should know?')}
              onChangeText={setComments}
            />
          </Card>
          <Card title={text('payment_method', 'Payment method')}>
            <PaymentMethods payment={payment} />
            <PayBy payment={payment} />
          </Card>
        </PageScroll>
      </Page>
      <PaymentLayers payment={payment} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
});
