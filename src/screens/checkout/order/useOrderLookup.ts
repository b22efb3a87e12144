import {useEffect, useRef} from 'react';

import {ORDER_STATUS} from '@/constants/enumerations';
import type {OrderRow} from '@/records/orderList';
import {useAppDispatch} from '@/store/hooks';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';

const idOf = (row: OrderRow) => row.order_id ?? row.id;

const isPaid = ({order_status}: OrderRow) =>
  order_status !== undefined &&
  order_status >= Number(ORDER_STATUS.PLACED) &&
  order_status !== Number(ORDER_STATUS.CANCELLED);

/** What is known of an attempt: the order's id if the place request was answered, else its vendor. */
export type Sought = {order_id?: number; vendorId?: number};

/**
 * Gives the function that reloads the orders and finds the paid one of an attempt whose outcome is not
 * known. It rejects when it cannot tell.
 */
export function useOrderLookup() {
  const dispatch = useAppDispatch();
  // Without this list an earlier order at the same vendor could not be told from the new one.
  const earlier = useRef<number[]>(undefined);
  useEffect(() => {
    const request = dispatch(getOrdersAction(FIRST_ORDERS));
    request.unwrap().then(
      ({order_list}) => (earlier.current = order_list.map(idOf)),
      () => {},
    );
    return () => request.abort();
  }, [dispatch]);

  return async ({order_id, vendorId}: Sought) => {
    const {order_list} = await dispatch(getOrdersAction(FIRST_ORDERS)).unwrap();
    const isSought = (row: OrderRow) =>
      order_id
        ? idOf(row) === order_id
        : row.vendor_id === vendorId && !earlier.current?.includes(idOf(row));
    const found = order_list.find(row => isSought(row) && isPaid(row));
    if (found && !order_id && !earlier.current) {
      throw new Error('The order may be an earlier one.');
    }
    return found && idOf(found);
  };
}
