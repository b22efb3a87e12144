import {useIsFocused, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {useIsLate} from '@/hooks/useIsLate';
import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import type {VendorLandingPageParams} from '@/navigation/params';
import {recordVendorOpen} from '@/screens/vendorPage/menu/loadVendorDetails';
import {selectAudience} from '@/screens/vendorPage/selectAudience';
import {leaveVendor} from '@/screens/vendorPage/shared/openPages';
import {longWaitText} from '@/services/api/errors';
import {resetSection, resetVendorDetails, setLandingPrefetchVendorId} from '@/store/cart/cartSlice';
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

/** Asks while something is missing, and ends the request when it no longer is, or something else. */
const useLoadWhile = (missing: unknown, request: (signal: AbortSignal) => Promise<unknown>) =>
  useLoad(async signal => missing && request(signal), missing);

// A page closes after its animation. What the page beneath has loaded by then is left to it.
const closeLandingPage =
  (key: string, vendorId: number, isMovaroAI?: boolean): AppThunk =>
  (dispatch, getState) => {
    const {sectionsVendorId, pageVendorId} = getState().cart;
    dispatch(resetstorystateAction());
    dispatch(leaveVendor(vendorId, key));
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
  const {key} = useRoute();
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
  const audience = useAppSelector(selectAudience);
  const [formerAudience, setFormerAudience] = useState(audience);
  const mayAsk = isFocused && !isPrefetching;
  const loadSections = (signal: AbortSignal) => {
    const query = buildVendorLandingPublicParams(readState, request);
    return dispatch(getVendorLandingPublicSectionsAction(query, {signal})).unwrap();
  };
  const loadDetails = async (signal: AbortSignal) => {
    const body = await buildVendorDetailParams(readState, request);
    await dispatch(getVendorDetailsAction(body, {signal})).unwrap();
  };
  // The shop may have opened since, and its wares be back.
  useRefreshAfterAbsence(
    signal => Promise.all([loadSections(signal), loadDetails(signal)]),
    mayAsk && hasSections && hasDetails,
    audience,
  );
  const loads = [
    useLoadWhile(mayAsk && !hasSections, loadSections),
    useLoadWhile(
      mayAsk && (!hasDetails || formerAudience !== audience) && audience,
      async signal => {
        await loadDetails(signal);
        setFormerAudience(audience);
      },
    ),
  ];

  const isKnown = Boolean(details);
  const recordOpening = useEffectEvent(() => {
    if (opening && details) {
      recordVendorOpen(opening, vendorId, details, readState().services.utmParams);
    }
  });
  useEffect(() => recordOpening(), [isKnown]);
  useEffect(
    () => () => dispatch(closeLandingPage(key, vendorId, isMovaroAI)),
    [dispatch, key, vendorId, isMovaroAI],
  );

  // A page that has been whole stays so when loading it again fails.
  const isWhole = Boolean(sections && details);
  const failed = isWhole ? [] : loads.filter(({status}) => status === 'failed');
  const isPrefetchLate = useIsLate(isPrefetching && !isWhole);
  return {
    details,
    sections,
    payLater,
    failure: isPrefetchLate ? longWaitText() : failed[0]?.failure,
    retry: () => {
      failed.forEach(load => load.retry());
      if (isPrefetchLate) {
        // Without the mark, the page asks itself.
        dispatch(setLandingPrefetchVendorId(undefined));
      }
    },
  };
}
