import {memo, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useExperiment} from '@/hooks/useExperiment';
import {
  ANIMATION_CONFIG,
  PAGE_SIZES,
  SECTION_SIZES,
} from '@/screens/vendorPage/menu/model/constants';
import {OrderAgain} from '@/screens/vendorPage/menu/orderAgain/OrderAgain';
import {ChefList} from '@/screens/vendorPage/shared/ChefList';
import {ProTag} from '@/shop/tags/ProTag';
import {
  isProVendor,
  type PageVendor,
  useIsTakeawaySelected,
  usePageVendor,
  useRouteVendorId,
  useVendorParams,
} from '@/shop/useVendorOf';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {FreeDrinks} from './FreeDrinks';
import {openVendorInfo, type VendorInfoHandle, VendorInfoPopup} from './info/VendorInfoPopup';
import {InfoBar} from './InfoBar';
import {PickUpMap} from './PickUpMap';
import {useVisiblePromoLabels} from './promo/useVisiblePromoLabels';
import {VendorPromoLabels} from './promo/VendorPromoLabels';
import {SlidingBar} from './SlidingBar';
import {TakeawaySwitch} from './TakeawaySwitch';
import {VendorCard} from './VendorCard';

/**
 * Only listings have to tell these. The rest comes from the details alone, or a vendor who has closed
 * meanwhile would still look open.
 */
const LISTED = [
  'has_takeaway',
  'rate',
  'rating',
  'slogan_tag_english',
  'cuisines',
  'chefs',
  'latitude',
  'longitude',
  'vendor_lat',
  'vendor_lng',
] as const;

const heights = Object.freeze({pro_tag: wp(32), promo_tag: wp(48)});

/** The first row of a menu: the vendor, how the order is received, its offers, and past orders. */
export const MainHeader = memo(function MainHeader() {
  const {theme} = useVerticalTheme();
  const vendorId = useRouteVendorId();
  const {passedDetails} = useVendorParams();
  const listed: PageVendor = Object.fromEntries(LISTED.map(name => [name, passedDetails?.[name]]));
  const vendor = {...listed, ...usePageVendor()};
  const details = useAppSelector(state => selectVendorDetailsOf(state, vendorId));
  const isTakeaway = useIsTakeawaySelected(vendorId);
  const offersTakeaway =
    useExperiment('takeaway').isOn && Boolean(vendor.has_takeaway) && !vendor.isMovaroCharity;
  const labels = useVisiblePromoLabels(vendorId, vendor.is_delivery_by_vendor && !isTakeaway);
  const infoSheet = useRef<VendorInfoHandle>(null);

  if (vendor.hide_page_header) {
    return null;
  }
  return (
    <View>
      <View style={[styles.panel, {backgroundColor: theme.container}]}>
        <View style={styles.vendor}>
          <VendorCard
            vendor={vendor}
            isTakeaway={isTakeaway}
            onPress={() => openVendorInfo(infoSheet.current, vendor)}
          />
          {vendor.chefs?.length ? <ChefList chefs={vendor.chefs} /> : null}
          {/* Whoever has come for take-away must find the way back to delivery. */}
          {(offersTakeaway || isTakeaway) && <TakeawaySwitch vendorId={vendorId} />}
          {isTakeaway && <PickUpMap vendor={vendor} />}
          {!vendor.isMovaroCharity && (
            <InfoBar vendor={vendor} isTakeaway={isTakeaway} isShown={Boolean(details)} />
          )}
        </View>
        <SlidingBar
          isShown={isProVendor(vendor)}
          height={heights.pro_tag}
          fromScale={0.9}
          timing={ANIMATION_CONFIG.pro}>
          <ProTag pro_data={vendor.pro_data} vendor_id={vendor.id} />
        </SlidingBar>
        <SlidingBar
          isShown={labels.length > 0}
          height={heights.promo_tag}
          fromScale={0.8}
          timing={ANIMATION_CONFIG.promo}>
          <VendorPromoLabels vendorId={vendorId} promoLabels={labels} />
        </SlidingBar>
      </View>
      <FreeDrinks vendorId={vendorId} />
      <OrderAgain />
      <VendorInfoPopup
        ref={infoSheet}
        VendorDetails={details && vendor}
        shareVendorMessage={details?.shareVendorMessage}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  panel: {
    marginTop: PAGE_SIZES.BANNER_HEIGHT,
    marginBottom: SECTION_SIZES.GAP,
    paddingBottom: wp(8),
    borderRadius: 24,
    overflow: 'hidden',
  },
  vendor: {gap: wp(12), padding: wp(16), paddingBottom: wp(8)},
});
