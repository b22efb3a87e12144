import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {ARABIC, ENGLISH, type LanguageId} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import type {ServedArea} from '@/records/address';
import type {Point} from '@/records/common';
import type {DialCode} from '@/records/customer';
import type {DeliveryDetails, ResolvedIds} from '@/records/deliveryDetails';
import type {Id} from '@/records/shape';
import type {Country} from '@/records/startup';
import {signedOut} from '@/store/auth/signedOut';
import {setMyAddressModalAction} from '@/store/modal/modalSlice';
import {settersOf} from '@/store/settersOf';
import type {RootState} from '@/store/store';

import {
  getCountriesAction,
  getLocationNearestAction,
  getMobileCountryCodeListAction,
} from './appRequests';
import {buildPublicAlert, type PublicAlert, type PublicAlertPayload} from './publicAlert';

export type AppToast = {text1?: string; text2?: string; type?: string};
/** A service that was entered, and from where. */
export type ServiceFlow = {flow: string; source: string; /** Milliseconds. */ startedAt: number};

/** An end of a parcel's way, with whom the rider meets there. */
export type ParcelEnd = DeliveryDetails & {
  pick_up_customer_name?: string;
  pick_up_customer_mobile_number?: string;
  pick_up_customer_address?: string | null;
  drop_off_customer_name?: string;
  drop_off_customer_mobile_number?: string;
  drop_off_customer_address?: string | null;
};

export type AppState = {
  deliveryDetails: DeliveryDetails | null;
  languageId: LanguageId;
  country: Country | null;
  countries: Country[];
  countryMobileCodeList: DialCode[];
  /** The served area nearest to the point asked for last. */
  currentLoacation: ServedArea | null;
  customerInitialLocation: string | null;
  /** The back end's ids of the delivery place. */
  cellId: Id | null;
  locationId: number | null;
  zoneId: Id | null;
  /** Where the phone was at start. */
  current_latitude_only_for_first_load: number | null;
  current_longitude_only_for_first_load: number | null;
  locationPermission: boolean;
  /** A Huawei phone without Google services. */
  isHuawei: boolean;
  fcmToken: string | null;
  toast: AppToast | null;
  publicAlertState: PublicAlert;
  /** The service being started, and where from. */
  flowData: Partial<ServiceFlow>;
  isBack: boolean;
  /** The first row of a list shows, so the bar above it is transparent. */
  isAnimatedTopBar: boolean;
  pickAndDrop: {
    /** The end that an address is being chosen for. It is the parcel's alone: orders go where they went before. */
    choosing: {isPickUpAddress?: boolean; isDropOffAddress?: boolean};
    pickUp: ParcelEnd | null;
    dropOff: ParcelEnd | null;
    /** The price that was asked for belongs to these two ends. */
    isReadyToCheckout: boolean;
  };
  showsTipAnimation: boolean;
  checksAddressDistance: boolean;
};

const initialState: AppState = {
  deliveryDetails: null,
  // Until a language is stored it follows the layout, so that mirrored pages are never English.
  languageId: isRTL() ? ARABIC : ENGLISH,
  country: null,
  countries: [],
  countryMobileCodeList: [],
  currentLoacation: null,
  customerInitialLocation: null,
  cellId: null,
  locationId: null,
  zoneId: null,
  current_latitude_only_for_first_load: null,
  current_longitude_only_for_first_load: null,
  locationPermission: false,
  isHuawei: false,
  fcmToken: null,
  toast: null,
  publicAlertState: buildPublicAlert(),
  flowData: {},
  isBack: true,
  isAnimatedTopBar: true,
  pickAndDrop: {choosing: {}, pickUp: null, dropOff: null, isReadyToCheckout: false},
  showsTipAnimation: false,
  checksAddressDistance: false,
};

const sets = settersOf<AppState>();

function changeEnd({pickAndDrop}: AppState, end: 'pickUp' | 'dropOff', place: ParcelEnd | null) {
  const held = pickAndDrop[end];
  if (held?.latitude !== place?.latitude || held?.longitude !== place?.longitude) {
    pickAndDrop.isReadyToCheckout = false;
  }
  pickAndDrop[end] = place;
}

