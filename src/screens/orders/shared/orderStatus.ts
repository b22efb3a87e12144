import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {formatDateTime, parseDateTime} from '@/i18n/dates';
import {formatMinutes} from '@/i18n/measures';
import type {LiveOrder} from '@/records/live';
import {type OrderRow, SHOP_ORDER} from '@/records/orderList';

export const findLiveOrder = (liveOrders: LiveOrder[] | undefined, id?: number | string | null) =>
  id === undefined || id === null ? undefined : liveOrders?.find(one => one.id === String(id));

type ShortEta = Pick<LiveOrder, 'eta_short' | 'eta_short_ar'>;
type Fallback = ShortEta & {
  eta?: string | number;
  etaUnit?: string;
  emptyEtaDefault?: string;
  title?: string;
};

const shortEta = ({eta_short, eta_short_ar}: ShortEta = {}) =>
  eta_short && ((isRTL() && eta_short_ar) || eta_short);

/** The live time if there is one, else the list's. */
export function getLiveOrderEta(live: LiveOrder | undefined, fallback: Fallback = {}) {
  const {eta = '', etaUnit = '', emptyEtaDefault, title} = fallback;
  const short = shortEta(live) || shortEta(fallback);
  if (short) {
    return short;
  }
  if (eta !== '') {
    return formatMinutes(eta, etaUnit || 'mins');
  }
  return emptyEtaDefault === undefined ? title || null : `${emptyEtaDefault} ${etaUnit}`.trim();
}

/** "Mar 01, 06:05 pm" */
export const STATUS_TIME = 'MMM DD, hh:mm a';

const ERRANDS: unknown[] = [ServiceType.BUY_AND_DELIVER, ServiceType.PICK_AND_DROP];

/** Waits for the time that it was ordered for. */
const SCHEDULED = 15;

function statusMoment(order: OrderRow) {
  const {order_status: status = ORDER_STATUS.UNPAID} = order;
  if (status === SCHEDULED) {
    return order.preorder_date_time || order.placed_at;
  }
  if (status >= ORDER_STATUS.PLACED && status <= ORDER_STATUS.ARRIVED) {
    const placed = ERRANDS.includes(order.service_type)
      ? order.placed_at
      : order.order_placement_date;
    return order.is_pre_order ? order.preorder_date_time : placed;
  }
  if (status === ORDER_STATUS.DELIVERED) {
    return order.delivered_time;
  }
  return status === ORDER_STATUS.CANCELLED ? order.order_placement_date : order.placed_at;
}

/** Empty when the order names no time that can be read. */
export const getStatusTime = (order: OrderRow) =>
  formatDateTime(parseDateTime(statusMoment(order)), STATUS_TIME);

/** The last status of each step; the first step begins at "placed". */
const STEP_ENDS = {
  takeAway: [ORDER_STATUS.PLACED, ORDER_STATUS.PREPARATION, ORDER_STATUS.ARRIVED],
  shop: [ORDER_STATUS.READY, ORDER_STATUS.ARRIVED],
  buyAndDeliver: [ORDER_STATUS.PICKED_UP, ORDER_STATUS.BAD_ORDER],
  other: [ORDER_STATUS.PREPARATION, ORDER_STATUS.DELIVERED],
};

function stepEnds({isTakeAway, service_type}: OrderRow) {
  if (isTakeAway) {
    return STEP_ENDS.takeAway;
  }
  if (service_type === SHOP_ORDER) {
    return STEP_ENDS.shop;
  }
  return service_type === ServiceType.BUY_AND_DELIVER ? STEP_ENDS.buyAndDeliver : STEP_ENDS.other;
}

/** 1 to 3; 0 when no step is active. */
export function activeStep(order: OrderRow) {
  const {order_status: status = ORDER_STATUS.UNPAID} = order;
  return status < ORDER_STATUS.PLACED ? 0 : stepEnds(order).findIndex(end => status <= end) + 1;
}

/** No screen uses it. */
export const getStatusColor = (order: OrderRow, step: 1 | 2 | 3) => activeStep(order) === step;
