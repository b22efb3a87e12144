import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {OrderVerifyResponse} from '@/records/verify';
import {signedOut} from '@/store/auth/signedOut';
import type {KeptTime} from '@/store/keptChoices/keptTime';
import {joinStore} from '@/store/partitions';
import {settersOf} from '@/store/settersOf';

import {
  choiceIn,
  initialState,
  type OrderPlacingState,
  type ScheduleChoice,
} from './orderPlacingState';
import {VerifyPaymentAction} from './placeRequests';
import {ScheduleOrderTimingListAction} from './scheduleRequests';

type State = OrderPlacingState;
type Opened = KeptTime & Pick<State, 'openedLines' | 'appliedCode'>;

const sets = settersOf<State>();

const copies =
  <Fields extends Partial<State>>() =>
  (state: State, {payload}: PayloadAction<Fields>) => {
    Object.assign(state, payload);
  };

const orderPlacingSlice = createSlice({
  name: 'orderPlacing',
  initialState,
  reducers: {
    /** With the code and the time that the customer has chosen for this order before. */
    openCheckout(state, {payload: {id, ...order}}: PayloadAction<Opened & {id: string}>) {
      // What they have written on a gift serves for the next one too.
      const {CardMessage, Others_Mobile_Number, giftTerms} = state;
      const gift = {CardMessage, Others_Mobile_Number, giftTerms};
      return {...initialState, ...gift, ...order, openedBy: id};
    },
    /** Keeps an accepted verify reply. Its code or treasure may be new, so the payment is checked anew. */
    responseOperation(
      state,
      {payload: {data, code}}: PayloadAction<{data: OrderVerifyResponse; code?: string}>,
    ) {
      state.initaldata = data;
      state.appliedCode = (data.coupon && code) || '';
      state.charity = data.charity ?? null;
      state.skipToday = data.skipToday ?? null;
      state.tipping = data.tipping ?? null;
      state.PaymentConfirmation = {
        shouldVerifyPayment: data.shouldVerifyPayment,
        isConfirmed: false,
      };
    },
    setConfirmed({PaymentConfirmation}, {payload}: PayloadAction<boolean>) {
      PaymentConfirmation.isConfirmed = payload;
      PaymentConfirmation.confirmation = undefined;
    },
    confirmPayment({PaymentConfirmation}) {
      PaymentConfirmation.isConfirmed = true;
      PaymentConfirmation.confirmation = undefined;
    },
    changeLoadingStatus: sets('isLoading'),
    updateCardMessage: sets('CardMessage'),
    updateOthersMobileNumber: sets('Others_Mobile_Number'),
    updateGiftTerms: sets('giftTerms'),
    updateTipping: sets('tipping'),
    updateSaveTipAmount: sets('save_tip_amount'),
    updateAddressValidation: sets('addressValidation'),
    updateCurrentLocation: sets('currentLocation'),
    updateSheduledOrderStatus: copies<Pick<State, 'isScheduleOrder'>>(),
    updateSheduledOrderProperties: copies<ScheduleChoice>(),
    updateApplyTipValue: copies<Pick<State, 'tip_amount'>>(),
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(ScheduleOrderTimingListAction.fulfilled, (state, {payload: {data}}) => {
        state.ScheduleDateAndTimeList = data;
        state.ScheduleDateList = data.map(({date}) => ({value: date}));
        Object.assign(state, choiceIn(data, state));
      })
      .addCase(VerifyPaymentAction.fulfilled, ({PaymentConfirmation}, {payload: {data}}) => {
        PaymentConfirmation.confirmation = data?.confirmation;
        PaymentConfirmation.isConfirmed = !data?.confirmation;
      });
  },
});

export const {
  openCheckout,
  responseOperation,
  setConfirmed,
  confirmPayment,
  changeLoadingStatus,
  updateCardMessage,
  updateOthersMobileNumber,
  updateGiftTerms,
  updateTipping,
  updateSaveTipAmount,
  updateAddressValidation,
  updateCurrentLocation,
  updateSheduledOrderStatus,
  updateSheduledOrderProperties,
  updateApplyTipValue,
} = orderPlacingSlice.actions;

export const selectOrderPlacing = joinStore(orderPlacingSlice);
export const selectVerified = (state: object) => selectOrderPlacing(state).initaldata;
