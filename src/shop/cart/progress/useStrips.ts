import {useState} from 'react';

import {PlatformType} from '@/constants/enumerations';
import type {VendorDetails} from '@/records/vendor';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {useAppSelector} from '@/store/hooks';
import type {RootState} from '@/store/store';

function countsForChallenge(state: RootState) {
  const {home, cart, platform} = state;
  const vertical = selectUnifiedBaskets(state)[0]?.platformId ?? Number(platform.platform_id);
  return Boolean(
    home.gift_info &&
    vertical !== PlatformType.CHARITY &&
    (!cart.takeaway_id || home.gift_info.include_takeaway),
  );
}

/** Which strips stand under the cart button of a page. A treasure vendor's has none. */
export function useStrips(vendor?: Partial<VendorDetails>) {
  const counts = useAppSelector(countsForChallenge);
  const campaign = useAppSelector(state => state.splash.splashData.campaign_cart);
  // A campaign that arrives later must not push the button away from under a finger.
  const [hadCampaign] = useState(Boolean(campaign));
  const isOpen = !vendor?.isTreasureVendor;
  return {hasChallenge: isOpen && counts, hasDraw: isOpen && hadCampaign, campaign};
}
