import {StyleSheet, View} from 'react-native';

import {useBarBottom} from '@/components/headers/barPlace';
import {DriverMap} from '@/components/map/DriverMap';
import type {OrderTrackReply} from '@/records/orderTrack';
import {isWithDriver} from '@/screens/orders/shared/status/trackState';
import {hp, wp} from '@/utils/sizing';

import {pointsOf} from './points';

/** The next card lies over the map's lower edge. */
const OVERLAP = wp(24);

type Props = {
  dataResponse: Pick<OrderTrackReply, 'data' | 'info_message'> & {
    order_details: Pick<
      OrderTrackReply['order_details'],
      'isLiveLocationEnabled' | 'isMarkerRotationEnabled'
    >;
  };
  onRefresh: () => void;
};

/** The order's map, below the page's header. */
export function TrackMap({
  dataResponse: {data: order, order_details, info_message},
  onRefresh,
}: Props) {
  const headerHeight = useBarBottom();
  const {customer, vendor, driver} = pointsOf(order);
  if (!customer) {
    return null;
  }
  return (
    <View style={styles.overlapped}>
      <DriverMap
        height={headerHeight + hp(300)}
        covered={{top: headerHeight, bottom: OVERLAP}}
        notice={info_message}
        customer={{point: customer, image: order.order_tracking_customer_icon}}
        vendor={
          vendor && {
            point: vendor,
            image: order.order_tracking_vendor_icon,
            logo: order.rest_logo,
            name: order.name_english,
          }
        }
        driver={{
          driverId: order.driver_id,
          polled: driver,
          isLive: isWithDriver(order) && Boolean(driver && order_details.isLiveLocationEnabled),
          polyline: order.polyline,
          PolylineRefresh: order.PolylineRefresh,
          onReconnect: onRefresh,
          image: order.order_tracking_driver_icon,
          turns: order_details.isMarkerRotationEnabled,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({overlapped: {marginBottom: -OVERLAP}});
