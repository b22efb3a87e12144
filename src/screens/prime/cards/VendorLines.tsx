import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {formatMinutes, formatRating} from '@/i18n/measures';
import type {Vendor} from '@/records/vendor';
import {usePrimeTheme} from '@/screens/prime/usePrimeTheme';
import {hp, normalize, wp} from '@/utils/sizing';

type Props = {vendor: Vendor; hasStar: boolean; line?: string};

function deliveryTimeOf(vendor: Vendor) {
  const time = vendor.eta ?? vendor.averageDeliveryTime;
  const unit = vendor.time_unit || vendor.averageDeliveryTimeUnit;
  return vendor.eta_label || (time === undefined ? '' : formatMinutes(time, unit));
}

const PrimeStar = () => <Icon name="star-fill" size={hp(16)} color="#F9D9B4" />;

/** Below the picture of both cards: the name, and a row of delivery time, rating and `line`. */
export function VendorLines({vendor, hasStar, line}: Props) {
  const {primary, secondary} = usePrimeTheme().text;
  const fact = {type: 'AEONIK_MEDIUM', fontSize: normalize(14), color: primary} as const;
  return (
    <View style={styles.lines}>
      <CustomText
        type="AEONIK_BOLD"
        fontSize={normalize(20)}
        lineHeight={normalize(28)}
        line={1}
        color={primary}>
        {vendor.name_english}
      </CustomText>
      <View style={styles.facts}>
        <CustomText {...fact}>{deliveryTimeOf(vendor)}</CustomText>
        {hasStar && (
          <View style={styles.rating}>
            <PrimeStar />
            <CustomText {...fact}>{formatRating(vendor.rate ?? 0)}</CustomText>
          </View>
        )}
        <CustomText {...fact} line={1} color={secondary} style={styles.rest}>
          {line}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: {gap: hp(2), paddingTop: hp(10)},
  facts: {flexDirection: 'row', alignItems: 'center', gap: wp(10)},
  rating: {flexDirection: 'row', alignItems: 'center', gap: wp(3)},
  rest: {flex: 1},
});
