import {useGo} from '@/hooks/useGo';
import type {Vendor} from '@/records/vendor';
import {hasLandingPage} from '@/shop/openVendor';
import {useAppDispatch} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';

/** Gives `navigateVendorSeeAll(vendor)`: all of a vendor's products are on his own page. */
export function useVendorSeeAll() {
  const go = useGo();
  const dispatch = useAppDispatch();

  return function navigateVendorSeeAll(vendor?: Partial<Vendor>) {
    const vendor_id = vendor?.vendor_id ?? vendor?.id;
    if (!vendor || vendor_id === undefined) {
      return;
    }
    const opening = {
      vendor_id,
      DesignType: vendor.DesignType ?? vendor.products?.[0]?.DesignType,
      vendor_open_event_params: {
        'Screen Name': 'Landing',
        'Vendor Name': vendor.name_english,
        'Vendor ID': vendor.id,
        Zone: vendor.zone_id ?? '',
        Zone_name: vendor.zone_name ?? '',
        'Vendor Location': vendor.location_name ?? '',
        From: 'Vendor List',
      },
    };
    if (vendor.platform_id) {
      dispatch(updatePlatformId(vendor.platform_id));
    }
    if (hasLandingPage(opening)) {
      go('Common', 'VendorLandingPage', {
        ...opening,
        img_url: vendor.image,
        enable_info: vendor.enable_info,
        category_id: vendor.category_id,
        vendorParams: vendor.vendor_params,
      });
    } else {
      go('Common', 'VendorDetails', {
        ...opening,
        isOdz: false,
        treasureId: vendor.treasureId ?? null,
        infinite_scroll_disabled: vendor.infinite_scroll_disabled ?? false,
        passedDetails: vendor,
      });
    }
  };
}
