import {createSelector} from '@reduxjs/toolkit';

import type {OrderRow} from '@/records/orderList';
import type {RootState} from '@/store/store';

import {segmentKey} from './ordersSlice';

const NONE: OrderRow[] = [];

/** All that is loaded of a segment, running and past. */
export const selectSegmentOrders = (state: RootState, segment: number) =>
  state.orders.entities[segmentKey(segment)]?.orderList ?? NONE;

/** Where the segment's next page begins. */
export const selectSentCount = (state: RootState, segment: number) =>
  state.orders.entities[segmentKey(segment)]?.sentCount ?? 0;

export const selectOrdersByTab = createSelector(
  [selectSegmentOrders, (_: RootState, __: number, tab?: string) => tab === 'PAST'],
  (orders, isPast) => orders.filter(order => Boolean(order.is_current_order) !== isPast),
);
