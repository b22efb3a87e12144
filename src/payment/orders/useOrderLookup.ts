import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {Lookup} from '@/payment/types';
import type {CartProduct} from '@/records/cart';
import {paidLinesOf, subjectOf} from '@/store/cart/paidLines';
import {useAppDispatch} from '@/store/hooks';
import {FIRST_ORDERS, getOrdersAction} from '@/store/orders/ordersRequests';
import {within} from '@/utils/within';

import {findOrder, idOf} from './findOrder';

const CLUE_MS = 5000;

/** For checkouts whose payments show in the list of orders. Without cart lines, name the subjects. */
export function useOrderLookup(
  cartLines: CartProduct[],
  subjects = cartLines.map(subjectOf),
): Lookup {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const loadOrders = async (signal?: AbortSignal) =>
    (await dispatch(getOrdersAction(FIRST_ORDERS, {signal})).unwrap()).order_list;
  const atOpening = useLoad(loadOrders).reply;

  return {
    subjects,
    async clue() {
      const rows =
        atOpening ??
        (await within(
          loadOrders().catch(() => undefined),
          CLUE_MS,
        ));
      return {
        vendorId: cartLines[0]?.vendor_id,
        earlier: rows?.map(idOf),
        lines: paidLinesOf(cartLines),
      };
    },
    find: async doubt => findOrder(await loadOrders(), doubt),
    list: {
      label: text('payment_see_orders', 'See my orders'),
      open: () => go('Private', 'Orders'),
    },
  };
}
