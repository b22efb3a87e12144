import type {Go} from '@/hooks/useGo';
import type {VendorDetailsParams} from '@/navigation/params';
import type {Params, Target} from '@/records/common';
import {getStore} from '@/services/storeAccess';
import {updatePlatformId} from '@/store/platform/platformSlice';

/**
 * Opens a vendor's landing page or menu. `event` describes the opening for the event that the page
 * records.
 */
export function openVendor(
  go: Go,
  vendor: Target & {vendor_id: number},
  event: Params,
  more?: Partial<VendorDetailsParams>,
) {
  const {vendor_id, platform_id, image, enable_info, vendor_params, menu_params} = vendor;
  // A record without a vertical says nothing about the one the customer is in.
  if (platform_id) {
    getStore().dispatch(updatePlatformId(platform_id));
  }
  go('Common', vendor.DesignType === 2 ? 'VendorLandingPage' : 'VendorDetails', {
    img_url: image,
    enable_info,
    vendor_id,
    platform_id,
    vendorParams: vendor_params ?? null,
    menuParams: menu_params ?? null,
    vendor_open_event_params: event,
    ...more,
  });
}
