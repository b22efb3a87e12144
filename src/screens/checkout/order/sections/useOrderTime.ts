import {useEffect, useEffectEvent} from 'react';

import {useDeliveryTime} from '@/screens/checkout/shared/sections/time/useDeliveryTime';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {keepTime} from '@/store/keptChoices/keptTime';
import {
  selectOrderPlacing,
  updateSheduledOrderProperties,
  updateSheduledOrderStatus,
} from '@/store/orderPlacing/orderPlacingSlice';

import {useOfferedDays, type VendorLine} from './useOfferedDays';

/** The delivery time as the partition keeps it. */
export function useOrderTime(cartLines: readonly VendorLine[]) {
  const dispatch = useAppDispatch();
  const kept = useAppSelector(selectOrderPlacing);
  const {initaldata: reply, openedLines: about, reorder_date_time_to_send: slot} = kept;
  const isCalendar = Boolean(reply?.scheduleType);
  const {days, isLoading, GetScheduleOrderTimingList} = useOfferedDays(cartLines, isCalendar);

  const schedule = useDeliveryTime({
    offer:
      reply?.isOnScheduledOrder !== 1
        ? 'none'
        : reply.isScheduleOrderFourced === 1
          ? 'forced'
          : 'free',
    isCalendar,
    days,
    isLoading,
    load: GetScheduleOrderTimingList,
    isScheduled: kept.isScheduleOrder,
    onSchedule(isScheduleOrder) {
      dispatch(updateSheduledOrderStatus({isScheduleOrder}));
      dispatch(keepTime(about, {isScheduleOrder}));
    },
    chosen: slot ? {date: kept.ScheduleChoosenDate, time: kept.ScheduleChoosenTime, slot} : null,
    onChoose(chosen) {
      const times = days.find(({date}) => date === chosen.date)?.times ?? [];
      const time = {
        ScheduleChoosenDate: chosen.date,
        ScheduleChoosenTime: chosen.time,
        reorder_date_time_to_send: chosen.slot,
      };
      dispatch(
        updateSheduledOrderProperties({
          ...time,
          ScheduleTimeList: times.map(({timeToView}) => ({value: timeToView})),
          ScheduleTimeListAll: times,
        }),
      );
      dispatch(keepTime(about, time));
    },
  });

  const {isScheduleOrder} = schedule;
  const hasOffer = reply !== null;
  useEffect(() => {
    if (hasOffer && kept.isScheduleOrder !== isScheduleOrder) {
      dispatch(updateSheduledOrderStatus({isScheduleOrder}));
    }
  }, [dispatch, hasOffer, kept.isScheduleOrder, isScheduleOrder]);

  // The chosen slot may be gone by now: after another visit, or on a page that was left open.
  const fetchIfNeeded = useEffectEvent(() => isScheduleOrder && GetScheduleOrderTimingList());
  useEffect(() => void fetchIfNeeded(), [reply]);

  return schedule;
}
