import {useEffect, useRef} from 'react';

import {ORDER_STATUS} from '@/constants/enumerations';
import {FoodDelivery} from '@/device/liveActivity';
import type {ShownActivity} from '@/device/liveActivity/types';
import type {OrderTrackReply} from '@/records/orderTrack';
import {currentPosition, hasEnded, isUnderWay} from '@/screens/orders/shared/status/trackState';

const shownOf = ({data, order_details}: OrderTrackReply): ShownActivity => [
  String(data.id),
  order_details.vendor_name,
  data.eta_for_thank_you,
  (currentPosition(data) + 1) / 4,
  data.within_message,
  `kelvadi://kelvadi/?platform_id=${data.platform_id ?? ''}&order_id=${data.id}`,
];

/** Starts the lock screen's activity once for a new order, and keeps it in step with the replies. */
export function useLiveActivity(reply: OrderTrackReply | undefined, isJustPlaced: boolean) {
  const hasStarted = useRef(false);
  useEffect(() => {
    if (!FoodDelivery || !reply?.live_activity_notification_enabled) {
      return;
    }
    const {data, order_details} = reply;
    if (isJustPlaced && !hasStarted.current && order_details.order_status === ORDER_STATUS.PLACED) {
      hasStarted.current = true;
      FoodDelivery.startActivity(...shownOf(reply));
    } else if (hasEnded(data)) {
      FoodDelivery.endActivityWithOrderId(String(data.id));
    } else if (isUnderWay(data)) {
      FoodDelivery.updateActivity(...shownOf(reply), data.message_title || data.message);
    }
  }, [reply, isJustPlaced]);
}
