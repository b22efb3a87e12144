import {type RouteProp, useRoute} from '@react-navigation/native';

import {Card} from '@/components/Card';
import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {PageNotice} from '@/components/PageNotice';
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
  return options?.total_amount === undefined ? (
    <PageNotice
      heading={text('checkout', 'Checkout')}
      icon="restart-line"
      title={text('load_failed_title')}
      message={defaultErrorText()}
    />
  ) : (
    <PricedStay options={options} total={options.total_amount} />
  );
}

function PricedStay({options, total}: {options: PaymentOptions; total: number}) {
  const text = useText();
  const {booking, form, payment, onButtonPress} = useHotelCheckout(options, total);
  return (
    <>
      <Page
        title={text('checkout', 'Checkout')}
        footer={
          <PageFooter>
            <PayButton payment={payment} onPress={onButtonPress} />
          </PageFooter>
        }>
        <PageScroll>
          <BookingDetails booking={booking} payment={payment} />
          <SelectedRooms booking={booking} />
          <ContactCard form={form} />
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
