import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {DeliveryDay, DeliveryTime} from '@/records/routes/deliveryTimes';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateSheduledOrderProperties,
  updateSheduledOrderStatus,
} from '@/store/orderPlacing/orderPlacingSlice';

import {useOfferedDays, type VendorLine} from './useOfferedDays';

export type Schedule = ReturnType<typeof useDeliveryTime>;

/** Delivery now or at a slot. The choice is kept in the partition. */
export function useDeliveryTime(cartLines: readonly VendorLine[]) {
  const dispatch = useAppDispatch();
  const text = useText();
  const notice = useNotice();
  const kept = useAppSelector(selectOrderPlacing);
  const {initaldata: reply, reorder_date_time_to_send: slot} = kept;
  const isCalendar = Boolean(reply?.scheduleType);
  const {days, isLoading, GetScheduleOrderTimingList} = useOfferedDays(cartLines, isCalendar);
  const [isSheetWanted, setSheetActive] = useState(false);
  const isAsking = useRef(false);

  const isOffered = reply?.isOnScheduledOrder === 1;
  const isForced = isOffered && reply.isScheduleOrderFourced === 1;
  const isScheduleOrder = isForced || (isOffered && kept.isScheduleOrder);
  const setScheduled = (is: boolean) => dispatch(updateSheduledOrderStatus({isScheduleOrder: is}));

  useEffect(() => {
    if (kept.isScheduleOrder !== isScheduleOrder) {
      dispatch(updateSheduledOrderStatus({isScheduleOrder}));
    }
  }, [dispatch, kept.isScheduleOrder, isScheduleOrder]);

  const fetchIfForced = useEffectEvent(() => isForced && !slot && GetScheduleOrderTimingList());
  useEffect(() => void fetchIfForced(), [reply]);

  function openSheet() {
    void GetScheduleOrderTimingList();
    setSheetActive(true);
  }

  function openScheduleTimePicker() {
    if (days.length === 0) {
      void GetScheduleOrderTimingList();
    }
    setSheetActive(true);
    if (!isAsking.current) {
      isAsking.current = true;
      notice(text('Please_choose_any_date_and_time_to_preorder'), {
        onOk: () => (isAsking.current = false),
      });
    }
  }

  return {
    isOffered,
    isForced,
    isCalendar,
    isScheduleOrder,
    days,
    isLoading,
    // The sheet appears when the days arrive, and the customer may have gone back to "now" by then.
    scheduleActionSheetActive: isSheetWanted && isScheduleOrder,
    chosen: slot ? {date: kept.ScheduleChoosenDate, time: kept.ScheduleChoosenTime, slot} : null,
    /** What the order carries. A slot that was chosen before "now" is not sent. */
    fields: {
      is_pre_order: isScheduleOrder,
      preorder_date_time: isScheduleOrder ? slot : '',
      ScheduledCalenderDates:
        isScheduleOrder && isCalendar && slot ? [kept.ScheduleChoosenDate] : [],
    },
    /** False, after asking for one, when a scheduled order has no slot. */
    ensureSlot: () => {
      const isMissing = isScheduleOrder && !slot;
      if (isMissing) {
        openScheduleTimePicker();
      }
      return !isMissing;
    },
    openSheet,
    SetScheduleOrder: () => {
      if (isForced) {
        return;
      }
      if (!isScheduleOrder) {
        openSheet();
      }
      setScheduled(!isScheduleOrder);
    },
    setScheduleDate: ({date, times}: DeliveryDay, time: DeliveryTime) => {
      dispatch(
        updateSheduledOrderProperties({
          ScheduleChoosenDate: date,
          ScheduleChoosenTime: time.timeToView,
          reorder_date_time_to_send: time.timeToSend,
          ScheduleTimeList: times.map(({timeToView}) => ({value: timeToView})),
          ScheduleTimeListAll: times,
        }),
      );
      setSheetActive(false);
    },
    closeSheet: () => {
      setSheetActive(false);
      if (!slot && !isForced) {
        setScheduled(false);
      }
    },
  };
}
