import {useRef} from 'react';

import {MapAppPicker, type MapAppPickerHandle} from '@/components/map/MapAppPicker';
import {ViewMap} from '@/components/map/ViewMap';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {pointsOf} from '@/screens/orders/shared/tracking/points';
import {TitledCard} from '@/screens/orders/shared/tracking/TitledCard';

/** Where a take-away order is collected, with the way there. */
export function PickUpPlace({dataResponse}: {dataResponse: OrderTrackReply}) {
  const {data: order, order_details: vendor} = dataResponse;
  const text = useText();
  const picker = useRef<MapAppPickerHandle>(null);
  const place = pointsOf(order).vendor;
  return place ? (
    <TitledCard title={text('track_pick_up', 'Pick up here')}>
      <ViewMap
        {...place}
        fromPlaceOrder
        restLogo={order.rest_logo}
        vendorAvailability={vendor.location || vendor.vendor_name}
        onPress={() => void picker.current?.open(place)}
      />
      <MapAppPicker ref={picker} />
    </TitledCard>
  ) : null;
}
