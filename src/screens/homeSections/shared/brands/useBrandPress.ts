import {haptic} from '@/device/haptics';
import {useNavigationLock} from '@/hooks/useNavigationLock';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {GetPlatformName} from '@/services/platformName';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';

export type BrandPlace = {
  item: Vendor;
  screenName?: string;
  /** From 0, in its section. */
  index?: number;
  isMovaroAI?: boolean;
};

export const brandName = (brand: Vendor) => brand.name || brand.name_english || '';

export function useBrandPress({item, screenName = '', index = 0, isMovaroAI}: BrandPlace) {
  const lock = useNavigationLock();
  const openVendor = useOpenVendor();

  function open() {
    const name = brandName(item);
    haptic('impactMedium');
    openVendor(
      item,
      {
        'Screen Name': screenName,
        Zone_name: item.zone_name ?? '',
        'Vendor Name': name,
        'Vendor ID': item.vendor_id,
        'Vendor Location': item.location || item.location_name,
        From: isMovaroAI && hasLandingPage(item) ? 'Movaro AI' : 'Top Brands',
        Cluster: item.cluster ?? '',
        Position: index + 1,
      },
      {DesignType: item.DesignType, ...(isMovaroAI && {isMovaroAI})},
    );
    AnalyticService.profileSet({
      'Last vendor viewed': name,
      'Last vendor id viewed': item.vendor_id,
    });
    AnalyticService.recordEvent('home_click', null, {
      click_source: 'brand',
      ui_block: 'brand_section',
      target_type: 'store',
      target_id: item.vendor_id,
      target_name: name,
      target_vertical: item.platform_id ? GetPlatformName(item.platform_id) : '',
    });
  }

  return () => lock(open);
}
