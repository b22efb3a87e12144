import {ORDER_STATUS} from '@/constants/enumerations';
import {useLoad} from '@/hooks/useLoad';
import {readDay} from '@/i18n/days';
import {newRowOf} from '@/payment/newRow';
import type {PaymentHost} from '@/payment/types';
import type {CartProduct} from '@/records/cart';
import type {OrderRow} from '@/records/orderList';
import {list, number, record} from '@/records/shape';
import {paidLine, paidLinesOf, subjectOf} from '@/store/cart/paidLines';
import {useAppDispatch} from '@/store/hooks';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';

const idOf = (row: OrderRow) => row.order_id ?? row.id;

const isPaid = ({order_status}: OrderRow) =>
  order_status !== undefined &&
  order_status >= Number(ORDER_STATUS.PLACED) &&
  order_status !== Number(ORDER_STATUS.CANCELLED);

/** More than the age of any doubt and the difference between two time zones. */
const LONG_AGO_MS = 2 * 24 * 60 * 60_000;

function isOld({order_placement_date}: OrderRow) {
  const day = readDay(order_placement_date);
  return day !== null && Date.now() - Date.parse(day) > LONG_AGO_MS;
}

const orderClue = record({vendorId: number, earlier: list(number), lines: list(paidLine)});

/** The lines that a payment in doubt was for. */
export const linesIn = (clue: unknown) => orderClue.read(clue)?.lines ?? [];

/** Finds an order in doubt: by its id if the place request was answered, else as a new one of its vendor. */
export function useOrderLookup(
  cartLines: CartProduct[],
): Pick<PaymentHost, 'subjects' | 'clue' | 'reload'> {
  const dispatch = useAppDispatch();
  const loadOrders = async (signal?: AbortSignal) =>
    (await dispatch(getOrdersAction(FIRST_ORDERS, {signal})).unwrap()).order_list;
  const atOpening = useLoad(loadOrders).reply;

  return {
    subjects: cartLines.map(subjectOf),
    clue: () => ({
      vendorId: cartLines[0]?.vendor_id,
      earlier: atOpening?.map(idOf),
      lines: paidLinesOf(cartLines),
    }),
    async reload({id, clue}) {
      const {vendorId, earlier} = orderClue.read(clue) ?? {};
      const paid = (await loadOrders()).filter(isPaid);
      // Without the earlier list, a regular's old orders would hold up Pay.
      const ofVendor = paid.filter(row => row.vendor_id === vendorId && (earlier || !isOld(row)));
      const found = id
        ? paid.find(row => String(idOf(row)) === id)
        : newRowOf(ofVendor, idOf, earlier);
      return found && {status: 'paid', id: String(idOf(found))};
    },
  };
}
