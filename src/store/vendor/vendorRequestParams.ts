// What the two requests of a vendor's pages are sent with.
import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {deviceInfo} from '@/device/deviceInfo';
import {isRTL} from '@/device/direction';
import {readRecord} from '@/device/storage';
import type {Params} from '@/records/common';
import type {VendorDetailParams} from '@/records/routes/vendorPage';
import {number, record} from '@/records/shape';
import type {AppDispatch, RootState} from '@/store/store';

import {getVendorDetailsAction, getVendorLandingPublicSectionsAction} from './vendorPageRequests';

export type VendorRequest = {
  vendorId: number;
  /** The listed vendor's `vendor_params`. */
  vendorParams?: Params | null;
  platformId?: number;
  searchTerm?: string;
  isMovaroAI?: boolean;
};

const storedPlace = record({latitude: number, longitude: number, location_id: number});

const configuredMarket = ({splash: {splashData}}: RootState) => ({
  country_code: splashData.country?.[0]?.code,
  currency_code: splashData.currency,
});

/** The stored delivery place, else where the phone was at the start. */
export async function readRequestPlace(getState: () => RootState) {
  const stored = await readRecord(STORAGE_KEYS.deliveryDetails);
  const {app} = getState();
  const place = storedPlace.read(stored) ?? app.deliveryDetails;
  return {
    longitude: place?.longitude ?? app.current_longitude_only_for_first_load,
    latitude: place?.latitude ?? app.current_latitude_only_for_first_load,
    location_id: place?.location_id ?? null,
  };
}

export async function buildVendorDetailParams(
  getState: () => RootState,
  {vendorId, platformId, searchTerm, isMovaroAI}: VendorRequest,
): Promise<VendorDetailParams> {
  const place = await readRequestPlace(getState);
  const state = getState();
  return {
    vendor_id: vendorId,
    ...place,
    has_custom_list: true,
    has_top_selling: true,
    has_top_savers: true,
    has_last_order: true,
    start: 0,
    end: 30,
    platform_id: platformId ?? state.platform.platform_id,
    language_id: isRTL() ? ARABIC : ENGLISH,
    ...configuredMarket(state),
    is_reorder: String(state.cart.reorder_vendor_id) === String(vendorId),
    ...(searchTerm ? {search_term: searchTerm} : {}),
    ...(isMovaroAI ? {isMovaroAI} : {}),
  };
}

export function buildVendorLandingPublicParams(
  getState: () => RootState,
  {vendorId, vendorParams, platformId}: VendorRequest,
) {
  const state = getState();
  return {
    vendor_id: vendorId,
    cell_id: state.app.cellId,
    location_id: state.app.locationId ?? state.app.deliveryDetails?.location_id,
    platform_id: platformId ?? state.platform.platform_id,
    ...configuredMarket(state),
    AppVersion: deviceInfo.appVersion,
    ...vendorParams,
  };
}

/** Resolves when the request has ended, in whatever way. */
export async function dispatchPublicVendorLandingSections(
  dispatch: AppDispatch,
  getState: () => RootState,
  request: VendorRequest,
) {
  if (request.vendorId) {
    const query = buildVendorLandingPublicParams(getState, request);
    await dispatch(getVendorLandingPublicSectionsAction(query));
  }
}

/** Resolves when the request has ended, in whatever way. */
export async function dispatchVendorDetails(
  dispatch: AppDispatch,
  getState: () => RootState,
  request: VendorRequest,
) {
  await dispatch(getVendorDetailsAction(await buildVendorDetailParams(getState, request)));
}
