import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {Card} from '@/components/Card';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import type {HospitalityParams} from '@/navigation/verticalParams';
import {PayButton} from '@/payment/methods/PayButton';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {eventsOf} from '@/screens/flights/pieces/flightEvent';
import {NoFlightChosen} from '@/screens/flights/pieces/NoFlightChosen';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppSelector} from '@/store/hooks';

import {BookedFlight} from './BookedFlight';
import {fareRuleFacts, fareRulesOf} from './fareRules';
import {PaymentResultSheet} from './PaymentResultSheet';
import {PriceBreakdown} from './PriceBreakdown';
import {TripCards} from './TripCards';
import {type PricedFlight, useFlightCheckout} from './useFlightCheckout';

const event = eventsOf('Review and Pay');

/** The last look at a flight before it is paid; later it shows the booking. */
export default function ReviewAndPayScreen() {
  const text = useText();
  const {params} = useRoute<RouteProp<HospitalityParams, 'ReviewAndPay'>>();
  if (typeof params !== 'object' || !('viewOnly' in params || 'paymentData' in params)) {
    return <NoFlightChosen title={text('flights_review_and_pay', 'Review and pay')} />;
  }
  return 'viewOnly' in params ? (
    <Page title={text('flights_booking_summary', 'Booking summary')}>
      <PageScroll>
        <BookedFlight booking={params.bookingDetail} />
      </PageScroll>
    </Page>
  ) : (
    <FlightCheckout {...params} />
  );
}

function FlightCheckout(given: PricedFlight) {
  const text = useText();
  const checkout = useFlightCheckout(given);
  const {priced, flight, payment} = checkout;
  const {startDate, endDate, tripType} = useAppSelector(selectFlightsState);
  const [rules] = useState(fareRulesOf(given.paymentData));
  useEffect(() => {
    if (rules) {
      event('flights_review_pay_fare_rules', {
        screen_mode: 'review_and_pay',
        view_only: false,
        has_fare_rules: Object.keys(rules).length > 0,
        ...fareRuleFacts(rules),
        api_fare_rules_raw: rules,
      });
    }
  }, [rules]);

  return (
    <>
      <Page
        title={text('flights_review_and_pay', 'Review and pay')}
        footer={
          <PageFooter>
            <PayButton payment={payment} onPress={checkout.pay} />
          </PageFooter>
        }>
        <PageScroll>
          <TripCards
            flight={flight}
            tripType={priced.trip_type ?? tripType}
            startDate={startDate}
            endDate={endDate}
            rules={fareRulesOf(priced)}
          />
          <PriceBreakdown
            priced={priced}
            total={priced.total_amount}
            currency={payment.currency}
            edit={checkout.edit}
          />
          <Card title={text('payment_method', 'Payment method')}>
            <PaymentMethods payment={payment} />
            <PayBy payment={payment} />
          </Card>
        </PageScroll>
      </Page>
      <PaymentLayers payment={payment} />
      <PaymentResultSheet
        result={checkout.result}
        onBookings={checkout.showBookings}
        onSearchAgain={checkout.searchAgain}
        onClose={checkout.closeResult}
      />
    </>
  );
}
