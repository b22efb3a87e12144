import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {Params} from '@/records/common';
import type {Vendor} from '@/records/vendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';

type Opening = {
  item: Vendor;
  platformId: number;
  screenName: string;
  isOdz?: boolean;
  /** How the customer has come upon the vendor; the order reports it. */
  discoverySource?: string;
  /** From 1, in its list. */
  position?: number;
  extraEventParams?: Params;
};

/** A brand opens the map of its branches; any other café opens for take-away. */
export function useCoffeeStampVendorPress() {
  const go = useGo();
  const openVendor = useOpenVendor();

  return function navigateToCoffeeStampVendor(opening: Opening) {
    const {item, platformId, screenName, isOdz, discoverySource, position} = opening;
    if (item.has_branches) {
      AnalyticService.recordEvent('coffee_brand_clicked', null, {
        source: discoverySource,
        brand_id: item.vendor_id,
        brand_name: item.name_english,
        position,
        branch_count: item.num_branches,
      });
      go('Common', 'CoffeeStampMap', {
        vendor_id: item.vendor_id,
        platform_id: platformId,
        vendor_name: item.name_english,
        is_stamp: true,
        discovery_source: discoverySource,
      });
      return;
    }

    haptic('impactLight');
    const event = {
      'Screen Name': screenName,
      'Vendor Name': item.name_english,
      'Vendor ID': item.id,
      Zone: item.zone_id ?? '',
      Zone_name: item.zone_name ?? '',
      'Vendor Location': item.location_name ?? '',
      ...(discoverySource && {discovery_source: discoverySource}),
      ...(position !== undefined && {Position: position}),
      ...opening.extraEventParams,
    };
    const menu = {
      isOdz,
      treasureId: item.treasureId ?? null,
      infinite_scroll_disabled: item.infinite_scroll_disabled ?? false,
      passedDetails: item,
      is_stamp: true,
    };
    openVendor(item, event, {
      DesignType: item.DesignType,
      ...(hasLandingPage(item) ? {category_id: item.category_id} : menu),
    });
  };
}
