import {Card} from '@/components/Card';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {PayBy} from '@/payment/methods/PayBy';
import {PaymentMethods} from '@/payment/methods/PaymentMethods';
import {GiftSection} from '@/screens/checkout/shared/sections/gift/GiftSection';
import {OrderNotes} from '@/screens/checkout/shared/sections/options/OrderNotes';
import {DeliveryTimeSection} from '@/screens/checkout/shared/sections/time/DeliveryTimeSection';
import {setCartComments} from '@/store/cart/cartSlice';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {basketNoteOf, commentOf} from '@/store/orderPlacing/checkoutOrder';
import {mergeStarsVendors} from '@/store/orderPlacing/createVerifyPayload';
import {etaLabelOf} from '@/store/orderPlacing/verify';
import {setTamweenComment} from '@/store/tamween/tamweenSlice';

import {CharityProductsSection} from './charity/CharityProductsSection';
import {DeliveryOptions} from './options/DeliveryOptions';
import {OrderBill} from './OrderBill';
import {OrderItems} from './OrderItems';
import {OrderPlace} from './sections/OrderPlace';
import {OrderTip} from './sections/OrderTip';
import {OrderVoucher} from './sections/OrderVoucher';
import {ShipmentProviders} from './shipping/ShipmentProviders';
import {TakeawaySection} from './takeaway/TakeawaySection';
import type {OrderCheckout} from './useOrderCheckout';
import {getVoucherPlacement, VOUCHER_PLACEMENT} from './voucherPlacement';

/** The cards of both order checkouts. Each draws nothing where the verify reply does not offer it. */
export function OrderSections({checkout}: {checkout: OrderCheckout}) {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const isShipped = useAppSelector(isGcc);
  const {order, reply, payment} = checkout;
  const comment = useAppSelector(state => commentOf(state, order));
  const setComment = order.from === 'tamween' ? setTamweenComment : setCartComments;
  const {isTakeaway} = order;
  const isCash = payment.kind === 'cash';
  const [result, ...others] = reply?.orders ?? [];
  // A code is shared out among several orders, so there its entry stands near their bills.
  const placement = getVoucherPlacement(order.baskets.length === 1);
  const voucherEntry = <OrderVoucher promo={checkout.promo} />;
  const changeAddress = () =>
    isShipped
      ? go('AddressModals', 'AddressesList')
      : dispatch(setMyAddressModalAction({isMyAddressModalOpen: true, showCompleteAddress: true}));

  return (
    <>
      {isTakeaway ? (
        <TakeawaySection takeaway={checkout.takeaway} vendorName={order.baskets[0]?.vendorName} />
      ) : (
        <OrderPlace onChangeAddress={changeAddress} showsRoute={order.source === 'baskets'} />
      )}
      <GiftSection gift={checkout.gift} />
      <DeliveryTimeSection
        schedule={checkout.schedule}
        eta={result && others.length === 0 ? etaLabelOf(result) : undefined}
        isTakeaway={isTakeaway}
      />
      <DeliveryOptions options={checkout.options} />
      <OrderNotes
        takesComment={reply?.is_comment_enabled ?? false}
        note={reply?.note_description}
        earlier={mergeStarsVendors(order.baskets).flatMap(basket => {
          const kept = basketNoteOf(basket);
          return kept && kept !== comment ? {vendor: basket.vendorName, comment: kept} : [];
        })}
        comment={comment}
        onChange={typed => dispatch(setComment(typed))}
      />
      {placement === VOUCHER_PLACEMENT.BEFORE_PAYMENT && voucherEntry}
      <Card title={text('payment_method', 'Payment method')}>
        <PaymentMethods payment={payment} />
        <PayBy payment={payment} />
      </Card>
      <ShipmentProviders shipment={checkout.shipment} kind={payment.kind} />
      <OrderTip
        tip={checkout.tip}
        isOnCashOnDelivery={isCash}
        isMultiOrder={order.baskets.length > 1}
      />
      <CharityProductsSection isOnCashOnDelivery={isCash} isTakeAway={isTakeaway} />
      {placement === VOUCHER_PLACEMENT.AFTER_DONATION && voucherEntry}
      <OrderItems lines={order.cartLines} subtotal={reply?.sub_total} />
      <OrderBill order={order} {...checkout.bill} />
    </>
  );
}
