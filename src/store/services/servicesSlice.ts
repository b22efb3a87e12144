import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {RootState} from '@/store/store';

import {emptyRequest, type NotificationFlow} from './notificationFlow';

export type UtmParams = Record<string, unknown>;

export type ServicesState = {
  /** What a notice, link, advert or deal asked to open; null once somebody has acted on it. */
  notificationFlow: NotificationFlow | null;
  /** The campaign parameters of the link that opened the app. */
  utmParams: UtmParams;
  /** True only in the run that saw the first launch. */
  isFirstLaunch: boolean;
};

const initialState: ServicesState = {
  notificationFlow: emptyRequest,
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
});

export const {
  updateNotificationFlow,
  clearInvitation,
  updateUTMParamsState,
  clearUTMParamsState,
  setFirstLaunch,
} = servicesSlice.actions;
export const servicesReducer = servicesSlice.reducer;

export const selectNotificationFlowReferralCode = (state: RootState) =>
  state.services.notificationFlow?.Details?.referral_code;
