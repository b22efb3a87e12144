import type {NavigationState, PartialState} from '@react-navigation/native';

import {rootNavigationRef} from '@/navigation/rootReference';
import {endIdleTakeawayMarks} from '@/store/multiCart/markOpened';
import type {AppThunk} from '@/store/store';

type State = NavigationState | PartialState<NavigationState> | undefined;
type Given = {vendor_id?: unknown; screen?: string; params?: Given};
type Page = {name: string; vendorId: number};

const pageOf = (name: string, params?: Given): Page => ({
  name,
  vendorId: Number(params?.vendor_id),
});

/** A stack that has not moved yet names its page in its params. */
const pagesOf = (state: State, key?: string): Page[] =>
  (state?.routes ?? []).flatMap(route => {
    const params = route.params as Given | undefined;
    const first = params?.screen ? [pageOf(params.screen, params.params)] : [];
    const inner = route.state ? pagesOf(route.state, key) : first;
    return key && route.key === key ? [] : [pageOf(route.name, params), ...inner];
  });

/** All open pages, or those beside the one with this key. */
export const otherPages = (key?: string) =>
  pagesOf(rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : undefined, key);

const isOf = (vendorId: number) => (page: Page) =>
  page.vendorId === vendorId && ['VendorDetails', 'VendorLandingPage'].includes(page.name);

/** Ends a choice of pick-up that has no order, with the vendor's last page or after the order's end. */
export const leaveVendor =
  (vendorId: number, key?: string): AppThunk =>
  dispatch => {
    if (!otherPages(key).some(isOf(vendorId))) {
      dispatch(endIdleTakeawayMarks(vendorId));
    }
  };
