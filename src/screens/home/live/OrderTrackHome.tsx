import {StyleSheet} from 'react-native';

import {Carousel} from '@/components/Carousel';
import type {OrderRow} from '@/records/orderList';
import {OrderSlider, OrderSliderAlternative} from '@/screens/home/shared/OrderSlider';
import {useAppSelector} from '@/store/hooks';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';
import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {RidesSlider} from './RidesSlider';
import {useOrdersOnFocus} from './useHomeOrders';

const centred = (width: number) => ({itemSize: width, inset: (SCREEN_WIDTH - width) / 2});
const RIDE_PAGES = centred(wp(343));
/** The gap is part of the page's 348 points. */
const ORDER_PAGES = {...centred(wp(342)), gap: wp(6)};

const renderOrder = ({item}: {item: OrderRow}) =>
  item.has_suggestions ? <OrderSliderAlternative item={item} /> : <OrderSlider item={item} />;

/** What is under way: the customer's trips, or else the orders. */
export function OrderTrackHome() {
  useOrdersOnFocus();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const orders = useAppSelector(state => state.orders.ordeListHome);
  const history = useAppSelector(selectRidesHistory);
  const trips = history ? history.activeTrips : [];

  if (!isLogin || !trips) {
    return null;
  }
  if (trips.length > 0) {
    return (
      <Carousel
        key="rides"
        {...RIDE_PAGES}
        data={trips}
        // The next driver may be much farther away than the last one.
        renderItem={({item}) => <RidesSlider key={JSON.stringify(item.driver)} item={item} />}
        style={styles.slot}
      />
    );
  }
  return (
    orders.length > 0 && (
      <Carousel {...ORDER_PAGES} data={orders} renderItem={renderOrder} style={styles.slot} />
    )
  );
}

const styles = StyleSheet.create({slot: {marginTop: 8, marginBottom: wp(4)}});
