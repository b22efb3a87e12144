import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {VendorLandingPageParams} from '@/navigation/params';
import {recordVendorOpen} from '@/screens/vendorPage/menu/loadVendorDetails';
import {selectProType} from '@/store/auth/authSlice';
import {resetSection, resetVendorDetails} from '@/store/cart/cartSlice';
import {
  selectVendorDetailsOf,
  selectVendorPageField,
  selectVendorSections,
} from '@/store/cart/openVendor';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import type {AppThunk} from '@/store/store';
import {resetstorystateAction} from '@/store/stories/storiesSlice';
import {
  getVendorDetailsAction,
  getVendorLandingPublicSectionsAction,
} from '@/store/vendor/vendorPageRequests';
import {
  buildVendorDetailParams,
  buildVendorLandingPublicParams,
} from '@/store/vendor/vendorRequestParams';

/** The store holds one vendor at a time. A page beneath another vendor's goes on showing its own. */
function useLastHeld<Value>(value: Value, isHeld: boolean) {
  const [last, setLast] = useState<Value>();
  if (isHeld && value !== last) {
    setLast(value);
  }
  return isHeld ? value : last;
}

/** Asks while something is missing, and ends the request when it no longer is. */
const useLoadWhile = (isMissing: boolean, request: (signal: AbortSignal) => Promise<unknown>) =>
  useLoad(async signal => isMissing && request(signal), isMissing);

// A page closes after its animation. What the page beneath has loaded by then is left to it.
const closeLandingPage =
  (vendorId: number, isMovaroAI?: boolean): AppThunk =>
  (dispatch, getState) => {
    const {sectionsVendorId, pageVendorId} = getState().cart;
    dispatch(resetstorystateAction());
    if (sectionsVendorId === vendorId) {
      dispatch(resetSection());
    }
    if (pageVendorId === vendorId && !isMovaroAI) {
      dispatch(resetVendorDetails());
    }
  };

/**
 * The sections and details of a landing page. While it is in view and no prefetch is under way, it
 * asks for whichever of the two the store does not hold for its vendor.
 */
export function useLandingData(params: VendorLandingPageParams) {
  const {vendorParams, search_term, isMovaroAI, vendor_open_event_params: opening} = params;
  const vendorId = Number(params.vendor_id);
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const isPrefetching = useAppSelector(
    ({cart}) => Number(cart.landingPrefetchVendorId) === vendorId,
  );
  const hasSections = useAppSelector(({cart}) => cart.sectionsVendorId === vendorId);
  const held = useAppSelector(state =>
    state.cart.pageVendorId === vendorId ? selectVendorDetailsOf(state, vendorId) : undefined,
  );
  const hasDetails = Boolean(held);
  const details = useLastHeld(held, hasDetails);
  const sections = useLastHeld(
    useAppSelector(state => selectVendorSections(state, vendorId)),
    hasSections,
  );
  const payLater = useLastHeld(
    useAppSelector(state => selectVendorPageField(state, vendorId, 'pay_later_widget')),
    hasDetails,
  );

  const platformId = details?.platform_id ?? params.platform_id;
  useEffect(() => {
    if (isFocused && platformId) {
      dispatch(updatePlatformId(platformId));
    }
  }, [dispatch, isFocused, platformId]);

  const request = {vendorId, vendorParams, platformId, searchTerm: search_term, isMovaroAI};
  // The details word the Pro tag for a member, or for somebody who may join.
  const proType = useAppSelector(selectProType);
  const [askedAs, setAskedAs] = useState(proType);
  const mayAsk = isFocused && !isPrefetching;
  const loads = [
    useLoadWhile(mayAsk && !hasSections, signal => {
      const query = buildVendorLandingPublicParams(readState, request);
      return dispatch(getVendorLandingPublicSectionsAction(query, {signal})).unwrap();
    }),
    useLoadWhile(mayAsk && (!hasDetails || askedAs !== proType), async signal => {
      const body = await buildVendorDetailParams(readState, request);
      await dispatch(getVendorDetailsAction(body, {signal})).unwrap();
      setAskedAs(proType);
    }),
  ];

  const isKnown = Boolean(details);
  const recordOpening = useEffectEvent(() => {
    if (opening && details) {
      recordVendorOpen(opening, vendorId, details, readState().services.utmParams);
    }
  });
  useEffect(() => recordOpening(), [isKnown]);
  useEffect(
    () => () => dispatch(closeLandingPage(vendorId, isMovaroAI)),
    [dispatch, vendorId, isMovaroAI],
  );

  // A page that has been whole stays so when loading it again fails.
  const failed = sections && details ? [] : loads.filter(({status}) => status === 'failed');
  return {
    details,
    sections,
    payLater,
    failure: failed[0]?.failure,
    retry: () => failed.forEach(load => load.retry()),
  };
}
