import {shownText} from '@/records/common';
import {route, sends} from '@/records/route';
import {list, needed, orElse, type Read, record, text} from '@/records/shape';

export const deliveryTime = record({timeToView: shownText, timeToSend: needed(text)});
export type DeliveryTime = Read<typeof deliveryTime>;

export const deliveryDay = record({date: needed(text), times: orElse(list(deliveryTime), [])});
export type DeliveryDay = Read<typeof deliveryDay>;

export type DeliveryTimesBody = {
  /** An errand has none. */
  vendor_id?: number;
  language_id: number;
  /** 1 when the lines belong to more than one vendor. */
  isMulty: number;
  skipToday?: unknown;
};

export const suggestedTimes = route({
  method: 'POST',
  path: 'customer/order/schedule/suggestedtime',
  body: sends<DeliveryTimesBody>(),
  reply: record({data: orElse(list(deliveryDay), [])}),
});

export const suggestedTimesForCalendar = route({
  ...suggestedTimes,
  path: 'customer/order/schedule/suggestedtime/v2',
});
