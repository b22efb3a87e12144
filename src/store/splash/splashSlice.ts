import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {PlatformType} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import type {Platform, TextTable} from '@/records/startup';
import type {addAddressAction} from '@/store/addresses/addressRequests';
import {signedOut} from '@/store/auth/signedOut';
import type {loginOtpVerificationAction} from '@/store/auth/signInRequests';
import {fulfilled} from '@/store/outcomes';
import type {RootState} from '@/store/store';

import {type SplashData, splashScreenAction} from './splashRequests';

export type Locale = TextTable['keys']['en'];

export type SplashState = {
  /** Empty until the start-up request has succeeded. */
  splashData: Partial<SplashData> & {keys?: Locale};
  customerMobile: {code?: string; number?: string};
  PlatfromList: Platform[];
  favoriteBrands: unknown[];
  wbUrl: string | null;
  recentUsedAdresses: DeliveryDetails[];
  vendorCardV2DesignEnabled: boolean;
  multiorderEnabled: boolean;
  multiorderVerticals: PlatformType[];
  CrossVerticalBasketsSupport: PlatformType[];
  CrossVerticalBasketsMax: number;
  productSearchVerticals: PlatformType[];
  PnD_termsAndConditions: string;
  BnD_termsAndConditions: string;
};

const RECENT_ADDRESSES = 3;

const initialState: SplashState = {
  splashData: {},
  customerMobile: {},
  PlatfromList: [],
  favoriteBrands: [],
  wbUrl: null,
  recentUsedAdresses: [],
  vendorCardV2DesignEnabled: true,
  multiorderEnabled: false,
  multiorderVerticals: [],
  CrossVerticalBasketsSupport: [],
  CrossVerticalBasketsMax: 20,
  productSearchVerticals: [],
  PnD_termsAndConditions: '',
  BnD_termsAndConditions: '',
};

const splashSlice = createSlice({
  name: 'splash',
  initialState,
  reducers: {
    setCustomerMobileAction(state, {payload}: PayloadAction<SplashState['customerMobile']>) {
      state.customerMobile = payload;
    },
    setFavoriteBrands(state, {payload}: PayloadAction<unknown[]>) {
      state.favoriteBrands = payload;
    },
    setWbUrl(state, {payload}: PayloadAction<string | null>) {
      state.wbUrl = payload;
    },
    setPnD_termsAndConditions(state, {payload}: PayloadAction<string>) {
      state.PnD_termsAndConditions = payload;
    },
    setBnD_termsAndConditions(state, {payload}: PayloadAction<string>) {
      state.BnD_termsAndConditions = payload;
    },
    updateRecentUsedAddresses(state, {payload}: PayloadAction<DeliveryDetails[]>) {
      state.recentUsedAdresses = [...payload, ...state.recentUsedAdresses].slice(
        0,
        RECENT_ADDRESSES,
      );
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, state => {
        // The rest of the start-up record holds for a guest too.
        const {userData: _, addressSchema: __, mobile_number: ___, ...ofAnybody} = state.splashData;
        state.splashData = ofAnybody;
        state.customerMobile = initialState.customerMobile;
        state.recentUsedAdresses = initialState.recentUsedAdresses;
      })
      .addCase(splashScreenAction.fulfilled, (state, {payload}) => {
        state.splashData = {...payload, keys: payload.language_keys[isRTL() ? 'ar' : 'en']};
        state.PlatfromList = payload.platforms;
        state.customerMobile = {code: payload.country_mobile_code, number: payload.mobile_number};
        // What the configuration does not tell stays as it was, or saved baskets would be in the way.
        if (payload.multiorder_enabled !== undefined) {
          state.multiorderEnabled = payload.multiorder_enabled;
          state.multiorderVerticals = payload.multiorder_verticals ?? state.multiorderVerticals;
          state.CrossVerticalBasketsSupport =
            payload.cross_vertical_baskets_support ?? state.CrossVerticalBasketsSupport;
          state.CrossVerticalBasketsMax = payload.cross_vertical_baskets_max ?? 20;
        }
        state.productSearchVerticals = payload.product_search_verticals ?? [];
      })
      .addMatcher(
        fulfilled<typeof loginOtpVerificationAction>('login/otpVerification'),
        (state, {payload}) => {
          state.splashData.addressSchema = payload.addressSchema;
        },
      )
      .addMatcher(fulfilled<typeof addAddressAction>('addresses_add'), (state, {payload}) => {
        // An address that was refused brings no list.
        state.splashData.addressSchema =
          payload.data?.addressSchema ?? state.splashData.addressSchema;
      });
  },
});

export const {setCustomerMobileAction, setFavoriteBrands, setWbUrl, updateRecentUsedAddresses} =
  splashSlice.actions;

// No screen uses these.
export const {setPnD_termsAndConditions, setBnD_termsAndConditions} = splashSlice.actions;

export const splashReducer = splashSlice.reducer;

/** The texts of the current language; nothing before the first start-up reply. */
export const selectLocale = (state: RootState) => state.splash.splashData.keys;

export const selectGamificationReferralEnabled = (state: Partial<RootState>) =>
  state.splash?.splashData?.gamification_referral_enabled;
