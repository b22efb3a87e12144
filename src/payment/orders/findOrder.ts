import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import {readDay} from '@/i18n/days';
import type {Doubt} from '@/payment/doubts';
import {newRowOf} from '@/payment/newRow';
import type {Finding} from '@/payment/types';
import {type OrderRow, SHOP_ORDER} from '@/records/orderList';
import {list, number, record} from '@/records/shape';
import {paidLine} from '@/store/cart/paidLines';

export const idOf = (row: OrderRow) => row.order_id ?? row.id;

const REFUSED = -2;

function findingOf({order_status: status, ...row}: OrderRow): Finding {
  // Shopping is listed while its offers are awaited; once paid for, it starts with the pick-up.
  const isShopping = row.service_type === Number(ServiceType.BUY_AND_DELIVER);
  const first = isShopping ? ORDER_STATUS.PICKED_UP : ORDER_STATUS.PLACED;
  if (status === REFUSED || status === Number(ORDER_STATUS.CANCELLED)) {
    return {status: 'unpaid'};
  }
  // An order that waits for its payment page is listed below "placed".
  return status !== undefined && status >= Number(first)
    ? {status: 'paid', id: String(idOf(row))}
    : {status: 'unseen'};
}

/** More than the difference between two time zones. */
const LONG_BEFORE_MS = 2 * 24 * 60 * 60_000;

function isOlderThan({sentAt}: Doubt, {order_placement_date}: OrderRow) {
  const day = readDay(order_placement_date);
  return day !== null && sentAt - Date.parse(day) > LONG_BEFORE_MS;
}

const orderClue = record({
  vendorId: number,
  earlier: list(number),
  lines: list(paidLine),
  /** Of an errand, which has no vendor. */
  service_type: number,
  /** Of an order that is known before it is paid. */
  order_id: number,
});

/** The cart's lines that a payment in doubt was for; none if it was for no order. */
export const linesIn = ({clue}: Doubt) => orderClue.read(clue)?.lines ?? [];

/** By its id if the request was answered, else as a new order of its vendor. Lists may share their rows. */
export function findOrder(rows: OrderRow[], doubt: Doubt): Finding {
  const {vendorId, earlier, service_type = SHOP_ORDER, order_id} = orderClue.read(doubt.clue) ?? {};
  const id = doubt.id ?? order_id?.toString();
  if (id) {
    const own = rows.find(row => String(idOf(row)) === id);
    return own ? findingOf(own) : {status: 'unseen'};
  }
  const fitting = rows.filter(
    row =>
      (row.service_type ?? SHOP_ORDER) === service_type &&
      // An errand has no vendor, whatever its row says.
      (service_type !== SHOP_ORDER || row.vendor_id === vendorId) &&
      findingOf(row).status === 'paid' &&
      // The list is a page: an old order moves up into it when another leaves.
      !isOlderThan(doubt, row),
  );
  const each = fitting.filter(
    (row, place) => fitting.findIndex(one => idOf(one) === idOf(row)) === place,
  );
  const found = newRowOf(each, idOf, earlier);
  return found ? findingOf(found) : {status: 'unseen'};
}
