import {useFollowed} from '@/screens/orders/shared/tracking/useFollowed';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectTrackOf} from '@/store/orders/orderTrackSlice';
import {trackOrderAction} from '@/store/orders/trackRequests';

/** No place goes with it. */
export const NO_PLACE = {location_id: undefined, latitude: undefined, longitude: undefined};

export function useTracking(order_id: number | string) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => selectTrackOf(state, order_id));
  return useFollowed(order_id, stored, signal =>
    dispatch(trackOrderAction({order_id, ...NO_PLACE}, {signal})).unwrap(),
  );
}
