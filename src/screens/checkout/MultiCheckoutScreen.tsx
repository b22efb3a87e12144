import {type RouteProp, useRoute} from '@react-navigation/native';

import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {Means} from '@/payment/types';
import {type CheckoutOrder, orderOfBaskets} from '@/store/orderPlacing/checkoutOrder';

import {CheckoutPage} from './order/CheckoutPage';
import {useOpenedOrder} from './order/useOpenedOrder';
import {useOrderCheckout} from './order/useOrderCheckout';
import {PaymentFooter} from './shared/PaymentFooter';

function BasketsCheckout({opened}: {opened: CheckoutOrder}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const checkout = useOrderCheckout(opened);
  const {reply, order, payment} = checkout;
  const {due, rest} = payment.shares;
  // Where the wallet pays alone, the footer names what it pays.
  const amount = (rest || due) / 100;
  const footer = (
    <PaymentFooter
      total={reply?.isCharity ? text('PLACE_ORDER_FOR_CHARITY') : currency(amount, {cents: true})}
      amount={amount}
      mayBeFree
      buttonColor={payment.choice.means === Means.APPLE_PAY ? colors.black : undefined}
      buttonText={text('Place_Order_for_navigation_header', 'Place Order')}
      onButtonPress={payment.pay}
      isTreasureApplied={reply?.isTreasureApplied}
      lines={order.cartLines}
    />
  );
  return <CheckoutPage checkout={checkout} footer={footer} />;
}

/** The checkout of the baskets chosen in the hub: one payment, one order each. See `docs/checkout.md`. */
export default function MultiCheckoutScreen() {
  const {params} = useRoute<RouteProp<PrivateParams, 'MultiCheckoutScreen'>>();
  const opened = useOpenedOrder(params.passResponseData, state =>
    orderOfBaskets(state, params.baskets),
  );
  return opened ? <BasketsCheckout opened={opened} /> : null;
}
