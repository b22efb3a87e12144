import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import type {ErrandVerifyData} from '@/records/errand';
import type {DeliveryDay} from '@/records/routes/deliveryTimes';
import {signedOut} from '@/store/auth/signedOut';
import {type ChosenTime, choiceIn} from '@/store/orderPlacing/orderPlacingState';
import {joinStore} from '@/store/partitions';

import {
  ScheduleOrderTimingListAction,
  ScheduleOrderTimingListForCalenderAction,
} from './placingRequests';

/** What the customer has written at an errand's checkout: a note, and for whom it is. */
export type ErrandNotes = {
  comment?: string;
  card?: {From: string; To: string; CardMessage: string; mobile: string; hidesSender?: boolean};
  isGift?: boolean;
};

/** The errand that is being paid for. What the payment itself chooses and holds is the engine's. */
export type OrderPlacingServicesState = ChosenTime & {
  /** The screen whose errand this is. */
  openedBy: string | null;
  /** The last accepted verify reply. */
  initaldata: ErrandVerifyData | null;
  /** That reply has the price with a code. */
  coupon_applied: boolean;
  /** The errand is being verified. */
  isLoading: boolean;
  isScheduleOrder: boolean;
  ScheduleDateAndTimeList: DeliveryDay[];
  /** Outlive the checkout, for the next visit to that of the same errand. */
  notes: ErrandNotes & {about: string};
};
type State = OrderPlacingServicesState;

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
  notes: {about: ''},
};

const orderPlacingServicesSlice = createSlice({
  name: 'orderPlacingServices',
  initialState,
  reducers: {
    /** With the reply that the errand's page has handed on; without one the checkout asks itself. */
    openCheckout: (
      {notes},
      {payload: {id, data}}: PayloadAction<{id: string; data?: ErrandVerifyData}>,
    ) => ({
      ...initialState,
      notes,
      openedBy: id,
      initaldata: data ?? null,
      isLoading: data === undefined,
    }),
    /** Keeps an accepted verify reply. */
    responseOperation(state, {payload}: PayloadAction<{data: ErrandVerifyData; code?: string}>) {
      state.initaldata = payload.data;
      state.coupon_applied = Boolean(payload.code);
    },
    keepNotes(state, {payload}: PayloadAction<State['notes']>) {
      state.notes = {...(state.notes.about === payload.about && state.notes), ...payload};
    },
    /** Once that errand is paid: the next parcel may be written in the same form. */
    forgetNotes(state, {payload: about}: PayloadAction<string>) {
      if (state.notes.about === about) {
        state.notes = initialState.notes;
      }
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
  keepNotes,
  forgetNotes,
  changeLoadingStatus,
  updateSheduledOrderStatus,
  updateSheduledOrderProperties,
} = orderPlacingServicesSlice.actions;

export const selectErrandPlacing = joinStore(orderPlacingServicesSlice);
