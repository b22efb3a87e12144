import {type RouteProp, useRoute} from '@react-navigation/native';
import {StyleSheet} from 'react-native';

import {PageFooter} from '@/components/PageFooter';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {PayButton} from '@/payment/methods/PayButton';
import {useRequestNewToken} from '@/screens/tamween/shared/useRequestNewToken';
import {useAppSelector} from '@/store/hooks';
import {type CheckoutOrder, orderOfCart} from '@/store/orderPlacing/checkoutOrder';
import {selectTamweenIsTimeout} from '@/store/tamween/tamweenSlice';
import {SCREEN_WIDTH} from '@/utils/sizing';

import {CheckoutPage} from './order/CheckoutPage';
import {TreasureInfo} from './order/TreasureInfo';
import {useOpenedOrder} from './order/useOpenedOrder';
import {useOrderCheckout} from './order/useOrderCheckout';

function CartCheckout({opened}: {opened: CheckoutOrder}) {
  const text = useText();
  const isCardTimeout = useAppSelector(selectTamweenIsTimeout);
  const {trigger} = useRequestNewToken();
  const checkout = useOrderCheckout(opened);
  const {reply, payment} = checkout;
  const footer = (
    <PageFooter strip={reply?.isTreasureApplied && <TreasureInfo />}>
      <PayButton
        payment={payment}
        onPress={opened.from === 'tamween' && isCardTimeout ? trigger : undefined}
        label={reply?.isCharity ? text('PLACE_ORDER_FOR_CHARITY') : undefined}
        style={styles.button}
      />
    </PageFooter>
  );
  return <CheckoutPage checkout={checkout} footer={footer} />;
}

/** The checkout of the legacy cart, or of the basket that it shows: see `docs/checkout.md`. */
export default function PlaceOrder() {
  const {params} = useRoute<RouteProp<PrivateParams, 'PlaceOrder'>>();
  const opened = useOpenedOrder(params?.passRespanceData, state =>
    orderOfCart(state, params?.from),
  );
  return opened ? <CartCheckout opened={opened} /> : null;
}

const styles = StyleSheet.create({
  button: {alignSelf: 'center', width: SCREEN_WIDTH * 0.85},
});
