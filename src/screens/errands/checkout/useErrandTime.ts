import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useDeliveryTime} from '@/screens/checkout/shared/sections/time/useDeliveryTime';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {keepTime} from '@/store/keptChoices/keptTime';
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
export function useErrandTime(about: string[]) {
  const dispatch = useAppDispatch();
  const language_id = useAppSelector(state => state.app.languageId);
  const kept = useAppSelector(selectErrandPlacing);
  const {initaldata: reply, reorder_date_time_to_send: slot} = kept;
  // A time from an earlier visit may be gone by now.
  const [isWanted, want] = useState(kept.isScheduleOrder);
  const isCalendar = Boolean(reply?.scheduleType);
  const isForced = reply?.isScheduleOrderFourced === 1;
  // The reply says which of the two lists it is.
  const isAsked = reply !== null && (isWanted || isForced);
  // On a page that was left open it may have passed as well, so each new price asks for the days again.
  const [priced, setPriced] = useState({reply, times: 1});
  if (priced.reply !== reply) {
    setPriced({reply, times: priced.times + 1});
  }

  // The partition keeps the days, so that they stay while they are asked for anew.
  const {status, retry} = useLoad(async signal => {
    const ask = isCalendar
      ? ScheduleOrderTimingListForCalenderAction
      : ScheduleOrderTimingListAction;
    return isAsked && dispatch(ask({language_id, isMulty: 0}, {signal})).unwrap();
  }, isAsked && priced.times);

  return useDeliveryTime({
    offer: reply?.isOnScheduledOrder !== 1 ? 'none' : isForced ? 'forced' : 'free',
    isCalendar,
    days: kept.ScheduleDateAndTimeList,
    isLoading: status === 'loading',
    load: () => (isAsked ? retry() : want(true)),
    isScheduled: kept.isScheduleOrder,
    onSchedule(isScheduleOrder) {
      dispatch(updateSheduledOrderStatus({isScheduleOrder}));
      dispatch(keepTime(about, {isScheduleOrder}));
    },
    chosen: slot ? {date: kept.ScheduleChoosenDate, time: kept.ScheduleChoosenTime, slot} : null,
    onChoose(chosen) {
      const time = {
        ScheduleChoosenDate: chosen.date,
        ScheduleChoosenTime: chosen.time,
        reorder_date_time_to_send: chosen.slot,
      };
      dispatch(updateSheduledOrderProperties(time));
      dispatch(keepTime(about, time));
    },
  });
}
