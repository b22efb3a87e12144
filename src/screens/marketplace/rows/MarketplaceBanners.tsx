import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {BannerListItem} from '@/records/listingEntries';
import {PlatformBannerList} from '@/screens/platform/shared/banners/PlatformBannerList';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';

type Props = {list: {items: BannerListItem[]}; platform_id: number};

/** Banners that open a vendor or a list of vendors. */
export function MarketplaceBanners({list, platform_id}: Props) {
  const go = useGo();
  const openVendor = useOpenVendor();

  function open(banner: BannerListItem) {
    const {vendor_id, DesignType, category_id, category_slug, filter_id} = banner;
    haptic('impactLight');
    if (vendor_id) {
      const event = {
        item_type: 'Banner',
        'Screen Name': 'Marketplace',
        'Vendor Name': banner.name_english,
        'Vendor ID': banner.id,
      };
      const menu = {
        infinite_scroll_disabled: banner.infinite_scroll_disabled ?? false,
        passedDetails: banner,
      };
      openVendor({...banner, vendor_id, platform_id: banner.platform_id || platform_id}, event, {
        DesignType,
        ...(hasLandingPage(banner) ? {category_id} : menu),
      });
    } else if (filter_id) {
      go('Common', 'AllVendors', {category_slug, filter_id});
    }
  }

  return <PlatformBannerList list={list} onItemClicked={open} fromMarket />;
}
