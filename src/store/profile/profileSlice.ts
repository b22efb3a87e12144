import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {type Day, readDay} from '@/i18n/days';
import type {Customer, Gender} from '@/records/customer';
import {signedOut} from '@/store/auth/signedOut';
import {joinStore} from '@/store/partitions';

import {emailVerify, getUserProfile} from './profileRequests';

export type Nationality = {country_name: string; id: number | null};

/** What the customer may change of their profile, as forms hold it. */
export type ProfileForm = {
  email_id: string;
  first_name: string;
  last_name: string;
  mobile_number: string;
  /** The member number. */
  Zodaz_ID: string;
  /** Null until a day has been chosen. */
  selected_dob: Day | null;
  selected_nationality: Nationality | null;
  selected_gender: string;
  selected_gender_value: Gender | null;
};

export type ProfileState = ProfileForm & {
  /** The address that the customer has proved to be theirs; none while `email_id` is another one. */
  verifiedEmail: string | null;
  /** False until this customer's profile has come: nothing may be saved over it before. */
  isLoaded: boolean;
  /** A profile page is loading or sending. */
  isLoading: boolean;
};

/** The empty profile form. */
export const ProfileDetailsState: ProfileForm = {
  email_id: '',
  first_name: '',
  last_name: '',
  mobile_number: '',
  Zodaz_ID: '',
  selected_dob: null,
  selected_nationality: null,
  selected_gender: '',
  selected_gender_value: null,
};

/** The back end's record as a form shows it. */
export const toProfileForm = (profile: Customer): ProfileForm => ({
  email_id: profile.email_id ?? '',
  first_name: profile.first_name ?? '',
  last_name: profile.last_name ?? '',
  mobile_number: profile.mobile_number ?? '',
  Zodaz_ID: profile.QMID || profile.Zodaz_ID || '',
  selected_dob: readDay(profile.date_of_birth),
  selected_nationality:
    profile.nationality || profile.nationality_id
      ? {country_name: profile.nationality ?? '', id: profile.nationality_id || null}
      : null,
  selected_gender: profile.customer_gender ?? '',
  selected_gender_value: profile.gender ?? null,
});

const initialState: ProfileState = {
  ...ProfileDetailsState,
  verifiedEmail: null,
  isLoaded: false,
  isLoading: true,
};

const profileSlice = createSlice({
  name: 'profile',
  initialState,
  reducers: {
    resetProfileDetailsAction: () => initialState,
    updateLoader(state, {payload}: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getUserProfile.fulfilled, (state, {payload}) => ({
        ...state,
        ...toProfileForm(payload.data),
        verifiedEmail: (payload.data.is_email_verified && payload.data.email_id) || null,
        isLoaded: true,
      }))
      .addCase(emailVerify.fulfilled, (state, {meta}) => {
        // The back end saves the address when its code is right.
        state.email_id = meta.arg.email;
        state.verifiedEmail = meta.arg.email;
      });
  },
});

export const {updateLoader} = profileSlice.actions;

// No screen uses this one.
export const {resetProfileDetailsAction} = profileSlice.actions;

export const selectProfile = joinStore(profileSlice);