const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setDeliveryDeatilsAction: sets('deliveryDetails'),
    updateIsHuawei: sets('isHuawei'),
    setLanguageAction: sets('languageId'),
    setSelectedCountryAction: sets('country'),
    setLocationId: sets('locationId'),
    setCustomerInitalLocationAction: sets('customerInitialLocation'),
    updateFCMToken: sets('fcmToken'),
    setLocationPermission: sets('locationPermission'),
    setIsBackAction: sets('isBack'),
    updateAnimatedTopBar: sets('isAnimatedTopBar'),
    setTippAnimation: sets('showsTipAnimation'),
    updateCheckAddressDistance: sets('checksAddressDistance'),
    startFlow: {
      prepare: (flow: Omit<ServiceFlow, 'startedAt'>) => ({
        payload: {...flow, startedAt: Date.now()},
      }),
      reducer: sets('flowData'),
    },
    /** Sent with the delivery place, not by the lookup: a place that is dropped leaves no ids. */
    setResolvedIds(state, {payload}: PayloadAction<ResolvedIds>) {
      state.cellId = payload.cell_id ?? null;
      state.locationId = payload.location_id ?? null;
      state.zoneId = payload.zone_id ?? null;
    },
    resetFlow(state) {
      state.flowData = {};
    },
    setToast(state, {payload}: PayloadAction<AppToast>) {
      const fallback = isRTL() ? '.حدث خطأ ما! حاول مرة أخري' : 'Something went wrong. Try again!';
      state.toast = {...payload, text1: payload.text1 || fallback};
    },
    clearToast(state) {
      state.toast = null;
    },
    showPublicAlertAction(state, {payload}: PayloadAction<PublicAlertPayload | undefined>) {
      state.publicAlertState = buildPublicAlert(
        payload,
        state.publicAlertState.publicAlerPrimaryButtonNeedsBack,
      );
    },
    setCurrentLocationOnlyForFirstLoad(
      state,
      {payload}: PayloadAction<Point | {latitude: null; longitude: null}>,
    ) {
      state.current_latitude_only_for_first_load = payload.latitude;
      state.current_longitude_only_for_first_load = payload.longitude;
    },
    setIsPickAndDropAddress(state, {payload}: PayloadAction<AppState['pickAndDrop']['choosing']>) {
      state.pickAndDrop.choosing = payload;
    },
    setPickAndDropPickUpAddress(state, {payload}: PayloadAction<ParcelEnd | null>) {
      changeEnd(state, 'pickUp', payload);
    },
    setPickAndDropDropOffAddress(state, {payload}: PayloadAction<ParcelEnd | null>) {
      changeEnd(state, 'dropOff', payload);
    },
    UpdateReadyToCheckoutPD(state, {payload}: PayloadAction<boolean>) {
      state.pickAndDrop.isReadyToCheckout = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, state => {
        const {latitude = null, longitude = null} = state.deliveryDetails ?? {};
        // Guests look around the same place, but the address was the customer's.
        state.deliveryDetails = state.deliveryDetails && {latitude, longitude};
        state.locationPermission = initialState.locationPermission;
        state.pickAndDrop = initialState.pickAndDrop;
        state.flowData = initialState.flowData;
      })
      .addCase(setMyAddressModalAction, (state, {payload}) => {
        // A parcel's form may lie below a shop. Whoever opens the chooser for a parcel says so after it.
        if (payload.isMyAddressModalOpen) {
          state.pickAndDrop.choosing = {};
        }
      })
      .addCase(getCountriesAction.fulfilled, (state, {payload}) => {
        state.countries = payload.country;
      })
      .addCase(getMobileCountryCodeListAction.fulfilled, (state, {payload}) => {
        state.countryMobileCodeList = payload;
      })
      .addCase(getLocationNearestAction.fulfilled, (state, {payload}) => {
        state.currentLoacation = payload.location;
        state.customerInitialLocation = payload.location.location ?? null;
      });
  },
});

export const {
  setDeliveryDeatilsAction,
  updateIsHuawei,
  setLanguageAction,
  setSelectedCountryAction,
  setLocationId,
  setResolvedIds,
  setCustomerInitalLocationAction,
  updateFCMToken,
  setLocationPermission,
  setIsBackAction,
  updateAnimatedTopBar,
  setTippAnimation,
  updateCheckAddressDistance,
  startFlow,
  resetFlow,
  setToast,
  clearToast,
  showPublicAlertAction,
  setCurrentLocationOnlyForFirstLoad,
  setIsPickAndDropAddress,
  setPickAndDropPickUpAddress,
  setPickAndDropDropOffAddress,
  UpdateReadyToCheckoutPD,
} = appSlice.actions;

export const appReducer = appSlice.reducer;

export const selectedCountry = (state: RootState) => state.app.country;

/** What an address chooser shows as the present one: while it is for a parcel, that end's. */
export const selectPlaceInQuestion = ({app}: RootState): DeliveryDetails | null => {
  const {choosing, pickUp, dropOff} = app.pickAndDrop;
  if (choosing.isPickUpAddress) {
    return pickUp;
  }
  return choosing.isDropOffAddress ? dropOff : app.deliveryDetails;
};
