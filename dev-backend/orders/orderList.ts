import {Hono} from 'hono';

import {type Asked, readNumber, type TownEnv} from '@dev-backend/asked';
import {bookingRow, bookingsOf} from '@dev-backend/laundry/bookings';
import {serveCustomer} from '@dev-backend/serve';
import {flag, vendorRef} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {tilePicture, vendorLogo} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import type {orderRow} from '@/records/orderList';
import {ordersList} from '@/records/routes/orderList';
import type {Sent} from '@/records/shape';

import {canBeRepeated, orderTotal, SHOP_ORDER, type TownOrder} from './order';
import {deliveredAt, isCurrentOrder, orderEta, type OrderStatus} from './orderClock';
import {orderStatus, SCHEDULED, SHIPPING_DAYS} from './orderClock';
import {ordersOf} from './orders';
import {slotAt} from './slots';

export const orderListRoutes = new Hono<TownEnv>();

const MESSAGES: Record<OrderStatus, Words> = {
  [ORDER_STATUS.UNPAID]: ['Waiting for payment', 'بانتظار الدفع'],
  [ORDER_STATUS.PLACED]: ['Order placed', 'تم إرسال الطلب'],
  [ORDER_STATUS.ACCEPTED]: ['Order accepted', 'تم قبول الطلب'],
  [ORDER_STATUS.PREPARATION]: ['Being prepared', 'قيد التحضير'],
  [ORDER_STATUS.READY]: ['Ready', 'الطلب جاهز'],
  [ORDER_STATUS.PICKED_UP]: ['Picked up', 'استلمه المندوب'],
  [ORDER_STATUS.OUT_FOR_DELIVERY]: ['On the way', 'في الطريق'],
  [ORDER_STATUS.ARRIVED]: ['At your door', 'عند بابك'],
  [ORDER_STATUS.DELIVERED]: ['Delivered', 'تم التوصيل'],
  [ORDER_STATUS.CANCELLED]: ['Cancelled', 'ملغى'],
  [ORDER_STATUS.BAD_ORDER]: ['Not delivered', 'لم يتم التوصيل'],
  [SCHEDULED]: ['Scheduled', 'مجدول'],
};

const ERRANDS = {
  [ServiceType.BUY_AND_DELIVER]: {
    name: ['Buy for me', 'اشترِ لي'],
    motif: '🛍️',
    first: ['Shopping for you', 'جارٍ الشراء'],
  },
  [ServiceType.PICK_AND_DROP]: {
    name: ['Pick and drop', 'استلام وتوصيل'],
    motif: '📦',
    first: ['Picking up', 'جارٍ الاستلام'],
  },
} as const;

function trackMessage(order: TownOrder, status: OrderStatus): Words {
  if (status === ORDER_STATUS.PREPARATION && order.missing.length > 0) {
    return ['Choose replacements', 'اختر البدائل'];
  }
  if (status === ORDER_STATUS.PREPARATION && order.service_type !== SHOP_ORDER) {
    return ['Offers received', 'وصلت العروض'];
  }
  if (status === ORDER_STATUS.PICKED_UP && order.service_type !== SHOP_ORDER) {
    return ERRANDS[order.service_type].first;
  }
  return order.is_takeaway && status === ORDER_STATUS.DELIVERED
    ? ['Picked up', 'تم الاستلام']
    : MESSAGES[status];
}

/** In place of minutes, where nothing is on its way: without it the app would say "1 min". */
function waitsFor({scheduled_for}: TownOrder, status: OrderStatus, asked: Asked) {
  if (status === ORDER_STATUS.UNPAID) {
    return say(['Not paid yet', 'لم يُدفع بعد'], asked);
  }
  return status === SCHEDULED && scheduled_for !== null
    ? new Date(scheduled_for).toLocaleString(asked.language ? 'ar-u-nu-latn' : 'en-US', {
        month: 'short',
        day: 'numeric',
        hour: 'numeric',
        minute: '2-digit',
      })
    : undefined;
}

const moment = (time: number | null) => (time === null ? '' : new Date(time).toISOString());

function orderRowOf(order: TownOrder, asked: Asked): Sent<typeof orderRow> {
  const {world, language} = asked;
  const time = now(world).getTime();
  const status = orderStatus(order, time);
  const isCurrent = isCurrentOrder(order, time);
  const vendor = vendorsIn(world)[order.vendor_id ?? 0];
  const errand = order.service_type === SHOP_ORDER ? undefined : ERRANDS[order.service_type];
  const hasMissing = isCurrent && order.missing.length > 0;
  return {
    ...(vendor && vendorRef(vendor, asked)),
    id: order.id,
    service_type: order.service_type,
    order_status: status,
    is_current_order: isCurrent,
    vendor_name: vendor?.name[language] ?? null,
    vendor_logo: vendor ? vendorLogo(asked, vendor) : null,
    service_name: errand?.name[language] ?? null,
    service_logo: errand ? tilePicture(asked, errand.motif) : null,
    total_order_value: orderTotal(order).toFixed(2),
    track_message: say(trackMessage(order, status), asked),
    eta: waitsFor(order, status, asked) ?? (order.courier ? SHIPPING_DAYS : orderEta(order, time)),
    etaUnit: say(order.courier ? ['days', 'أيام'] : ['min', 'دقيقة'], asked),
    isTakeAway: order.is_takeaway,
    isEnableReorder: status === ORDER_STATUS.DELIVERED && !errand && canBeRepeated(order),
    has_suggestions: flag(hasMissing),
    suggestions: hasMissing ? {order_id: order.id, count_original: order.missing.length} : null,
    is_pre_order: flag(order.scheduled_for),
    preorder_date_time: slotAt(order.scheduled_for),
    order_placement_date: moment(order.placed_at),
    placed_at: moment(order.placed_at),
    delivered_time: moment(deliveredAt(order, time)),
  };
}

type Row = Sent<typeof orderRow>;

/** What is under way comes first. Tomorrow's order can wait until tonight's dinner is there. */
const rankOf = ({is_current_order, order_status}: Row) =>
  is_current_order ? Number(order_status === SCHEDULED) : 2;

const inOrder = (one: Row, other: Row) =>
  rankOf(one) - rankOf(other) || String(other.placed_at).localeCompare(String(one.placed_at));

export const currentOrders = (asked: Asked) =>
  ordersOf(asked.world, asked.account?.id ?? 0)
    .map(order => orderRowOf(order, asked))
    .filter(row => row.is_current_order)
    .sort(inOrder);

/** `list_type` 0 is all orders; any other names a vertical. */
serveCustomer(orderListRoutes, ordersList, asked => {
  const {world, account, fields} = asked;
  const start = readNumber(fields.start) ?? 0;
  const vertical = readNumber(fields.list_type);
  const orders = ordersOf(world, account.id)
    .filter(order => !vertical || vendorsIn(world)[order.vendor_id ?? 0]?.platform === vertical)
    .map(order => orderRowOf(order, asked));
  const bookings = vertical ? [] : bookingsOf(world, account.id);
  const order_list = [...bookings.map(booking => bookingRow(booking, asked)), ...orders]
    .sort(inOrder)
    .filter(row => fields.is_from !== 'landing' || row.is_current_order)
    .slice(start, readNumber(fields.end) ?? 20);
  return {order_list};
});
