import {useState} from 'react';

import {PlatformType} from '@/constants/enumerations';
import type {VendorDetails} from '@/records/vendor';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {useAppSelector} from '@/store/hooks';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import type {RootState} from '@/store/store';

function countsForChallenge(state: RootState, vendorId?: number) {
  const {home, platform} = state;
  const [first] = selectUnifiedBaskets(state);
  const vertical = first?.platformId ?? Number(platform.platform_id);
  return Boolean(
    home.gift_info &&
    vertical !== PlatformType.CHARITY &&
    (home.gift_info.include_takeaway || !deriveVendorTakeaway(state, vendorId ?? first?.vendorId)),
  );
}

/** Which strips stand under the cart button of a page. A treasure vendor's has none. */
export function useStrips(vendor?: Partial<VendorDetails>) {
  const counts = useAppSelector(state => countsForChallenge(state, vendor?.id));
  const campaign = useAppSelector(state => state.splash.splashData.campaign_cart);
  // A campaign that arrives later must not push the button away from under a finger.
  const [hadCampaign] = useState(Boolean(campaign));
  const isOpen = !vendor?.isTreasureVendor;
  return {hasChallenge: isOpen && counts, hasDraw: isOpen && hadCampaign, campaign};
}
