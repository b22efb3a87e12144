import {Platform} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useStrips} from '@/shop/cart/progress/useStrips';
import {useProgressCartCTA} from '@/shop/cart/useProgressCartCTA';
import type {PageVendor} from '@/shop/useVendorOf';
import {hp, wp} from '@/utils/sizing';

const BUTTON = wp(56) + wp(8);
const STRIP = wp(40);
const BELOW = Platform.select({android: wp(16), default: 0});

/** The room that the floating cart button needs below a list's last row. */
export function useProgressCartListPadding(vendor: PageVendor) {
  const {bottom} = useSafeAreaInsets();
  const {showCart} = useProgressCartCTA({VendorDetails: vendor});
  const {hasChallenge, hasDraw} = useStrips(vendor);
  const strips = (Number(hasChallenge) + Number(hasDraw)) * STRIP;
  return showCart
    ? BUTTON + strips + Math.max(Math.round(bottom * 0.55), wp(8)) + BELOW
    : Math.max(hp(16), bottom);
}
