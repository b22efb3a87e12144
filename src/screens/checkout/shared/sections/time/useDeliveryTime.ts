import {useRef, useState} from 'react';

import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {DeliveryDay, DeliveryTime} from '@/records/routes/deliveryTimes';

/** The day, and the time as it is shown and as it is sent. */
export type Slot = {date: string; time: string; slot: string};
export type Schedule = ReturnType<typeof useDeliveryTime>;

type Host = {
  /** What the back end allows. A `forced` purchase has no "now". */
  offer: 'none' | 'free' | 'forced';
  /** The days as leaves of a calendar, whose date travels beside the time. */
  isCalendar?: boolean;
  days: DeliveryDay[];
  isLoading?: boolean;
  /** Asks for the days anew, whenever the customer wants to see them. */
  load?: () => unknown;
  /** The customer's choice, which the host keeps. A slot stays while they try "now". */
  isScheduled: boolean;
  onSchedule: (isScheduled: boolean) => void;
  chosen: Slot | null;
  onChoose: (slot: Slot) => void;
};

/** Delivery now or at a slot. */
export function useDeliveryTime({isCalendar = false, isLoading = false, ...host}: Host) {
  const text = useText();
  const notice = useNotice();
  const {days, chosen, load, onSchedule} = host;
  const [isSheetWanted, setSheetActive] = useState(false);
  const isAsking = useRef(false);

  const isOffered = host.offer !== 'none';
  const isForced = host.offer === 'forced';
  const isScheduleOrder = isForced || (isOffered && host.isScheduled);
  // A time from an earlier visit may be gone, as long as the days are still to come.
  const isUnsure = isScheduleOrder && chosen !== null && days.length === 0 && load !== undefined;

  function openSheet() {
    load?.();
    setSheetActive(true);
  }

  function openScheduleTimePicker() {
    if (days.length === 0) {
      load?.();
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
    /** Cover the page meanwhile. */
    isAwaited: isUnsure && isLoading,
    // The sheet appears when the days arrive, and the customer may have gone back to "now" by then.
    scheduleActionSheetActive: isSheetWanted && isScheduleOrder,
    /** As it is shown; without a list of days the customer is asked to try again. */
    chosen: isUnsure && !isLoading ? null : chosen,
    /** What an order carries. A slot that was chosen before "now" is not sent. */
    fields: {
      is_pre_order: isScheduleOrder,
      preorder_date_time: (isScheduleOrder && chosen?.slot) || '',
      ScheduledCalenderDates: isScheduleOrder && isCalendar && chosen ? [chosen.date] : [],
    },
    /** False, after asking for one, when a scheduled order has no slot. */
    ensureSlot: () => {
      const isMissing = isScheduleOrder && (!chosen || isUnsure);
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
      onSchedule(!isScheduleOrder);
    },
    setScheduleDate: ({date}: DeliveryDay, {timeToView, timeToSend}: DeliveryTime) => {
      host.onChoose({date, time: timeToView, slot: timeToSend});
      setSheetActive(false);
    },
    closeSheet: () => {
      setSheetActive(false);
      if (!chosen && !isForced) {
        onSchedule(false);
      }
    },
  };
}
