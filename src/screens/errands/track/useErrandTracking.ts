import type {ServiceType} from '@/constants/enumerations';
import type {Id} from '@/navigation/paramTypes';
import {useFollowed} from '@/screens/orders/shared/tracking/useFollowed';
import {selectErrandTrack} from '@/store/errands/buyAndDeliverSlice';
import {trackServiceOrder} from '@/store/errands/errandRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

export function useErrandTracking(id: Id, type?: ServiceType) {
  const dispatch = useAppDispatch();
  const order_id = Number(id);
  const stored = useAppSelector(state => selectErrandTrack(state, order_id)) ?? undefined;
  return useFollowed(order_id, stored, signal =>
    dispatch(trackServiceOrder({order_id, type, location_id: undefined}, {signal})).unwrap(),
  );
}
