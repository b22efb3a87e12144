import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PageTitle} from '@/components/headers/PageTitle';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {PageVendor} from '@/shop/useVendorOf';
import {useVendorStateText, vendorStateOf} from '@/shop/vendorState';
import {wp} from '@/utils/sizing';

import {logoOf, useVendorFacts} from './vendorFacts';

type Props = {vendor: PageVendor; isTakeaway?: boolean; onPress: () => void};

/** Logo, name, rating and time; it leads to the information sheet. */
export function VendorCard({vendor, isTakeaway, onPress}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const {rating, time} = useVendorFacts(vendor, isTakeaway);
  const line = [!vendor.isMovaroCharity && time.value, vendor.slogan_tag_english].filter(Boolean);
  const state = useVendorStateText(vendor);
  const stateColor = vendorStateOf(vendor) === 'closed' ? '#FF0000' : colors.orange.regular;
  return (
    <>
      {/* The name lies in a button, where it is no heading. */}
      <PageTitle title={vendor.name_english || vendor.name} />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityHint={text('vendor_about', 'About this shop')}
        activeOpacity={0.8}
        onPress={onPress}
        style={styles.card}>
        <Picture source={logoOf(vendor)} style={[styles.logo, {backgroundColor: theme.card}]} />
        <View style={styles.words}>
          <CustomText type="H3" line={1} adjustsFontSizeToFit color={theme.text.primary}>
            {vendor.name_english || vendor.name}
          </CustomText>
          <View style={styles.details}>
            {rating.value ? (
              <>
                <Icon name="star-fill" size={wp(14)} color={colors.warning} />
                <CustomText type="P3_BOLD" color={theme.text.primary}>
                  {rating.value}
                </CustomText>
              </>
            ) : null}
            <CustomText type="P3" line={1} color={theme.text.secondary} style={styles.line}>
              {line
                .map((part, index) => (index > 0 || rating.value ? `· ${part}` : part))
                .join(' ')}
            </CustomText>
            {state ? (
              <View style={[styles.state, {borderColor: stateColor}]}>
                <CustomText type="P4_MEDIUM" color={stateColor}>
                  {state}
                </CustomText>
              </View>
            ) : null}
          </View>
        </View>
        <Icon
          name={isRTL() ? 'chevron-left' : 'chevron-right'}
          size={wp(22)}
          color={theme.text.secondary}
        />
      </TouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  card: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  logo: {width: wp(48), height: wp(48), borderRadius: wp(24)},
  words: {flex: 1},
  details: {flexDirection: 'row', alignItems: 'center', gap: wp(4), height: wp(20)},
  line: {flexShrink: 1},
  state: {marginStart: wp(2), paddingHorizontal: wp(4), borderWidth: 1, borderRadius: 4},
});
