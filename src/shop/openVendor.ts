import {VendorDesign} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import type {VendorDetailsParams} from '@/navigation/params';
import type {Params, VendorRef} from '@/records/common';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {prefetchVendorLandingPageData} from '@/store/vendor/landingPrefetch';

/** Whatever names a vendor: a card, banner, tile or product. */
export type OpenedVendor = VendorRef & {image?: string};

export const hasLandingPage = ({DesignType}: Pick<VendorRef, 'DesignType'>) =>
  DesignType === VendorDesign.LANDING_PAGE;

/**
 * Gives `openVendor(vendor, event, more)`, the one way to a vendor's landing page or menu. `event`
 * describes the opening for the event that the page records; `more` is laid over the route's
 * parameters. Pass a `navigation` when the calling screen closes before the vendor opens.
 */
export function useOpenVendor(navigation?: Parameters<typeof useGo>[0]) {
  const go = useGo(navigation);
  const dispatch = useAppDispatch();
  const readState = useReadState();

  return function openVendor(
    vendor: OpenedVendor,
    event: Params | undefined,
    more: Partial<VendorDetailsParams> = {},
  ) {
    const {vendor_id, image, enable_info, vendor_params = null, menu_params} = vendor;
    // A record without a vertical, or with 0, says nothing about the one the customer is in.
    const platform_id = vendor.platform_id || undefined;
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    if (hasLandingPage(vendor)) {
      prefetchVendorLandingPageData(dispatch, readState, {
        vendorId: vendor_id,
        vendorParams: vendor_params,
        platformId: platform_id,
        searchTerm: more.search_term,
        isMovaroAI: more.isMovaroAI,
      });
    }
    go('Common', hasLandingPage(vendor) ? 'VendorLandingPage' : 'VendorDetails', {
      img_url: image,
      enable_info,
      vendor_id,
      platform_id,
      vendorParams: vendor_params,
      menuParams: menu_params ?? null,
      vendor_open_event_params: event,
      ...more,
    });
  };
}
