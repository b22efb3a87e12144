import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {usePresence} from '@/hooks/usePresence';
import type {Product} from '@/records/product';
import type {Reel, ReelVendor} from '@/records/reels';
import {buildReelSectionContext, trackReelShare} from '@/screens/reels/reelAnalytics';
import {reportError} from '@/services/reportError';
import {useOpenProduct} from '@/shop/openProduct';
import {hasLandingPage, useOpenVendor} from '@/shop/openVendor';
import type {ProductVendor} from '@/shop/productParams';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {resolveReelShareMessage} from '@/store/reels/shareMessage';
import {ShareVendorAction} from '@/store/vendor/vendorPageRequests';

import {useSectionTitle} from './useSectionTitle';

const summaryOf = (vendor: ReelVendor): ProductVendor => ({
  id: vendor.vendor_id,
  vendor_id: vendor.vendor_id,
  name_english: vendor.name_english,
  platform_id: vendor.platform_id,
  logo: vendor.restaurant_icon,
  restaurant_icon: vendor.restaurant_icon,
  open: vendor.open,
  DesignType: vendor.DesignType,
  vendor_has_filters: vendor.vendor_has_filters,
  infinite_scroll_disabled: vendor.infinite_scroll_disabled,
});

type Shown = {reel: Reel; product?: Product; vendor?: ReelVendor};

export function useReelNavigation({reel, product, vendor}: Shown) {
  const dispatch = useAppDispatch();
  const isPresent = usePresence();
  const openVendor = useOpenVendor();
  const openProduct = useOpenProduct();
  const sectionTitle = useSectionTitle();
  const language_id = useAppSelector(state => state.app.languageId);

  async function shareReel() {
    const message = await resolveReelShareMessage(reel, product, vendor);
    if (!message || !isPresent()) {
      return;
    }
    await share(message);
    if (vendor && !product) {
      void dispatch(ShareVendorAction({vendor_id: vendor.vendor_id, language_id}));
    }
    trackReelShare(buildReelSectionContext(sectionTitle), reel);
  }

  function handleSharePress() {
    haptic('impactLight');
    shareReel().catch((error: unknown) => reportError('Sharing a reel', error));
  }

  function handleVendorPress() {
    if (!vendor) {
      return;
    }
    haptic('impactLight');
    const {DesignType, infinite_scroll_disabled, restaurant_icon} = vendor;
    const image = hasLandingPage(vendor) ? restaurant_icon : undefined;
    const more = {isVendor: true, DesignType, infinite_scroll_disabled, item: product};
    openVendor({...vendor, image}, undefined, more);
  }

  /** The vendor opens beneath the product, so that the way back leads through its page. */
  function handleProductPress() {
    handleVendorPress();
    if (product) {
      openProduct({...product, id: product.product_id}, {vendor: vendor && summaryOf(vendor)});
    }
  }

  return {handleSharePress, handleProductPress, handleVendorPress};
}
