import {Platform} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {PlatformType} from '@/constants/enumerations';
import {useProgressCartCTA} from '@/screens/cart/shared/useProgressCartCTA';
import type {PageVendor} from '@/screens/vendorPage/shared/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

const BUTTON = wp(56) + wp(8);
const STRIP = wp(40);
const BELOW = Platform.select({android: wp(16), default: 0});

/** The room that the floating cart button needs below a list's last row. */
export function useProgressCartListPadding(vendor: PageVendor) {
  const {bottom} = useSafeAreaInsets();
  const {showCart, totalItemCount, firstBasketPlatformId} = useProgressCartCTA({
    VendorDetails: vendor,
  });
  const hasStrip = useAppSelector(({home, platform, cart, splash}) => {
    const gift: {include_takeaway?: unknown} | null = home.gift_info;
    const vertical = totalItemCount > 0 ? firstBasketPlatformId : platform.platform_id;
    const hasChallenge =
      gift && vertical !== PlatformType.CHARITY && (!cart.takeaway_id || gift.include_takeaway);
    return !vendor.isTreasureVendor && Boolean(hasChallenge || splash.splashData.campaign_cart);
  });
  return showCart
    ? BUTTON + (hasStrip ? STRIP : 0) + Math.max(Math.round(bottom * 0.55), wp(8)) + BELOW
    : Math.max(hp(16), bottom);
}
