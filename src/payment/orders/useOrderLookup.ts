import type {ServiceType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Lookup} from '@/payment/types';
import {useRowsBefore} from '@/payment/useRowsBefore';
import type {CartProduct} from '@/records/cart';
import {paidLinesOf, subjectOf} from '@/store/cart/paidLines';
import {useAppDispatch} from '@/store/hooks';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';

import {findOrder, idOf} from './findOrder';

/** What an errand is known by in place of cart lines. */
type Errand = {subject: string; service_type: ServiceType; order_id?: number};

/** For checkouts whose payments show in the list of orders, one at each of the vendors. */
export function useOrderLookup(
  cartLines: CartProduct[],
  vendorIds: number[],
  errand?: Errand,
): Lookup {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const loadOrders = async (signal?: AbortSignal) => {
    const {order_list} = await dispatch(getOrdersAction(FIRST_ORDERS, {signal})).unwrap();
    if (!order_list) {
      throw new Error('A reply without a list does not say that there is no order.');
    }
    return order_list;
  };
  const {ask: before} = useRowsBefore(loadOrders, orders => orders.map(idOf));

  return {
    subjects: errand ? [errand.subject] : cartLines.map(subjectOf),
    before,
    clue: ({shares}, earlier) => ({
      vendorIds,
      earlier,
      lines: paidLinesOf(cartLines),
      due: shares.due,
      service_type: errand?.service_type,
      order_id: errand?.order_id,
    }),
    find: async doubt => findOrder(await loadOrders(), doubt),
    list: {
      label: text('payment_see_orders', 'See my orders'),
      open: () => go('Private', 'Orders'),
    },
  };
}
