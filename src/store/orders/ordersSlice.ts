import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {LiveOrder} from '@/records/live';
import type {OrderRow} from '@/records/orderList';
import {signedOut} from '@/store/auth/signedOut';
import {fulfilled} from '@/store/outcomes';

import type {getOrdersActionHome} from './homeOrdersRequest';
import type {getOrdersAction, loadMoreOrdersAction} from './ordersRequests';

/** What has been loaded for one segment of the orders list. */
export type Segment = {
  id: string;
  platformId: string;
  orderList: OrderRow[];
  /** The length of its pages as they came: a row that could not be read fills them too. */
  sentCount: number;
  timestamp: number;
};

export type OrdersState = {
  /** The segments, by `segmentKey`. */
  ids: string[];
  entities: Record<string, Segment>;
  /** The customer's running orders. */
  ordeListHome: OrderRow[];
  /** When they came last. */
  homeListAt: number;
  /** Their times, as the cloud store tells them. */
  live_orders: LiveOrder[];
  /** Tab of the orders list; 0 shows the running ones. */
  fragmentIndex: number;
  activityStarted: boolean;
};

const initialState: OrdersState = {
  ids: [],
  entities: {},
  ordeListHome: [],
  homeListAt: 0,
  live_orders: [],
  fragmentIndex: 0,
  activityStarted: false,
};

export const segmentKey = (segment = 0) => `platform_${segment}`;

function file(state: OrdersState, id: string, orderList: OrderRow[], sentCount: number) {
  if (!state.ids.includes(id)) {
    state.ids.push(id);
  }
  state.entities[id] = {id, platformId: id, orderList, sentCount, timestamp: Date.now()};
}

const ordersSlice = createSlice({
  name: 'orders',
  initialState,
  reducers: {
    resetOrdersAction: () => initialState,
    updateLiveOrder(state, {payload}: PayloadAction<LiveOrder[]>) {
      state.live_orders = payload;
    },
    setFragmentIndex(state, {payload}: PayloadAction<number>) {
      state.fragmentIndex = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(fulfilled<typeof getOrdersActionHome>('orders/home'), (state, {payload}) => {
        state.ordeListHome = payload.order_list ?? [];
        state.homeListAt = Date.now();
      })
      .addMatcher(fulfilled<typeof getOrdersAction>('orders'), (state, {payload, meta}) => {
        const {order_list = [], sentCount} = payload;
        file(state, segmentKey(meta.arg.segment), order_list, sentCount);
      })
      .addMatcher(
        fulfilled<typeof loadMoreOrdersAction>('loadMoreOrders'),
        (state, {payload, meta}) => {
          const {order_list = []} = payload;
          const key = segmentKey(meta.arg.segment);
          const held = state.entities[key]?.orderList ?? [];
          // An order placed between two pages pushes the last of one page onto the next.
          const added = order_list.filter(({id}) => !held.some(one => one.id === id));
          if (added.length > 0) {
            file(state, key, [...held, ...added], meta.arg.start + payload.sentCount);
          }
        },
      );
  },
});

export const {setFragmentIndex, updateLiveOrder} = ordersSlice.actions;

// No screen uses this one.
export const {resetOrdersAction} = ordersSlice.actions;

export const ordersReducer = ordersSlice.reducer;
