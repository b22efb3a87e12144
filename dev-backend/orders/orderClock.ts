import {alongWay, METRES_A_SECOND, metresOf, type OnWay, wayBetween} from '@dev-backend/town/ways';

import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';

import {SHOP_ORDER, type TownOrder} from './order';

/** The status of an order that waits for the time it was scheduled for. */
export const SCHEDULED = 15;
export type OrderStatus = ORDER_STATUS | typeof SCHEDULED;

/** The second after its start at which an order reaches each status. */
const ORDER_SECONDS = {
  [ORDER_STATUS.PLACED]: 0,
  [ORDER_STATUS.ACCEPTED]: 15,
  [ORDER_STATUS.PREPARATION]: 30,
  [ORDER_STATUS.READY]: 90,
  [ORDER_STATUS.PICKED_UP]: 100,
  [ORDER_STATUS.OUT_FOR_DELIVERY]: 105,
  [ORDER_STATUS.ARRIVED]: 225,
  [ORDER_STATUS.DELIVERED]: 240,
};

const STEPS = Object.entries(ORDER_SECONDS).map(([status, from]) => ({
  status: Number(status) as ORDER_STATUS,
  from,
}));
const LEAVES = ORDER_SECONDS[ORDER_STATUS.OUT_FOR_DELIVERY];
const ARRIVES = ORDER_SECONDS[ORDER_STATUS.ARRIVED];
const ENDS = ORDER_SECONDS[ORDER_STATUS.DELIVERED];

const UNPAID_SECONDS = 15 * 60;
const QUOTATION_SECONDS = 20;
/** What a kitchen needs, where the order names no time of its own. */
const PREPARATION_MINUTES = 15;
const LEAST_PREPARATION = 5;

const isErrand = (order: TownOrder) => order.service_type !== SHOP_ORDER;

/** The time of second 0. A paid errand has nothing to prepare, and begins at the pick-up. */
function startOf(order: TownOrder): number {
  const start = Math.max(order.started_at ?? Infinity, order.scheduled_for ?? 0);
  return isErrand(order) ? start - ORDER_SECONDS[ORDER_STATUS.PICKED_UP] * 1000 : start;
}

function secondOf(order: TownOrder, time: number): number {
  const second = (time - startOf(order)) / 1000;
  const last = order.missing.length > 0 ? ORDER_SECONDS[ORDER_STATUS.PREPARATION] : ENDS;
  return Math.min(Math.max(second, 0), last);
}

const stepAt = (second: number) =>
  STEPS.findLast(({from}) => from <= second) ?? {status: ORDER_STATUS.PLACED, from: 0};

export function orderStatus(order: TownOrder, time: number): OrderStatus {
  if (order.cancelled_at !== null && order.cancelled_at <= time) {
    return ORDER_STATUS.CANCELLED;
  }
  if (order.started_at === null) {
    const waited = (time - order.placed_at) / 1000;
    if (order.service_type === ServiceType.BUY_AND_DELIVER) {
      // Here "preparation" says that the quotations are there.
      return waited < QUOTATION_SECONDS ? ORDER_STATUS.ACCEPTED : ORDER_STATUS.PREPARATION;
    }
    return waited < UNPAID_SECONDS ? ORDER_STATUS.UNPAID : ORDER_STATUS.CANCELLED;
  }
  if (time < (order.scheduled_for ?? 0)) {
    return SCHEDULED;
  }
  const {status} = stepAt(secondOf(order, time));
  const waitsAtCounter =
    order.is_takeaway && status > ORDER_STATUS.READY && status < ORDER_STATUS.DELIVERED;
  return waitsAtCounter ? ORDER_STATUS.READY : status;
}

const ENDED: OrderStatus[] = [ORDER_STATUS.DELIVERED, ORDER_STATUS.CANCELLED];

export const isCurrentOrder = (order: TownOrder, time: number) =>
  !ENDED.includes(orderStatus(order, time));

/** Null until it has been delivered. */
export const deliveredAt = (order: TownOrder, time: number): number | null =>
  orderStatus(order, time) === ORDER_STATUS.DELIVERED ? startOf(order) + ENDS * 1000 : null;

/** The `started_at` with which a shop's order has just reached a status at `time`. */
export const startFor = (status: keyof typeof ORDER_SECONDS, time: number) =>
  time - ORDER_SECONDS[status] * 1000;

export const orderWay = ({from, to}: TownOrder) => wayBetween(from, to);

const WITH_DRIVER: OrderStatus[] = [ORDER_STATUS.OUT_FOR_DELIVERY, ORDER_STATUS.ARRIVED];

/** Null unless the order is on its way or at the door. */
export function orderDriver(order: TownOrder, time: number): OnWay | null {
  const share = (secondOf(order, time) - LEAVES) / (ARRIVES - LEAVES);
  return WITH_DRIVER.includes(orderStatus(order, time)) ? alongWay(orderWay(order), share) : null;
}

/** The days that a courier is said to need. */
export const SHIPPING_DAYS = '3-5';

/** The minutes that the customer is told; they change each minute and with each status. Null: no estimate. */
export function orderEta(order: TownOrder, time: number): number | null {
  if (
    order.started_at === null ||
    order.courier ||
    !isCurrentOrder(order, time) ||
    orderStatus(order, time) === SCHEDULED
  ) {
    return null;
  }
  const exact = secondOf(order, time);
  const second = Math.max(Math.floor(exact / 60) * 60, stepAt(exact).from);
  const left = (from: number, to: number) => Math.min(Math.max((to - second) / (to - from), 0), 1);
  const road = order.is_takeaway ? 0 : metresOf(orderWay(order)) / METRES_A_SECOND / 60;
  const told = order.minutes ?? PREPARATION_MINUTES + road;
  const ride = Math.min(road, told - LEAST_PREPARATION);
  const preparation = (told - ride) * left(0, ORDER_SECONDS[ORDER_STATUS.READY]);
  return Math.max(1, Math.round(preparation + ride * left(LEAVES, ARRIVES)));
}
