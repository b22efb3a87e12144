import type {BodyOf, ReplyOf} from '@/records/route';
import {ordersList} from '@/records/routes/orderList';
import {ask} from '@/services/api/ask';
import {createRequestAction} from '@/store/createRequestAction';

/** `segment` is not sent: it says which list of the store gets the reply, the first by default. */
export type OrdersPage = BodyOf<typeof ordersList> & {segment?: number};

const askPage = (
  {start, end, list_type, is_from}: OrdersPage,
  {signal}: {signal: AbortSignal},
): Promise<ReplyOf<typeof ordersList>> =>
  ask(ordersList, {start, end, list_type, is_from}, {signal});

export const getOrdersAction = createRequestAction('orders', askPage);
export const loadMoreOrdersAction = createRequestAction('loadMoreOrders', askPage);

export const FIRST_ORDERS = {start: 0, end: 20, list_type: 0, is_from: 'list'} as const;
