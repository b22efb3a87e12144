import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Customer} from '@/records/customer';
import type {Loyalty} from '@/records/pearls';
import {isCertainRefusal} from '@/services/api/errors';
import {fulfilled, pending, rejected} from '@/store/outcomes';
import type {pearlUserTierConfigurationAction} from '@/store/pearls/clubRequests';
import type {emailVerify, getUserProfile, updateUserProfile} from '@/store/profile/profileRequests';
import type {getSubscriptionDetailsAction} from '@/store/proSubscription/proSubscriptionRequests';
import type {RootState} from '@/store/store';

import {signedOut} from './signedOut';
import type {loginOtpVerificationAction, registerAction} from './signInRequests';

type ProDetailsRequest = typeof getSubscriptionDetailsAction;

export type AuthState = {
  /** Bearer token; none while signed out. */
  token: string | null;
  /** Empty for a guest. */
  userData: Customer;
  isLogin: boolean;
  /** Message of the last failed sign-in. */
  error?: string;
};

const initialState: AuthState = {token: null, userData: {}, isLogin: false};

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    updateAuthToken(state, {payload}: PayloadAction<string | null>) {
      signIn(state, payload);
    },
    updateUserData(state, {payload}: PayloadAction<Customer>) {
      state.userData = payload;
    },
    updateUserPlanData(state, {payload}: PayloadAction<Customer['pro_data']>) {
      state.userData.pro_data = payload || null;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addMatcher(fulfilled<typeof registerAction>('register/signup'), (state, {payload}) => {
        signIn(state, payload.token);
        state.userData = payload.userData;
      })
      .addMatcher(rejected<typeof registerAction>('register/signup'), () => initialState)
      .addMatcher(pending<typeof loginOtpVerificationAction>('login/otpVerification'), state =>
        signIn(state, null),
      )
      .addMatcher(
        fulfilled<typeof loginOtpVerificationAction>('login/otpVerification'),
        (state, {payload}) => {
          signIn(state, payload.token);
          state.userData = payload.userData;
        },
      )
      .addMatcher(
        rejected<typeof loginOtpVerificationAction>('login/otpVerification'),
        (state, {error}) => {
          signIn(state, null);
          state.error = error.message;
        },
      )
      .addMatcher(
        fulfilled<ProDetailsRequest>('movaroPro/subscriptionDetails'),
        (state, {payload}) => {
          state.userData.pro_data = payload.pro_data ?? null;
        },
      )
      .addMatcher(
        rejected<ProDetailsRequest>('movaroPro/subscriptionDetails'),
        (state, {error}) => {
          if (isCertainRefusal(error)) {
            state.userData.pro_data = null;
          }
        },
      )
      .addMatcher(
        fulfilled<typeof updateUserProfile>('profile/update'),
        ({userData}, {payload, meta: {arg}}) => {
          userData.customer_name = payload.customer_name || userData.customer_name;
          userData.first_name = arg.first_name || userData.first_name;
          userData.last_name = arg.last_name || userData.last_name;
          changeEmail(userData, arg.email_id);
        },
      )
      .addMatcher(fulfilled<typeof emailVerify>('profile/email/otp/verify'), (state, {meta}) =>
        changeEmail(state.userData, meta.arg.email),
      )
      .addMatcher(fulfilled<typeof getUserProfile>('profile/get'), (state, {payload}) => {
        updatePerson(state.userData, payload.data);
        updateLoyaltyData(state, payload.data.loyalty_data);
      })
      .addMatcher(
        fulfilled<typeof pearlUserTierConfigurationAction>('pearls/userTierConfiguration'),
        (state, {payload}) => updateLoyaltyData(state, payload.loyalty_data),
      );
  },
});

/** Without a token nobody is signed in, whatever the answer says. */
function signIn(state: AuthState, token: string | null | undefined) {
  state.token = token || null;
  state.isLogin = Boolean(token);
}

/**
 * Takes the address that the customer has typed, never one of an answer: the back end may hide parts of
 * it behind stars, and forms send such a one back untouched.
 */
function changeEmail(customer: Customer, email = '') {
  if (email && !email.includes('*')) {
    customer.email = email;
    customer.email_id = email;
  }
}

/** What bookings fill in besides name and address. */
function updatePerson(customer: Customer, profile: Customer) {
  customer.gender = profile.gender ?? customer.gender;
  customer.date_of_birth = profile.date_of_birth || customer.date_of_birth;
  if (profile.nationality && profile.nationality_id) {
    customer.nationality = profile.nationality;
    customer.nationality_id = profile.nationality_id;
  }
}

/** A tier answer that lacks a field keeps the field's earlier value. */
function updateLoyaltyData(state: AuthState, incoming: Loyalty | undefined) {
  if (incoming && Object.keys(incoming).length > 0) {
    state.userData.loyalty_data = {...state.userData.loyalty_data, ...incoming};
  }
}

export const {updateUserData} = authSlice.actions;

// No screen uses these.
export const {updateAuthToken, updateUserPlanData} = authSlice.actions;

export const authReducer = authSlice.reducer;

/** No screen uses it. */
export const selectAuthToken = (state: RootState) => state.auth.token;
export const selectUserData = (state: RootState) => state.auth.userData;
/** Set for a Pro member, and for nobody else. */
export const selectProType = (state: RootState) => state.auth.userData.pro_data?.pro_type;
export const selectPearlLoyaltyData = (state: RootState) => state.auth.userData.loyalty_data;
