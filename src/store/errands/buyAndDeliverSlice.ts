import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {ErrandDetail, ErrandTrack} from '@/records/errand';
import type {BuyAndDeliverRequest} from '@/records/routes/errands';
import {isSameId} from '@/records/shape';
import {signedOut} from '@/store/auth/signedOut';
import type {feedbackAction} from '@/store/orders/trackRequests';
import {fulfilled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {getOrderDetails, trackServiceOrder} from './errandRequests';

export type BuyAndDeliverState = {
  /** Of the last request that was sent. */
  items: BuyAndDeliverRequest['items'];
  comment: string | null;
  /** The last answer of each kind, of whichever errand: readers compare the id with their route's. */
  orderDetail: ErrandDetail | null;
  orderTrackDetails: ErrandTrack | null;
};

const initialState: BuyAndDeliverState = {
  items: [],
  comment: null,
  orderDetail: null,
  orderTrackDetails: null,
};

const buyAndDeliverSlice = createSlice({
  name: 'buyAndDeliver',
  initialState,
  reducers: {
    saveData(state, {payload}: PayloadAction<Pick<BuyAndDeliverState, 'items' | 'comment'>>) {
      Object.assign(state, payload);
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getOrderDetails.fulfilled, (state, {payload}) => {
        state.orderDetail = payload;
      })
      .addCase(trackServiceOrder.fulfilled, (state, {payload}) => {
        state.orderTrackDetails = payload;
      })
      .addMatcher(
        fulfilled<typeof feedbackAction>('track_order/feedback'),
        ({orderTrackDetails}, {meta}) => {
          // The next reply may not come, and its stars would ask a second time.
          if (orderTrackDetails && isSameId(orderTrackDetails.data.id, meta.arg.order_id)) {
            orderTrackDetails.data.rateTheOrder = false;
          }
        },
      );
  },
});

export const {saveData} = buyAndDeliverSlice.actions;

const selectPartition = joinStore(buyAndDeliverSlice);

/** Nothing while the record held is another errand's. */
export const selectErrandDetail = (state: object, orderId: number) => {
  const {orderDetail} = selectPartition(state);
  return orderDetail?.order.id === orderId ? orderDetail : null;
};
export const selectErrandTrack = (state: object, orderId: number) => {
  const {orderTrackDetails} = selectPartition(state);
  return orderTrackDetails?.data.id === orderId ? orderTrackDetails : null;
};
