import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {loginOtpVerificationAction, registerAction} from '@/store/auth/signInRequests';
import {fulfilled} from '@/store/outcomes';
import type {RootState} from '@/store/store';

import {emptyRequest, type NotificationFlow} from './notificationFlow';

export type UtmParams = Record<string, unknown>;

export type ServicesState = {
  /** What a notice, link, advert or deal asked to open; null once somebody has acted on it. */
  notificationFlow: NotificationFlow | null;
  /** The code of the friend who has sent a link; it waits until somebody signs in. */
  invitedBy: string;
  /** The campaign parameters of the link that opened the app. */
  utmParams: UtmParams;
  /** True only in the run that saw the first launch. */
  isFirstLaunch: boolean;
};

const initialState: ServicesState = {
  notificationFlow: emptyRequest,
  invitedBy: '',
  utmParams: {},
  isFirstLaunch: false,
};

const withPrefix = (params: UtmParams): UtmParams =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [
      name.startsWith('utm_') ? name : `utm_${name}`,
      value,
    ]),
  );

const servicesSlice = createSlice({
  name: 'services',
  initialState,
  reducers: {
    updateNotificationFlow(state, {payload}: PayloadAction<NotificationFlow | null>) {
      state.notificationFlow = payload;
      state.invitedBy = payload?.Details?.referral_code || state.invitedBy;
    },
    /** Somebody who has an account already followed the friend's link. */
    forgetInviter(state) {
      state.invitedBy = '';
    },
    clearInvitation(state) {
      state.notificationFlow = {...state.notificationFlow, inv: null};
    },
    updateUTMParamsState(state, {payload}: PayloadAction<UtmParams>) {
      state.utmParams = withPrefix(payload);
    },
    clearUTMParamsState(state) {
      state.utmParams = {};
    },
    setFirstLaunch(state, {payload}: PayloadAction<boolean>) {
      state.isFirstLaunch = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addMatcher(fulfilled<typeof registerAction>('register/signup'), (state, {payload}) => {
        // Without a token it was only asked whether the code is right.
        state.invitedBy = payload.token ? '' : state.invitedBy;
      })
      .addMatcher(fulfilled<typeof loginOtpVerificationAction>('login/otpVerification'), state => {
        state.invitedBy = '';
      });
  },
});

export const {
  updateNotificationFlow,
  clearInvitation,
  forgetInviter,
  updateUTMParamsState,
  clearUTMParamsState,
  setFirstLaunch,
} = servicesSlice.actions;
export const servicesReducer = servicesSlice.reducer;

export const selectNotificationFlowReferralCode = (state: RootState) => state.services.invitedBy;
