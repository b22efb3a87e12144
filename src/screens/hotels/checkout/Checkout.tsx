import {type RouteProp, useRoute} from '@react-navigation/native';
import {KeyboardAvoidingView, ScrollView, StyleSheet} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {PayButton} from '@/payment/methods/PayButton';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {type PaymentOptions, paymentOptions} from '@/records/payment';
import {defaultErrorText} from '@/services/api/errors';

import {BookingDetails} from './BookingDetails';
import {ContactCard} from './ContactCard';
import {SelectedRooms} from './SelectedRooms';
import {useHotelCheckout} from './useHotelCheckout';

/** Pays for the stay that the guest verification has priced. */
export default function Checkout() {
  const text = useText();
  const {params} = useRoute<RouteProp<CommonParams, 'Checkout'>>();
  const options = paymentOptions.read(params?.responseData);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <TopNavbarV3 left="go_back" title={text('checkout', 'Checkout')} />
      {options?.total_amount === undefined ? (
        <CustomText textAlign="center" color={colors.TextUnselected} style={styles.unpriced}>
          {defaultErrorText()}
        </CustomText>
      ) : (
        <PricedStay options={options} total={options.total_amount} />
      )}
    </KeyboardAvoidingView>
  );
}

function PricedStay({options, total}: {options: PaymentOptions; total: number}) {
  const text = useText();
  const {booking, form, payment, onButtonPress} = useHotelCheckout(options, total);
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.cards}>
        <BookingDetails booking={booking} due={payment.shares.due / 100} />
        <SelectedRooms booking={booking} />
        <ContactCard form={form} />
        <Card title={text('hotel_checkout_payment', 'Payment method')}>
          <PaymentMethods payment={payment} />
          <PayBy payment={payment} />
        </Card>
      </ScrollView>
      <PageFooter>
        <PayButton payment={payment} onPress={onButtonPress} />
      </PageFooter>
      <PaymentLayers payment={payment} />
    </>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  unpriced: {margin: 40},
  cards: {gap: 8, paddingTop: 10, paddingBottom: 16},
});
