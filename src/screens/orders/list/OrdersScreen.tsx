import {useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {HasUsualLook} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';

import {OrderSegment} from './OrderSegment';
import {RenderOrderListType} from './RenderOrderListType';
import {RideSegment} from './RideSegment';
import {ALL_ORDERS, RIDES, segmentsFor} from './segments';

/** The customer's orders and trips: a home tab, and a page of the private stack. */
export default function OrdersScreen() {
  const text = useText();
  const isTab = useRoute().name === 'MyOrders';
  const isShipping = useAppSelector(isGcc);
  const hasRides = useAppSelector(state => Boolean(state.splash.splashData.isGoEnabled));
  const chosen = useAppSelector(state => state.orders.fragmentIndex);
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const segments = isLogin ? segmentsFor({isShipping, hasRides}) : [];
  const segment = segments.some(({id}) => id === chosen) ? chosen : ALL_ORDERS;
  const list =
    segment === RIDES ? <RideSegment /> : <OrderSegment key={segment} segment={segment} />;
  return (
    <HasUsualLook value>
      <View style={styles.page}>
        <TopNavbarV3
          disableCurve
          disableShadow
          left={isTab ? undefined : 'go_back'}
          title={text('my_orders_for_menu', 'Orders')}
        />
        <View accessibilityRole="tablist" style={styles.segments}>
          {segments.map(item => (
            <RenderOrderListType key={item.id} item={item} isSelected={item.id === segment} />
          ))}
        </View>
        {isLogin ? list : <ForGuests />}
      </View>
    </HasUsualLook>
  );
}

/** The tab is open to everybody. */
function ForGuests() {
  const text = useText();
  const gate = useSignInGate();
  const empty = useAppSelector(state => state.splash.splashData.empty_placeholders?.current_orders);
  return (
    <EmptyScreen
      placeholderObject={{
        ...empty,
        title: text('orders_sign_in', 'Sign in to see your orders'),
        show_primary_btn: true,
        primary_btn_text: text('LOGIN', 'Login'),
      }}
      onPrimaryClicked={() => gate()}
    />
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  segments: {flexDirection: 'row', paddingHorizontal: 16, backgroundColor: colors.white},
});
