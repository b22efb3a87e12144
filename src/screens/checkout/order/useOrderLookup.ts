import {ORDER_STATUS} from '@/constants/enumerations';
import {useLoad} from '@/hooks/useLoad';
import type {CartProduct} from '@/records/cart';
import type {OrderRow} from '@/records/orderList';
import {list, number, record} from '@/records/shape';
import {newRowOf} from '@/screens/checkout/shared/payment/newRow';
import type {PaymentHost} from '@/screens/checkout/shared/payment/types';
import {useAppDispatch} from '@/store/hooks';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';

import {subjectOf} from './paidLines';

const idOf = (row: OrderRow) => row.order_id ?? row.id;

const isPaid = ({order_status}: OrderRow) =>
  order_status !== undefined &&
  order_status >= Number(ORDER_STATUS.PLACED) &&
  order_status !== Number(ORDER_STATUS.CANCELLED);

const orderClue = record({vendorId: number, earlier: list(number)});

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
    clue: () => ({vendorId: cartLines[0]?.vendor_id, earlier: atOpening?.map(idOf)}),
    async reload({id, clue}) {
      const {vendorId, earlier} = orderClue.read(clue) ?? {};
      const paid = (await loadOrders()).filter(isPaid);
      const ofVendor = paid.filter(row => row.vendor_id === vendorId);
      const found = id
        ? paid.find(row => String(idOf(row)) === id)
        : newRowOf(ofVendor, idOf, earlier);
      return found && {status: 'paid', id: String(idOf(found))};
    },
  };
}
