import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import type {OrderRow} from '@/records/orderList';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {CURRENT_ORDERS, getOrdersActionHome, HOME_PAUSE_MS} from '@/store/orders/homeOrdersRequest';

/**
 * For a page that follows orders: `known` is what it shows. Home does not ask for its list at every
 * glance, and its cards would fall behind what the customer has just read here.
 */
export function useHomeInStep(known: Pick<OrderRow, 'id' | 'order_status'>[]) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const onLeave = useEffectEvent(() => {
    const {ordeListHome, homeListAt} = readState().orders;
    const isBehind = known.some(one =>
      ordeListHome.some(({id, order_status}) => id === one.id && order_status !== one.order_status),
    );
    // For an older list home asks by itself.
    if (isBehind && Date.now() - homeListAt < HOME_PAUSE_MS) {
      void dispatch(getOrdersActionHome(CURRENT_ORDERS));
    }
  });
  useEffect(() => (isFocused ? () => onLeave() : undefined), [isFocused]);
}
