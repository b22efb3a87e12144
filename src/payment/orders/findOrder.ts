import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import {readDay} from '@/i18n/days';
import {ageOf, type Doubt, isForOther} from '@/payment/doubts';
import {findPaid} from '@/payment/findPaid';
import {newRowsOf} from '@/payment/newRow';
import type {Finding} from '@/payment/types';
import {type OrderRow, SHOP_ORDER} from '@/records/orderList';
import {isSameId, list, number, record} from '@/records/shape';
import {paidLine} from '@/store/cart/paidLines';
import {cents} from '@/utils/price/cents';

export const idOf = (row: OrderRow) => row.order_id ?? row.id;

const REFUSED = -2;

/** Nothing for an order that waits for its payment page, which is listed below "placed". */
function isPaid({order_status: status, service_type}: OrderRow) {
  // Shopping is listed while its offers are awaited; once paid for, it starts with the pick-up.
  const isShopping = service_type === Number(ServiceType.BUY_AND_DELIVER);
  const first = isShopping ? ORDER_STATUS.PICKED_UP : ORDER_STATUS.PLACED;
  if (status === REFUSED || status === Number(ORDER_STATUS.CANCELLED)) {
    return false;
  }
  return (status !== undefined && status >= Number(first)) || undefined;
}

/** More than the difference between two time zones. */
const LONG_MS = 2 * 24 * 60 * 60_000;

/** The list is a page: an old order moves up into it when another leaves. A later one may be from another phone. */
function isOfOtherDay(doubt: Doubt, {order_placement_date}: OrderRow) {
  const day = readDay(order_placement_date);
  const later = day === null ? 0 : Date.parse(day) - doubt.sentAt;
  // Nothing is days later than a payment of today: then the phone's clock is slow.
  return -later > LONG_MS || Math.min(later, ageOf(doubt)) > LONG_MS;
}

const orderClue = record({
  /** One payment makes an order at each. */
  vendorIds: list(number),
  earlier: list(number),
  lines: list(paidLine),
  /** In cents, the whole payment's. */
  due: number,
  /** Of an errand, which has no vendor. */
  service_type: number,
  /** Of an order that is known before it is paid. */
  order_id: number,
});

/** The cart's lines that a payment in doubt was for; none if it was for no order. */
export const linesIn = ({clue}: Doubt) => orderClue.read(clue)?.lines ?? [];

/** By its id if the request was answered, else as a new order of its vendors. */
export function findOrder(rows: OrderRow[], doubt: Doubt): Finding {
  const clue = orderClue.read(doubt.clue) ?? {};
  const {vendorIds = [], earlier, due, service_type = SHOP_ORDER, order_id} = clue;
  const settled = rows.filter(row => isPaid(row) !== undefined);
  const mayBeIt = (row: OrderRow) =>
    (row.service_type ?? SHOP_ORDER) === service_type &&
    // An errand has no vendor, whatever its row says.
    (service_type !== SHOP_ORDER || vendorIds.some(one => one === row.vendor_id)) &&
    !isOfOtherDay(doubt, row) &&
    !isForOther(doubt, idOf(row));
  const known = [...(earlier ?? []), ...(doubt.unsure ?? [])];
  const added = newRowsOf(settled.filter(mayBeIt), idOf, known);
  // Where one of the vendors has no new order, those of the others may be another payment's.
  const isWhole = vendorIds.every(vendor => added.some(row => row.vendor_id === vendor));
  // Another phone may have ordered at the same vendor. A total that leaves something out is no "no" either.
  const hasAmount = ({total_order_value: total}: OrderRow) =>
    due === undefined || total === undefined || vendorIds.length > 1 || cents(total) === due;
  const find = (id?: string) =>
    findPaid(
      {...doubt, id},
      {
        // Lists may share their rows.
        rows: [...new Map(settled.map(row => [idOf(row), row])).values()],
        idOf,
        earlier,
        // Where the id is known, it alone counts: the vendor's next order is another payment's.
        fits: row =>
          id === undefined
            ? mayBeIt(row) && ((isWhole && hasAmount(row)) || undefined)
            : isSameId(idOf(row), id),
        isPaid,
      },
    );
  const id = doubt.id ?? order_id?.toString();
  const finding = find(id);
  // The first shop may have cancelled its order, while the others' are on their way.
  const others = finding.status === 'unpaid' && new Set(vendorIds).size > 1 && find();
  return others && others.status === 'paid' ? others : finding;
}
