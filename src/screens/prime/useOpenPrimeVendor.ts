import {PlatformType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';

/** Gives the function that opens a restaurant's menu, and records `event` for `screenName`. */
export function useOpenPrimeVendor(event: string, screenName: string) {
  const go = useGo();
  return function openVendor(vendor: Vendor) {
    const platform_id = vendor.platform_id ?? PlatformType.PRIME;
    go('Common', 'VendorDetails', {
      img_url: vendor.image,
      vendor_id: vendor.id,
      platform_id,
      menuParams: vendor.menu_params ?? null,
      passedDetails: vendor,
      from: 'PRIME_VERTICAL',
    });
    AnalyticService.recordEvent(event, null, {
      'Vendor name': vendor.name_english,
      'Screen Name': screenName,
      'Vendor id': vendor.vendor_id,
      'platform id': platform_id,
    });
  };
}
