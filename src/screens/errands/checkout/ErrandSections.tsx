import {Card} from '@/components/Card';
import {useText} from '@/hooks/useText';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {shownText} from '@/records/common';
import type {ErrandVerifyData} from '@/records/errand';
import {Bill} from '@/screens/checkout/shared/sections/bill/Bill';
import {GiftSection} from '@/screens/checkout/shared/sections/gift/GiftSection';
import {OrderNotes} from '@/screens/checkout/shared/sections/options/OrderNotes';
import {PromoSection} from '@/screens/checkout/shared/sections/promo/PromoSection';
import {DeliveryTimeSection} from '@/screens/checkout/shared/sections/time/DeliveryTimeSection';
import {TipSection} from '@/screens/checkout/shared/sections/tips/TipSection';
import type {ErrandToPay} from '@/store/orderPlacingServices/placingRequests';

import {AcceptTerms} from './AcceptTerms';
import {ParcelPlaces, PurchasePlace} from './ErrandPlaces';
import type {ErrandCheckout} from './useErrandCheckout';

type Props = {errand: ErrandToPay; reply: ErrandVerifyData; checkout: ErrandCheckout};

/** The cards of the checkout, in the order of the customer's decisions. */
export function ErrandSections({errand, reply, checkout}: Props) {
  const text = useText();
  const {payment, tip} = checkout;
  const isCash = payment.kind === 'cash';
  return (
    <>
      {errand.kind === 'parcel' ? (
        <ParcelPlaces request={errand.request} etas={reply.etas} />
      ) : (
        <PurchasePlace reply={reply} logo={shownText.read(errand.selected_quotation.vendor_logo)} />
      )}
      <GiftSection gift={checkout.gift} />
      <DeliveryTimeSection schedule={checkout.schedule} />
      <OrderNotes comment={checkout.comment} onChange={checkout.setComment} />
      <PromoSection
        promo={checkout.promo}
        isOffered={reply.isOnPromoCode === 1}
        suggestions={reply.coupon_suggestions.map(({code, message}) => ({
          code,
          message: message || text('Personal_coupon', 'Personal coupon'),
        }))}
        info={reply.charges.popup_message}
      />
      <Card title={text('payment_method', 'Payment method')}>
        <PaymentMethods payment={payment} />
        <PayBy payment={payment} />
      </Card>
      {!isCash && <TipSection tip={tip} />}
      <Bill
        rows={reply.order_summary}
        due={payment.shares.due / 100}
        charges={{tip: isCash ? 0 : tip.tip_amount, donation: 0}}
      />
      <AcceptTerms isPickAndDrop={errand.kind === 'parcel'} />
    </>
  );
}
