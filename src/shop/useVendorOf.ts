import {useRoute} from '@react-navigation/native';

import type {VendorDetailsParams} from '@/navigation/params';
import type {VendorDetails} from '@/records/vendor';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';

type Id = number | string | null | undefined;

/** As much as a page knows of its vendor: the whole record, a listing's entry, or only the ids. */
export type PageVendor = Partial<VendorDetails>;

const NO_PARAMS: Partial<VendorDetailsParams> = {};

/** The parameters of the vendor page that this component stands on. */
export const useVendorParams = () =>
  (useRoute().params as Partial<VendorDetailsParams> | undefined) ?? NO_PARAMS;

/** The route's vendor as a number; 0 on a page without one. */
export const useRouteVendorId = () => Number(useVendorParams().vendor_id) || 0;

/** The open vendor's record only if it is this vendor's, else the one passed, else the id alone. */
export function useVendorOf(vendorId: Id, passed?: PageVendor | null): PageVendor {
  const held = useAppSelector(state => selectVendorDetailsOf(state, vendorId));
  const id = Number(vendorId) || undefined;
  return held ?? {id, vendor_id: id, ...passed};
}

/** The open vendor's record, unless it belongs to another vendor than the route's. No screen uses it. */
export function useRouteVendorDetails(): PageVendor | undefined {
  const {vendor_id, isMovaroAI} = useVendorParams();
  return useAppSelector(state => {
    const held = state.cart.vendorDetails;
    return !held.id || !vendor_id || isMovaroAI ? held : selectVendorDetailsOf(state, vendor_id);
  });
}

/** The vendor of the page that this component stands on. A route that names none means the open one. */
export function usePageVendor(): PageVendor {
  const {vendor_id, platform_id, DesignType, passedDetails} = useVendorParams();
  const openId = useAppSelector(state => (vendor_id ? undefined : state.cart.vendorDetails.id));
  return useVendorOf(vendor_id || openId, {platform_id, DesignType, ...passedDetails});
}

export const isProVendor = (vendor: PageVendor) => Boolean(vendor.is_pro_vendor && vendor.pro_data);

export const useIsTakeawaySelected = (vendorId: Id) =>
  useAppSelector(state => deriveVendorTakeaway(state, Number(vendorId)));
