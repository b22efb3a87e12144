import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef, useState} from 'react';

import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import type {ErrandCheckoutParams, PrivateParams} from '@/navigation/params';
import {PayButton} from '@/payment/methods/PayButton';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {errandVerifyData} from '@/records/errand';
import {CheckoutLoader} from '@/screens/checkout/shared/sections/notices/CheckoutLoader';
import {CouponBanner} from '@/screens/checkout/shared/sections/promo/CouponBanner';
import {usePartitionOwner} from '@/screens/checkout/shared/usePartitionOwner';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  openCheckout,
  selectErrandPlacing,
} from '@/store/orderPlacingServices/orderPlacingServicesSlice';
import type {ErrandToPay} from '@/store/orderPlacingServices/placingRequests';

import {ErrandSections} from './ErrandSections';
import {useErrandCheckout} from './useErrandCheckout';

function errandIn(params: ErrandCheckoutParams): ErrandToPay {
  if (params.isPickUpAddress) {
    return {kind: 'parcel', request: params.verify_params};
  }
  const {order_id, selected_quotation} = params;
  return {kind: 'purchase', order_id: Number(order_id), selected_quotation};
}

/** A parcel is known by its form, as long as its note there stays the same. */
const subjectOf = (params: ErrandCheckoutParams) =>
  params.isPickUpAddress
    ? `parcel ${params.form_id} ${params.verify_params.comment}`
    : `errand ${params.order_id}`;

/** Pays for an errand: a parcel, or one shop's quotation for a purchase. */
export default function PlaceOrderServices() {
  const {params} = useRoute<RouteProp<PrivateParams, 'PlaceOrderServices'>>();
  const dispatch = useAppDispatch();
  const openedBy = useAppSelector(state => selectErrandPlacing(state).openedBy);
  const [errand] = useState(() => errandIn(params));
  const unused = useRef<unknown>(params.passRespanceData);
  const isOwner = usePartitionOwner(openedBy, id => {
    const data = errandVerifyData.read(unused.current);
    unused.current = undefined;
    dispatch(openCheckout({id, data}));
  });
  return isOwner ? <ErrandCheckoutPage errand={errand} about={subjectOf(params)} /> : null;
}

function ErrandCheckoutPage({errand, about}: {errand: ErrandToPay; about: string}) {
  const text = useText();
  const checkout = useErrandCheckout(errand, about);
  const {reply, isLoading, payment, promo} = checkout;
  const payLabel = reply?.payment_status.isCharity ? text('PLACE_ORDER_FOR_CHARITY') : undefined;
  return (
    <>
      <Page
        title={text('checkout', 'Checkout')}
        subtitle={
          errand.kind === 'parcel'
            ? text('parcel_title', 'Send a parcel')
            : errand.selected_quotation.vendor_name || text('buy_for_me_title', 'Buy for me')
        }
        load={{
          status: reply ? 'ready' : isLoading ? 'loading' : 'failed',
          failure: '',
          retry: () => void checkout.refresh(),
        }}
        footer={
          <PageFooter>
            <PayButton payment={payment} label={payLabel} />
          </PageFooter>
        }>
        <PageScroll>
          {reply && <ErrandSections errand={errand} reply={reply} checkout={checkout} />}
        </PageScroll>
      </Page>
      <PaymentLayers payment={payment} payLabel={payLabel} />
      <CheckoutLoader
        key={checkout.tries}
        isLoading={reply !== null && (isLoading || promo.isRefilling)}
      />
      <CouponBanner reply={reply && reply.charges} />
    </>
  );
}
