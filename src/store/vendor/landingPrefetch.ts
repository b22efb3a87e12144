import {resetSection, setLandingPrefetchVendorId} from '@/store/cart/cartSlice';
import type {AppDispatch, RootState} from '@/store/store';

import type {VendorRequest} from './vendorRequestParams';

type Id = number | string | null | undefined;

const isSame = (held: Id, asked: Id) => Boolean(asked) && String(held) === String(asked);

export function isVendorLandingDetailLoaded(getState: () => RootState, vendorId: Id) {
  const {vendor_id, id} = getState().cart.vendorDetails;
  return isSame(vendor_id ?? id, vendorId);
}

/**
 * True while a prefetch for this vendor is under way, or both of its answers are held. No screen uses
 * it: `useLandingData` asks for whichever answer is missing.
 */
export function wasVendorLandingPrefetched(getState: () => RootState, vendorId: Id) {
  const {landingPrefetchVendorId, sectionsVendorId} = getState().cart;
  return (
    isSame(landingPrefetchVendorId, vendorId) ||
    (isSame(sectionsVendorId, vendorId) && isVendorLandingDetailLoaded(getState, vendorId))
  );
}

/** Asks for a landing page's sections and details while the page slides in. Failures are the page's to meet. */
export function prefetchVendorLandingPageData(
  dispatch: AppDispatch,
  getState: () => RootState,
  request: VendorRequest,
) {
  const {vendorId} = request;
  if (!vendorId) {
    return;
  }
  if (!isSame(getState().cart.sectionsVendorId, vendorId)) {
    dispatch(resetSection());
  }
  dispatch(setLandingPrefetchVendorId(vendorId));

  const endMark = () => {
    if (isSame(getState().cart.landingPrefetchVendorId, vendorId)) {
      dispatch(setLandingPrefetchVendorId(undefined));
    }
  };
  // Loaded at the tap: every banner of home can open a vendor, and a start does not pay for his records.
  import('./landingPrefetchRequests')
    .then(({dispatchPublicVendorLandingSections, dispatchVendorDetails}) =>
      Promise.all([
        dispatchPublicVendorLandingSections(dispatch, getState, request),
        dispatchVendorDetails(dispatch, getState, request),
      ]),
    )
    .then(endMark, endMark);
}
