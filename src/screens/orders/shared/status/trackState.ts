import {ORDER_STATUS} from '@/constants/enumerations';
import type {OrderTrackReply, TrackedOrder, TrackingStep} from '@/records/orderTrack';

const {PLACED, ACCEPTED, READY, OUT_FOR_DELIVERY, ARRIVED, DELIVERED, CANCELLED, BAD_ORDER} =
  ORDER_STATUS;
const PAYMENT_REFUSED = -2;

type Status = Pick<TrackedOrder, 'order_status'>;

/** Neither waiting for its payment or its time, nor ended. */
export const isUnderWay = ({order_status}: Status) =>
  order_status >= PLACED && order_status <= ARRIVED;

export const isWithDriver = ({order_status}: Status) =>
  order_status >= OUT_FOR_DELIVERY && order_status <= ARRIVED;

/** At the door, or for a take-away on the counter: there is no time left to tell. */
export const isThere = ({order_status, isTakeAwayOrder}: TrackedOrder) =>
  order_status >= (isTakeAwayOrder ? READY : ARRIVED);

export const hasFailed = ({order_status}: Status) =>
  [PAYMENT_REFUSED, CANCELLED, BAD_ORDER].includes(order_status);

export const isDelivered = ({order_status}: Status) => order_status === Number(DELIVERED);

export const hasEnded = (order: Status) => isDelivered(order) || hasFailed(order);

const STEP_STARTS: number[] = [PLACED, ACCEPTED, OUT_FOR_DELIVERY, DELIVERED];

/** 0 placed, 1 being prepared, 2 on its way, 3 delivered. */
export const currentPosition = ({order_status}: Status) =>
  STEP_STARTS.findLastIndex(start => start <= order_status);

/** The reply's own steps; without any, those that its status tells. */
export function stepsOf({status_steps, data}: Pick<OrderTrackReply, 'status_steps' | 'data'>) {
  const position = currentPosition(data);
  return status_steps.length > 0
    ? status_steps
    : STEP_STARTS.map((_, index): TrackingStep => ({
        stage: String(index),
        is_active: index <= position,
        is_done: index < position,
      }));
}
