import {createEntityAdapter, createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Address, AddressTypeSetting, ServedArea, ShippingAddress} from '@/records/address';
import {signedOut} from '@/store/auth/signedOut';
import type {loginOtpVerificationAction} from '@/store/auth/signInRequests';
import {fulfilled} from '@/store/outcomes';
import {joinStore} from '@/store/partitions';

import {
  deleteAddressAction,
  deleteGCCAddressAction,
  getAddressesAction,
  getGCCAddressesAction,
} from './addressRequests';

export type ListedAddress = Address | ShippingAddress;

const adapter = createEntityAdapter<ListedAddress>();

type Settings = {
  AddressSettings: AddressTypeSetting[];
  /** The list is out of date: whoever shows it has to fetch it again. */
  loadingAddressList: boolean;
  /** The served area around the last point confirmed on the map. */
  region_name: ServedArea;
};

/** The addresses of the list fetched last, local or shipping ones. */
const initialState = adapter.getInitialState<Settings>({
  AddressSettings: [],
  loadingAddressList: true,
  region_name: {},
});

const addressesSlice = createSlice({
  name: 'addresses',
  initialState,
  reducers: {
    setAddressSettings(state, {payload}: PayloadAction<AddressTypeSetting[]>) {
      state.AddressSettings = payload;
    },
    setRegionName(state, {payload}: PayloadAction<Settings['region_name']>) {
      state.region_name = payload;
    },
    updateLoadingAddressList(state, {payload}: PayloadAction<boolean>) {
      state.loadingAddressList = payload;
    },
  },
  extraReducers: builder => {
    builder
      .addCase(signedOut, () => initialState)
      .addCase(getAddressesAction.fulfilled, (state, {payload}) => {
        adapter.setAll(state, payload.addressList);
      })
      .addCase(getGCCAddressesAction.fulfilled, (state, {payload}) => {
        adapter.setAll(state, payload.address_list);
      })
      .addCase(deleteAddressAction.fulfilled, (state, {payload}) => {
        adapter.removeOne(state, payload.entityId);
      })
      .addCase(deleteGCCAddressAction.fulfilled, (state, {payload}) => {
        adapter.removeOne(state, payload.entityId);
      })
      // What was shown to the guest is not the customer's list.
      .addMatcher(fulfilled<typeof loginOtpVerificationAction>('login/otpVerification'), state => {
        state.loadingAddressList = true;
      });
  },
});

export const {setAddressSettings, setRegionName, updateLoadingAddressList} = addressesSlice.actions;

export const selectAddresses = joinStore(addressesSlice);
export const {selectAll} = adapter.getSelectors(selectAddresses);
