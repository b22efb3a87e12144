import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import {idOf} from '@/payment/orders/findOrder';
import type {OrderRow} from '@/records/orderList';
import {errandFields} from '@/store/errands/errandFields';
import {getOrderDetails} from '@/store/errands/errandRequests';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import type {AppThunk} from '@/store/store';

import type {ListItem} from './useShoppingRequest';

const textOf = (items: ListItem[]) =>
  JSON.stringify(items.map(({quantity, item_desc}) => [quantity, item_desc]));

/**
 * The customer's latest request, if the shops have this very list: only the answer to it was lost. One that
 * was there `before` may be the same list for another address.
 */
export const findSentList =
  (items: ListItem[], before: OrderRow[]): AppThunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    const {order_list = []} = await dispatch(getOrdersActionHome(CURRENT_ORDERS)).unwrap();
    const known = before.map(idOf);
    const waiting = order_list.filter(
      row =>
        row.service_type === Number(ServiceType.BUY_AND_DELIVER) &&
        row.order_status === Number(ORDER_STATUS.ACCEPTED) &&
        !known.includes(idOf(row)),
    );
    if (waiting.length === 0) {
      return undefined;
    }
    const order_id = Math.max(...waiting.map(idOf));
    const asked = {...errandFields(getState()), order_id, location_id: undefined};
    const {order} = await dispatch(getOrderDetails(asked)).unwrap();
    return textOf(order.items) === textOf(items) ? order_id : undefined;
  };
