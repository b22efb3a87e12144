import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useDeliveryTime} from '@/screens/checkout/shared/sections/time/useDeliveryTime';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectErrandPlacing,
  updateSheduledOrderProperties,
  updateSheduledOrderStatus,
} from '@/store/orderPlacingServices/orderPlacingServicesSlice';
import {
  ScheduleOrderTimingListAction,
  ScheduleOrderTimingListForCalenderAction,
} from '@/store/orderPlacingServices/placingRequests';

/** When the courier comes, as the partition keeps it. */
export function useErrandTime() {
  const dispatch = useAppDispatch();
  const language_id = useAppSelector(state => state.app.languageId);
  const kept = useAppSelector(selectErrandPlacing);
  const {initaldata: reply, reorder_date_time_to_send: slot} = kept;
  const [isWanted, want] = useState(false);
  const isCalendar = Boolean(reply?.scheduleType);
  const isForced = reply?.isScheduleOrderFourced === 1;
  const isAsked = isWanted || isForced;

  // The partition keeps the days, so that they stay while they are asked for anew.
  const {status, retry} = useLoad(async signal => {
    const ask = isCalendar
      ? ScheduleOrderTimingListForCalenderAction
      : ScheduleOrderTimingListAction;
    return isAsked && dispatch(ask({language_id, isMulty: 0}, {signal})).unwrap();
  }, isAsked);

  return useDeliveryTime({
    offer: reply?.isOnScheduledOrder !== 1 ? 'none' : isForced ? 'forced' : 'free',
    isCalendar,
    days: kept.ScheduleDateAndTimeList,
    isLoading: status === 'loading',
    load: () => (isAsked ? retry() : want(true)),
    isScheduled: kept.isScheduleOrder,
    onSchedule: isScheduleOrder => void dispatch(updateSheduledOrderStatus({isScheduleOrder})),
    chosen: slot ? {date: kept.ScheduleChoosenDate, time: kept.ScheduleChoosenTime, slot} : null,
    onChoose: chosen =>
      void dispatch(
        updateSheduledOrderProperties({
          ScheduleChoosenDate: chosen.date,
          ScheduleChoosenTime: chosen.time,
          reorder_date_time_to_send: chosen.slot,
        }),
      ),
  });
}
