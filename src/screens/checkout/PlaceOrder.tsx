import {type RouteProp, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {PrivateParams} from '@/navigation/params';
import {PayButton} from '@/payment/methods/PayButton';
import {type CheckoutOrder, orderOfCart} from '@/store/orderPlacing/checkoutOrder';
import {hp} from '@/utils/sizing';

import {CheckoutPage} from './order/CheckoutPage';
import {TreasureInfo} from './order/TreasureInfo';
import {useOpenedOrder} from './order/useOpenedOrder';
import {useOrderCheckout} from './order/useOrderCheckout';

function CartCheckout({opened}: {opened: CheckoutOrder}) {
  const text = useText();
  const covered = useTabBarSpace();
  // TODO(tamween): Pay first asks for a new code (`useRequestNewToken`) when the session has ended.
  const checkout = useOrderCheckout(opened);
  const {reply, payment} = checkout;
  const footer = (
    <View style={[styles.bar, {paddingBottom: covered + hp(12)}]}>
      {reply?.isTreasureApplied && <TreasureInfo />}
      <View style={styles.button}>
        <PayButton
          payment={payment}
          label={reply?.isCharity ? text('PLACE_ORDER_FOR_CHARITY') : undefined}
        />
      </View>
    </View>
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
  bar: {backgroundColor: colors.white, boxShadow: '0 -4px 16px rgba(41, 48, 65, 0.08)'},
  button: {width: '85%', alignSelf: 'center', paddingTop: hp(12)},
});
