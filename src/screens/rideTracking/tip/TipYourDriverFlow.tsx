import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {methodOf} from '@/payment/rides/rideWire';
import {Means} from '@/payment/types';
import type {Trip} from '@/records/ride';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectFeedbackForm, setFeedbackForm} from '@/store/rideTracking/rideTrackingSlice';
import {hp, wp} from '@/utils/sizing';

import {AppPayments} from './AppPayments';
import {PaymentButton} from './PaymentButton';
import {choicesOf} from './tipAmount';
import {TippingDriver} from './TippingDriver';
import {useTipPayment} from './useTipPayment';

type Props = {
  /** As it was when the sheet opened: paying the tip takes the offer away. */
  trip: Trip;
  onClose: () => void;
};

/** The sheet in which a tip is chosen and paid. */
export function TipYourDriverFlow({trip, onClose}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  // A rating that is answered late empties the form, but not what is chosen here.
  const [tip, setTip] = useState(useAppSelector(selectFeedbackForm).tip || 0);
  const payment = useTipPayment(trip, tip, onClose);
  const {currency} = useCurrencyFormatter(payment.currency);
  const {ui, suggestedAmounts = []} = trip.tipToDriver ?? {};
  const {means} = payment.choice;
  // A saved card has no name of its own.
  const method = means && (means === Means.SAVED_CARD ? '' : methodOf(means));

  const pay = () => {
    AnalyticService.recordEvent('go_pay_tip', null, {tip, method, screen: 'ride_summary'});
    void payment.pay();
  };
  return (
    <>
      <Sheet
        isOpen
        asks
        // An amount that is being typed is not lost by a touch beside the sheet.
        closingSpeed={Infinity}
        handle="none"
        onClose={cause => (cause === 'cross' || cause === 'page') && onClose()}
        title={ui?.title ?? text('tip_your_driver', 'Tip your driver')}
        backgroundColor={colors.background}
        footer={
          <PageFooter>
            <PaymentButton
              size="medium"
              type={method ?? undefined}
              disabled={tip === 0}
              isLoading={payment.isBusy}
              onPress={pay}>
              {tip > 0
                ? `${text('pay', 'Pay')} ${currency(tip)}`
                : text('select_tip_amount', 'Please select tip amount')}
            </PaymentButton>
          </PageFooter>
        }>
        <View style={styles.cards}>
          <Card>
            <TippingDriver
              title={ui?.title}
              desc={ui?.subTitle}
              img={ui?.iconUrl}
              {...choicesOf(suggestedAmounts)}
              value={tip || null}
              onChange={value => {
                setTip(value || 0);
                dispatch(setFeedbackForm({name: 'tip', value}));
              }}
            />
          </Card>
          <AppPayments payment={payment} />
        </View>
      </Sheet>
      <PaymentLayers payment={payment} />
    </>
  );
}

const styles = StyleSheet.create({
  cards: {gap: hp(8), paddingHorizontal: wp(8), paddingBottom: hp(12)},
});
