import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {vendorEventProperties} from '@/screens/vendorPage/header/vendorFacts';
import {useShareVendor} from '@/screens/vendorPage/useShareVendor';
import {VendorInfoPageImages} from '@/screens/vendorPage/VendorInfoPageImages';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {PageVendor} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import {hp, wp} from '@/utils/sizing';

import {VendorInfo} from './VendorInfo';

export type VendorInfoHandle = {showPopup: () => void};

type Props = {VendorDetails?: PageVendor; shareVendorMessage?: string; ref: Ref<VendorInfoHandle>};

/** The information action of both vendor pages. */
export function openVendorInfo(sheet: VendorInfoHandle | null, vendor: PageVendor) {
  haptic('impactLight');
  AnalyticService.recordEvent('Vendor Info screen view', null, {
    'Screen Name': 'Vendor Product List info',
    ...vendorEventProperties(vendor),
  });
  sheet?.showPopup();
}

/** The sheet about a vendor. It opens only once the details have come. */
export function VendorInfoPopup({VendorDetails: vendor, shareVendorMessage, ref}: Props) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const shareVendor = useShareVendor();
  const {theme, isPrime} = useVerticalTheme();
  const watermark = useAppSelector(state => state.splash.splashData.background_image?.watermarking);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({showPopup: () => setOpen(Boolean(vendor))}));

  if (!vendor) {
    return null;
  }
  const footer = {backgroundColor: theme.container, paddingBottom: insets.bottom + wp(12)};
  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      label={vendor.name_english}
      handle="over"
      handleColor={WHITE}
      backgroundColor={theme.background}
      footer={
        <View style={[styles.footer, footer]}>
          <ButtonV2
            size="medium"
            variant={isPrime ? 'prime' : 'secondary'}
            icon={VendorInfoPageImages[isPrime ? 'vendor_share_prime' : 'vendor_share']}
            onPress={() => shareVendor(vendor, shareVendorMessage)}>
            {text('Access_share', 'Share')}
          </ButtonV2>
        </View>
      }>
      <Picture source={vendor.banner} placeholder={watermark} style={styles.banner} />
      <VendorInfo VendorDetails={vendor} onClosePopup={close} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  banner: {height: hp(160)},
  footer: {paddingTop: wp(12), paddingHorizontal: wp(16)},
});
