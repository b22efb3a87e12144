import {ordersList} from '@/records/routes/orderList';
import {createRouteAction, POLL} from '@/store/createRequestAction';

export const getOrdersActionHome = createRouteAction('orders/home', ordersList, POLL);

export const CURRENT_ORDERS = {start: 0, end: 20, list_type: 0, is_from: 'landing'} as const;

/** Home asks for them when the customer comes to it, but not within this time after the last question. */
export const HOME_PAUSE_MS = 30_000;
