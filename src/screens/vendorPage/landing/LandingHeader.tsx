import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {SectionCard} from '@/components/SectionCard';
import type {VendorPro} from '@/records/vendor';
import {InfoBar} from '@/screens/vendorPage/header/InfoBar';
import {useShowProgress} from '@/screens/vendorPage/header/SlidingBar';
import {TakeawaySwitch} from '@/screens/vendorPage/header/TakeawaySwitch';
import {VendorCard} from '@/screens/vendorPage/header/VendorCard';
import {ANIMATION_CONFIG} from '@/screens/vendorPage/menu/model/constants';
import {ProTag} from '@/shop/tags/ProTag';
import {
  isProVendor,
  useIsTakeawaySelected,
  useRouteVendorId,
  type PageVendor,
} from '@/shop/useVendorOf';
import {wp} from '@/utils/sizing';

function ProBar({pro_data, vendor_id}: {pro_data?: VendorPro; vendor_id?: number}) {
  const progress = useShowProgress(true, ANIMATION_CONFIG.pro);
  const sinking = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{translateY: -8 * (1 - progress.get())}],
  }));
  return (
    <Animated.View style={sinking}>
      <SectionCard fullFlow style={styles.pro}>
        <ProTag pro_data={pro_data} vendor_id={vendor_id} />
      </SectionCard>
    </Animated.View>
  );
}

/** Whose landing page this is, and what membership gives there. */
export function LandingHeader({
  vendor,
  onInfoPressed,
}: {
  vendor: PageVendor;
  onInfoPressed: () => void;
}) {
  const vendorId = useRouteVendorId();
  const isTakeaway = useIsTakeawaySelected(vendorId);
  return (
    <>
      <SectionCard rowGap={wp(12)} style={styles.vendor}>
        <VendorCard vendor={vendor} isTakeaway={isTakeaway} onPress={onInfoPressed} />
        {/* Whoever has come for take-away must see it, and find the way back to delivery. */}
        {isTakeaway && <TakeawaySwitch vendorId={vendorId} />}
        <InfoBar vendor={vendor} isTakeaway={isTakeaway} isShown />
      </SectionCard>
      {isProVendor(vendor) && <ProBar pro_data={vendor.pro_data} vendor_id={vendor.id} />}
    </>
  );
}

const styles = StyleSheet.create({
  vendor: {borderTopStartRadius: 0, borderTopEndRadius: 0},
  pro: {paddingTop: 16, paddingBottom: 6},
});
