import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {readPosition} from '@/device/position';
import type {VendorDetailsParams} from '@/navigation/params';
import {idOrNone, type Params} from '@/records/common';
import type {VendorDetails} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {getVendorMenuParams, selectVendorDetailsOf} from '@/store/cart/openVendor';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import type {AppThunk, RootState} from '@/store/store';
import {isVendorLandingDetailLoaded} from '@/store/vendor/landingPrefetch';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';
import {within} from '@/utils/within';

import {isLandingCategory, verticalOf} from './model/menuLayout';

type RouteParams = Partial<VendorDetailsParams>;

/** In a browser the reading's own limit begins only once the customer has answered its question. */
const PATIENCE_MS = 5000;

const getCurrentCoords = () => within(readPosition('takeaway'), PATIENCE_MS).catch(() => null);

/** What the details and the menu are both asked with. */
export const vendorRequestOf = (params: RouteParams, state: RootState) => ({
  vendor_id: Number(params.vendor_id),
  // A story or a notice brings only the vendor's id, whatever vertical the customer was in.
  platform_id:
    verticalOf(params) ??
    selectVendorDetailsOf(state, params.vendor_id)?.platform_id ??
    state.platform.platform_id,
  treasure_id: idOrNone.read(params.treasureId ?? params.passedDetails?.treasureId) ?? null,
  is_odz: params.isOdz ?? false,
});

/** A landing page knows them before its category opens; other pages learn them from the details. */
export const knownMenuParams = (params: RouteParams, state: RootState) =>
  isLandingCategory(params)
    ? (params.menuParams ?? getVendorMenuParams(state, params.vendor_id) ?? undefined)
    : undefined;

export function recordVendorOpen(
  opening: Params,
  vendorId: number,
  vendor: Partial<VendorDetails>,
  utm?: object,
) {
  if (typeof opening.discovery_source === 'string') {
    AnalyticService.setCoffeeDiscoverySource(vendorId, opening.discovery_source);
  }
  const properties = {...opening, ...vendor.cuisine_details, ...utm} as EventProperties;
  AnalyticService.recordEvent('Vendor Open', ATTRIBUTION_TOKENS.vendorOpen, properties);
}

export type LoadedDetails = {menuParams: Params | null; isTakeaway: boolean};

/** Loads the page's vendor. A forced load repeats it for a page that is open, and records no opening. */
export const loadVendorDetails =
  (params: RouteParams, signal: AbortSignal, force = false): AppThunk<Promise<LoadedDetails>> =>
  async (dispatch, getState) => {
    const request = vendorRequestOf(params, getState());
    const {vendor_id} = request;
    const opening = force ? undefined : params.vendor_open_event_params;
    const isTakeaway = deriveVendorTakeaway(getState(), vendor_id);
    const known = force ? undefined : knownMenuParams(params, getState());
    const servesAsItIs = known && !opening && (known.stamps_vendor || !isTakeaway);
    if (servesAsItIs && isVendorLandingDetailLoaded(getState, vendor_id)) {
      return {menuParams: known, isTakeaway};
    }

    const position = isTakeaway && !isLandingCategory(params) ? await getCurrentCoords() : null;
    const body = {
      ...request,
      is_from_deep_link: request.is_odz,
      cpc_id: null,
      is_reorder: Number(getState().cart.reorder_vendor_id) === vendor_id,
      search_term: params.search_term,
      ...(isTakeaway && {takeaway_vendor_id: vendor_id}),
      ...position,
    };
    const {data} = await dispatch(getVendorDetailsAction(body, {signal})).unwrap();
    if (opening) {
      recordVendorOpen(opening, vendor_id, data.vendorDetails, getState().services.utmParams);
    }
    return {menuParams: data.menu_params ?? null, isTakeaway};
  };
