import {ORDER_STATUS, ServiceType} from '@/constants/enumerations';
import {idOf} from '@/payment/orders/findOrder';
import {errandFields} from '@/store/errands/errandFields';
import {getOrderDetails} from '@/store/errands/errandRequests';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import type {AppThunk} from '@/store/store';

import type {ListItem} from './useShoppingRequest';

const textOf = (items: ListItem[]) =>
  JSON.stringify(items.map(({quantity, item_desc}) => [quantity, item_desc]));

/** The customer's latest request, if the shops have this very list: only the answer to it was lost. */
export const findSentList =
  (items: ListItem[]): AppThunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    const {order_list = []} = await dispatch(getOrdersActionHome(CURRENT_ORDERS)).unwrap();
    const waiting = order_list.filter(
      ({service_type, order_status}) =>
        service_type === Number(ServiceType.BUY_AND_DELIVER) &&
        order_status === Number(ORDER_STATUS.ACCEPTED),
    );
    if (waiting.length === 0) {
      return undefined;
    }
    const order_id = Math.max(...waiting.map(idOf));
    const asked = {...errandFields(getState()), order_id, location_id: undefined};
    const {order} = await dispatch(getOrderDetails(asked)).unwrap();
    return textOf(order.items) === textOf(items) ? order_id : undefined;
  };
