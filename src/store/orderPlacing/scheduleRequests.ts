import {suggestedTimes, suggestedTimesForCalendar} from '@/records/routes/deliveryTimes';
import {createRouteAction} from '@/store/createRequestAction';

export const ScheduleOrderTimingListAction = createRouteAction(
  'orderPlacing/ScheduleOrderTimingList',
  suggestedTimes,
);

/** The partition does not keep this reply: the calendar does. */
export const ScheduleOrderTimingListForCalenderAction = createRouteAction(
  'orderPlacing/ScheduleOrderTimingListForCalender',
  suggestedTimesForCalendar,
);
