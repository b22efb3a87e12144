import {Sideways} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {PayLaterSheet, type PayLaterSheetHandle} from '@/payment/payLater/PayLaterSheet';
import type {PromoLabel} from '@/records/vendorPage';
import {isStampPromoType} from '@/screens/coffeeStamps/shared/useVendorStamps';
import {VendorStampsModal} from '@/screens/coffeeStamps/shared/VendorStampsModal';
import AnalyticService from '@/services/analytics/AnalyticService';
import {selectVendorPageField} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {isOfType, PromoType} from './labelKinds';
import {PromoPill} from './PromoPill';
import {PromoSheet} from './PromoSheet';

type Props = {
  vendorId: number;
  /** As `useVisiblePromoLabels` gives them. */
  promoLabels: readonly PromoLabel[];
};

/** A pill for each of a vendor's promotions, and the sheet or page behind it. */
export function VendorPromoLabels({vendorId, promoLabels}: Props) {
  const go = useGo();
  const navigation = useNavigation();
  const payLater = useAppSelector(state =>
    selectVendorPageField(state, vendorId, 'pay_later_widget'),
  );
  const stampsSheet = useRef<ModalizeHandle>(null);
  const payLaterSheet = useRef<PayLaterSheetHandle>(null);
  const [openLabel, setOpenLabel] = useState<PromoLabel>();

  function handleOnPress(label: PromoLabel) {
    const isStamp = isStampPromoType(label.promoType);
    haptic(isStamp ? 'impactMedium' : 'impactLight');
    if (isStamp) {
      AnalyticService.recordEvent('coffee_stamps_viewed', null, {
        surface: 'stamp_info_sheet',
        entry_point: 'vendor_pill',
        vendor_id: vendorId,
      });
      stampsSheet.current?.open();
    } else if (isOfType(label, PromoType.PEARLS)) {
      go('PEARL_NAVIGATOR', 'PEARL_onboarding');
    } else if (isOfType(label, PromoType.ORDER_AND_WIN)) {
      navigation.navigate('DrawCouponModal');
    } else if (isOfType(label, PromoType.PAY_LATER)) {
      payLaterSheet.current?.open();
    } else if (label.info.length > 0) {
      setOpenLabel(label);
    }
  }

  if (promoLabels.length === 0) {
    return null;
  }
  const isAlone = promoLabels.length === 1;
  const pills = promoLabels.map((label, index) => (
    <PromoPill key={index} label={label} isAlone={isAlone} onPress={() => handleOnPress(label)} />
  ));
  return (
    <>
      {isAlone ? (
        <View style={styles.row}>{pills}</View>
      ) : (
        <Sideways contentContainerStyle={styles.row}>{pills}</Sideways>
      )}
      <PromoSheet label={openLabel} onClose={() => setOpenLabel(undefined)} />
      <PayLaterSheet ref={payLaterSheet} data={payLater?.sheet} />
      <VendorStampsModal ref={stampsSheet} vendorId={vendorId} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(8), paddingHorizontal: wp(16), paddingVertical: wp(8)},
});
