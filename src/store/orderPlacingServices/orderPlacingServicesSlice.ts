import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {ErrandVerifyData} from '@/records/errand';
import type {DeliveryDay} from '@/records/routes/deliveryTimes';
import {signedOut} from '@/store/auth/signedOut';
import type {KeptTime} from '@/store/keptChoices/keptTime';
import {type ChosenTime, choiceIn} from '@/store/orderPlacing/orderPlacingState';
import {joinStore} from '@/store/partitions';

import {
  ScheduleOrderTimingListAction,
  ScheduleOrderTimingListForCalenderAction,
} from './placingRequests';

/** The errand that is being paid for. What the payment itself chooses and holds is the engine's. */
export type OrderPlacingServicesState = ChosenTime & {
  /** The screen whose errand this is. */
  openedBy: string | null;
  /** The last accepted verify reply. */
  initaldata: ErrandVerifyData | null;
  /** The price has a code in it, or is asked for with one. */
  coupon_applied: boolean;
  /** The errand is being verified. */
  isLoading: boolean;
  isScheduleOrder: boolean;
  ScheduleDateAndTimeList: DeliveryDay[];
};
type State = OrderPlacingServicesState;
type Opened = KeptTime & {id: string; data?: ErrandVerifyData; coupon_applied?: boolean};

const initialState: State = {
  openedBy: null,
  initaldata: null,
  coupon_applied: false,
  isLoading: false,
  isScheduleOrder: false,
  ScheduleDateAndTimeList: [],
  ScheduleChoosenDate: '',
  ScheduleChoosenTime: '',
  reorder_date_time_to_send: '',
};

const orderPlacingServicesSlice = createSlice({
  name: 'orderPlacingServices',
  initialState,
  reducers: {
    /**
     * With what the customer has chosen for this errand before, and the reply that its page has handed on.
     * Without one the checkout asks itself.
     */
    openCheckout: (_, {payload: {id, data, ...chosen}}: PayloadAction<Opened>) => ({
      ...initialState,
      ...chosen,
      openedBy: id,
      initaldata: data ?? null,
      isLoading: data === undefined,
    }),
    /** Keeps an accepted verify reply. */
    responseOperation(state, {payload}: PayloadAction<{data: ErrandVerifyData; code?: string}>) {
      state.initaldata = payload.data;
      state.coupon_applied = Boolean(payload.code);
    },
    changeLoadingStatus(state, {payload}: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    updateSheduledOrderStatus(state, {payload}: PayloadAction<Pick<State, 'isScheduleOrder'>>) {
      Object.assign(state, payload);
    },
    updateSheduledOrderProperties(state, {payload}: PayloadAction<ChosenTime>) {
      Object.assign(state, payload);
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(
        isAnyOf(
          ScheduleOrderTimingListAction.fulfilled,
          ScheduleOrderTimingListForCalenderAction.fulfilled,
        ),
        (state, {payload: {data}}) => {
          state.ScheduleDateAndTimeList = data;
          // A calendar's date travels beside its time, so other days may offer the same time.
          const isChosenDay = ({date}: DeliveryDay) => date === state.ScheduleChoosenDate;
          const kept = choiceIn(
            state.initaldata?.scheduleType ? data.filter(isChosenDay) : data,
            state,
          );
          state.ScheduleChoosenDate = kept.ScheduleChoosenDate;
          state.ScheduleChoosenTime = kept.ScheduleChoosenTime;
          state.reorder_date_time_to_send = kept.reorder_date_time_to_send;
        },
      );
  },
});

export const {
  openCheckout,
  responseOperation,
  changeLoadingStatus,
  updateSheduledOrderStatus,
  updateSheduledOrderProperties,
} = orderPlacingServicesSlice.actions;

export const selectErrandPlacing = joinStore(orderPlacingServicesSlice);
