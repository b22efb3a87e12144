import type {ReactNode} from 'react';

import {CheckoutCard} from '@/components/CheckoutCard';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {CharityProductsSection} from '@/screens/checkout/shared/sections/charity/CharityProductsSection';
import {GiftSection} from '@/screens/checkout/shared/sections/gift/GiftSection';
import {DeliveryOptions} from '@/screens/checkout/shared/sections/options/DeliveryOptions';
import {OrderNotes} from '@/screens/checkout/shared/sections/options/OrderNotes';
import {DeliveryPlace} from '@/screens/checkout/shared/sections/place/DeliveryPlace';
import {TakeawaySection} from '@/screens/checkout/shared/sections/place/TakeawaySection';
import {PromoSection} from '@/screens/checkout/shared/sections/promo/PromoSection';
import {
  getVoucherPlacement,
  VOUCHER_PLACEMENT,
} from '@/screens/checkout/shared/sections/promo/voucherPlacement';
import {ShipmentProviders} from '@/screens/checkout/shared/sections/shipping/ShipmentProviders';
import {DeliveryTimeSection} from '@/screens/checkout/shared/sections/time/DeliveryTimeSection';
import {TipSection} from '@/screens/checkout/shared/sections/tips/TipSection';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {etaLabelOf} from '@/store/orderPlacing/verify';

import {OrderItems} from './OrderItems';
import type {OrderCheckout} from './useOrderCheckout';

type Props = {checkout: OrderCheckout; bill: ReactNode};

/** The cards of both order checkouts. Each draws nothing where the verify reply does not offer it. */
export function OrderSections({checkout, bill}: Props) {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const isShipped = useAppSelector(isGcc);
  const {order, reply, payment} = checkout;
  const {isTakeaway} = order;
  const isCash = payment.kind === 'cash';
  const [result, ...others] = reply?.orders ?? [];
  // A code is shared out among several orders, so there its entry stands near their bills.
  const placement = getVoucherPlacement(order.baskets.length === 1);
  const voucherEntry = <PromoSection promo={checkout.promo} />;
  const changeAddress = () =>
    isShipped
      ? go('AddressModals', 'AddressesList')
      : dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));

  return (
    <>
      {isTakeaway ? (
        <TakeawaySection takeaway={checkout.takeaway} vendorName={order.baskets[0]?.vendorName} />
      ) : (
        <DeliveryPlace onChangeAddress={changeAddress} showsRoute={order.source === 'baskets'} />
      )}
      <GiftSection gift={checkout.gift} />
      <DeliveryTimeSection
        schedule={checkout.schedule}
        eta={result && others.length === 0 ? etaLabelOf(result) : undefined}
        isTakeaway={isTakeaway}
      />
      <DeliveryOptions options={checkout.options} />
      <OrderNotes />
      {placement === VOUCHER_PLACEMENT.BEFORE_PAYMENT && voucherEntry}
      <CheckoutCard title={text('checkout_pay_with', 'Pay with')}>
        <PaymentMethods payment={payment} />
        <PayBy payment={payment} />
      </CheckoutCard>
      <ShipmentProviders shipment={checkout.shipment} kind={payment.kind} />
      <TipSection
        isOnCashOnDelivery={isCash}
        tipOrderCount={checkout.tipOrderCount}
        isMultiOrder={order.baskets.length > 1}
      />
      <CharityProductsSection isOnCashOnDelivery={isCash} isTakeAway={isTakeaway} />
      {placement === VOUCHER_PLACEMENT.AFTER_DONATION && voucherEntry}
      <OrderItems lines={order.cartLines} />
      {bill}
    </>
  );
}
