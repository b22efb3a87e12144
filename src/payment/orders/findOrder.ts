import {ORDER_STATUS} from '@/constants/enumerations';
import {readDay} from '@/i18n/days';
import type {Doubt} from '@/payment/doubts';
import {newRowOf} from '@/payment/newRow';
import type {Finding} from '@/payment/types';
import type {OrderRow} from '@/records/orderList';
import {list, number, record} from '@/records/shape';
import {paidLine} from '@/store/cart/paidLines';

export const idOf = (row: OrderRow) => row.order_id ?? row.id;

const REFUSED = -2;

function findingOf({order_status: status, ...row}: OrderRow): Finding {
  if (status === REFUSED || status === Number(ORDER_STATUS.CANCELLED)) {
    return {status: 'unpaid'};
  }
  // An order that waits for its payment page is listed below "placed".
  return status !== undefined && status >= Number(ORDER_STATUS.PLACED)
    ? {status: 'paid', id: String(idOf(row))}
    : {status: 'unseen'};
}

/** More than the difference between two time zones. */
const LONG_BEFORE_MS = 2 * 24 * 60 * 60_000;

function isOlderThan({sentAt}: Doubt, {order_placement_date}: OrderRow) {
  const day = readDay(order_placement_date);
  return day !== null && sentAt - Date.parse(day) > LONG_BEFORE_MS;
}

const orderClue = record({vendorId: number, earlier: list(number), lines: list(paidLine)});

/** The cart's lines that a payment in doubt was for; none if it was for no order. */
export const linesIn = ({clue}: Doubt) => orderClue.read(clue)?.lines ?? [];

/** By its id if the request was answered, else as a new order of its vendor. */
export function findOrder(rows: OrderRow[], doubt: Doubt): Finding {
  if (doubt.id) {
    const own = rows.find(row => String(idOf(row)) === doubt.id);
    return own ? findingOf(own) : {status: 'unseen'};
  }
  const {vendorId, earlier} = orderClue.read(doubt.clue) ?? {};
  const fitting = rows.filter(
    row =>
      row.vendor_id === vendorId &&
      findingOf(row).status === 'paid' &&
      // The list is a page: an old order moves up into it when another leaves.
      !isOlderThan(doubt, row),
  );
  const found = newRowOf(fitting, idOf, earlier);
  return found ? findingOf(found) : {status: 'unseen'};
}
