import {useEffect, useRef, useState} from 'react';

import type {DeliveryDay} from '@/records/routes/deliveryTimes';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateSheduledOrderProperties,
} from '@/store/orderPlacing/orderPlacingSlice';
import {choiceIn} from '@/store/orderPlacing/orderPlacingState';
import {
  ScheduleOrderTimingListAction,
  ScheduleOrderTimingListForCalenderAction,
} from '@/store/orderPlacing/scheduleRequests';

export type VendorLine = {vendor_id: number};

/** The days and times that the back end offers. A failed request leaves them as they were. */
export function useOfferedDays(lines: readonly VendorLine[], isCalendar: boolean) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const listed = useAppSelector(state => selectOrderPlacing(state).ScheduleDateAndTimeList);
  const [calendarDays, setCalendarDays] = useState<DeliveryDay[]>([]);
  const [isLoading, setLoading] = useState(false);
  const underWay = useRef<AbortController>(null);
  useEffect(() => () => underWay.current?.abort(), []);

  async function GetScheduleOrderTimingList() {
    const [first] = lines;
    if (!first) {
      return;
    }
    underWay.current?.abort();
    underWay.current = new AbortController();
    const {signal} = underWay.current;
    const body = {
      vendor_id: first.vendor_id,
      language_id: readState().app.languageId,
      isMulty: lines.some(line => line.vendor_id !== first.vendor_id) ? 1 : 0,
      skipToday: selectOrderPlacing(readState()).skipToday ?? undefined,
    };
    setLoading(true);
    if (isCalendar) {
      const result = await dispatch(ScheduleOrderTimingListForCalenderAction(body, {signal}));
      if (ScheduleOrderTimingListForCalenderAction.fulfilled.match(result) && !signal.aborted) {
        const {data} = result.payload;
        setCalendarDays(data);
        // A calendar's date travels beside its time, so other days may offer the same time.
        const kept = selectOrderPlacing(readState());
        const chosenDay = data.filter(({date}) => date === kept.ScheduleChoosenDate);
        dispatch(updateSheduledOrderProperties(choiceIn(chosenDay, kept)));
      }
    } else {
      await dispatch(ScheduleOrderTimingListAction(body, {signal}));
    }
    if (!signal.aborted) {
      setLoading(false);
    }
  }

  return {days: isCalendar ? calendarDays : listed, isLoading, GetScheduleOrderTimingList};
}
