import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef, useState} from 'react';

import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import type {ErrandCheckoutParams, PrivateParams} from '@/navigation/params';
import {PayButton} from '@/payment/methods/PayButton';
import {PaymentLayers} from '@/payment/PaymentLayers';
import {shownText} from '@/records/common';
import {errandVerifyData} from '@/records/errand';
import {CheckoutLoader} from '@/screens/checkout/shared/sections/notices/CheckoutLoader';
import {CouponBanner} from '@/screens/checkout/shared/sections/promo/CouponBanner';
import {usePartitionOwner} from '@/screens/checkout/shared/usePartitionOwner';
import {errandSubject} from '@/store/errands/errandSubject';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {keptChoice} from '@/store/keptChoices/keptChoicesSlice';
import {keptTime} from '@/store/keptChoices/keptTime';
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

/** A parcel has no number yet: it is known by its form. */
const nameOf = (params: ErrandCheckoutParams) =>
  params.isPickUpAddress ? `parcel ${params.form_id}` : errandSubject(params.order_id);

/** Pays for an errand: a parcel, or one shop's quotation for a purchase. */
export default function PlaceOrderServices() {
  const {params} = useRoute<RouteProp<PrivateParams, 'PlaceOrderServices'>>();
  const dispatch = useAppDispatch();
  const openedBy = useAppSelector(state => selectErrandPlacing(state).openedBy);
  const readState = useReadState();
  const [errand] = useState(() => errandIn(params));
  const about = [nameOf(params)];
  const unused = useRef<unknown>(params.passRespanceData);
  const isOwner = usePartitionOwner(openedBy, id => {
    const passed = errandVerifyData.read(unused.current);
    unused.current = undefined;
    // The price that the errand's page hands on has no code in it.
    const coupon_applied = Boolean(keptChoice(readState(), about, 'code'));
    const data = coupon_applied ? undefined : passed;
    dispatch(openCheckout({id, data, coupon_applied, ...keptTime(readState(), about)}));
  });
  return isOwner ? <ErrandCheckoutPage errand={errand} about={about} /> : null;
}

function ErrandCheckoutPage({errand, about}: {errand: ErrandToPay; about: string[]}) {
  const text = useText();
  const checkout = useErrandCheckout(errand, about);
  const {reply, isLoading, payment, promo, schedule} = checkout;
  const payLabel = reply?.payment_status.isCharity ? text('PLACE_ORDER_FOR_CHARITY') : undefined;
  return (
    <>
      <Page
        title={text('checkout', 'Checkout')}
        subtitle={
          errand.kind === 'parcel'
            ? text('parcel_title', 'Send a parcel')
            : shownText.read(errand.selected_quotation.vendor_name) ||
              text('buy_for_me_title', 'Buy for me')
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
        isLoading={reply !== null && (isLoading || promo.isRefilling || schedule.isAwaited)}
      />
      <CouponBanner reply={reply && reply.charges} />
    </>
  );
}
